// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table StarRandom, and through its static members the table itself.</summary>
public sealed class ConfStarRandom : ConfTable<ConfStarRandom, int>, IKeyedRow<ConfStarRandom, int>
{
    public int sn;
    public int diff;
    public int[] change = [];
    public int[] weight = [];
    public int[] enhanceReqQorb = [];
    public int[] enhanceChange = [];
    public int[] enhanceWeight = [];

    public ConfStarRandom()
    {
    }

    public ConfStarRandom(
        int sn, int diff, int[] change, int[] weight, int[] enhanceReqQorb, int[] enhanceChange, int[] enhanceWeight)
    {
        this.sn = sn;
        this.diff = diff;
        this.change = change;
        this.weight = weight;
        this.enhanceReqQorb = enhanceReqQorb;
        this.enhanceChange = enhanceChange;
        this.enhanceWeight = enhanceWeight;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfStarRandom row) => row.sn;

    public static ConfStarRandom Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray());
}
