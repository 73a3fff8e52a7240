// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table NewDropGroups, and through its static members the table itself.</summary>
public sealed class ConfNewDropGroups : ConfTable<ConfNewDropGroups, int>, IKeyedRow<ConfNewDropGroups, int>
{
    public int sn;
    [RefersTo(typeof(ConfNewDropRewards), "rewardId")] public int rewardId;
    [Picture("item")] public string icon = "";
    [TextKey] public string name = "";
    [TextKey] public string tipContent = "";

    public ConfNewDropGroups()
    {
    }

    public ConfNewDropGroups(
        int sn, int rewardId, string icon, string name, string tipContent)
    {
        this.sn = sn;
        this.rewardId = rewardId;
        this.icon = icon;
        this.name = name;
        this.tipContent = tipContent;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfNewDropGroups row) => row.sn;

    public static ConfNewDropGroups Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
