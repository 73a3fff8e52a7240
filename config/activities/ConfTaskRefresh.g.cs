// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TaskRefresh, and through its static members the table itself.</summary>
public sealed class ConfTaskRefresh : ConfTable<ConfTaskRefresh, int>, IKeyedRow<ConfTaskRefresh, int>
{
    public int sn;
    public int dispatchLevel;
    public int higherTask;
    public int[] higherLevel = [];
    public int[] higherWeight = [];
    public int lowerTask;
    public int[] lowerLevel = [];
    public int[] lowerWeight = [];
    public int exp;

    public ConfTaskRefresh()
    {
    }

    public ConfTaskRefresh(
        int sn, int dispatchLevel, int higherTask, int[] higherLevel, int[] higherWeight, int lowerTask, int[] lowerLevel,
        int[] lowerWeight, int exp)
    {
        this.sn = sn;
        this.dispatchLevel = dispatchLevel;
        this.higherTask = higherTask;
        this.higherLevel = higherLevel;
        this.higherWeight = higherWeight;
        this.lowerTask = lowerTask;
        this.lowerLevel = lowerLevel;
        this.lowerWeight = lowerWeight;
        this.exp = exp;
    }

    public static int ColumnCount => 9;

    public static int KeyOf(ConfTaskRefresh row) => row.sn;

    public static ConfTaskRefresh Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadInt());
}
