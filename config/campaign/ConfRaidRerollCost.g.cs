// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RaidRerollCost, and through its static members the table itself.</summary>
public sealed class ConfRaidRerollCost : ConfTable<ConfRaidRerollCost, int>, IKeyedRow<ConfRaidRerollCost, int>
{
    public int sn;
    public int[] rerollCost = [];

    public ConfRaidRerollCost()
    {
    }

    public ConfRaidRerollCost(
        int sn, int[] rerollCost)
    {
        this.sn = sn;
        this.rerollCost = rerollCost;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfRaidRerollCost row) => row.sn;

    public static ConfRaidRerollCost Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadIntArray());
}
