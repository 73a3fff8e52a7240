// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RailShow, and through its static members the table itself.</summary>
public sealed class ConfRailShow : ConfTable<ConfRailShow, int>, IKeyedRow<ConfRailShow, int>
{
    public int sn;
    public string[] railId = [];

    public ConfRailShow()
    {
    }

    public ConfRailShow(
        int sn, string[] railId)
    {
        this.sn = sn;
        this.railId = railId;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfRailShow row) => row.sn;

    public static ConfRailShow Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadStringArray());
}
