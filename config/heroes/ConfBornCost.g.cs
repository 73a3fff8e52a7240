// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table BornCost, and through its static members the table itself.</summary>
public sealed class ConfBornCost : ConfTable<ConfBornCost, int>, IKeyedRow<ConfBornCost, int>
{
    public int sn;
    public int bornTimes;
    public int zombieStar;
    public int tokenSmall;
    public int tokenBig;
    public int twinsChance;

    public ConfBornCost()
    {
    }

    public ConfBornCost(
        int sn, int bornTimes, int zombieStar, int tokenSmall, int tokenBig, int twinsChance)
    {
        this.sn = sn;
        this.bornTimes = bornTimes;
        this.zombieStar = zombieStar;
        this.tokenSmall = tokenSmall;
        this.tokenBig = tokenBig;
        this.twinsChance = twinsChance;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfBornCost row) => row.sn;

    public static ConfBornCost Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
