// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceBossIndex, and through its static members the table itself.</summary>
public sealed class ConfAllianceBossIndex : ConfTable<ConfAllianceBossIndex, int>, IKeyedRow<ConfAllianceBossIndex, int>
{
    public int sn;
    [RefersTo(typeof(ConfAllianceBossPos))] public int[] posGroup = [];

    public ConfAllianceBossIndex()
    {
    }

    public ConfAllianceBossIndex(
        int sn, int[] posGroup)
    {
        this.sn = sn;
        this.posGroup = posGroup;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfAllianceBossIndex row) => row.sn;

    public static ConfAllianceBossIndex Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadIntArray());
}
