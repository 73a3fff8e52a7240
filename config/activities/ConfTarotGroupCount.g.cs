// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TarotGroupCount, and through its static members the table itself.</summary>
public sealed class ConfTarotGroupCount : ConfTable<ConfTarotGroupCount, int>, IKeyedRow<ConfTarotGroupCount, int>
{
    public int sn;
    [TextKey] public string name = "";
    [Picture("tarot")] public string icon = "";

    public ConfTarotGroupCount()
    {
    }

    public ConfTarotGroupCount(
        int sn, string name, string icon)
    {
        this.sn = sn;
        this.name = name;
        this.icon = icon;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfTarotGroupCount row) => row.sn;

    public static ConfTarotGroupCount Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString());
}
