// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GameResource, and through its static members the table itself.</summary>
public sealed class ConfGameResource : ConfTable<ConfGameResource, int>, IKeyedRow<ConfGameResource, int>
{
    public int sn;
    public string resType = "";
    [TextKey] public string name = "";
    [Picture("token")] public string resIcon = "";
    [RefersTo(typeof(ConfUiHelp))] public string tipsId = "";

    public ConfGameResource()
    {
    }

    public ConfGameResource(
        int sn, string resType, string name, string resIcon, string tipsId)
    {
        this.sn = sn;
        this.resType = resType;
        this.name = name;
        this.resIcon = resIcon;
        this.tipsId = tipsId;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfGameResource row) => row.sn;

    public static ConfGameResource Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
