// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TroopsUpLevel, and through its static members the table itself.</summary>
public sealed class ConfTroopsUpLevel : ConfTable<ConfTroopsUpLevel, int>, IKeyedRow<ConfTroopsUpLevel, int>
{
    public int sn;
    public int star;
    public int level;
    public int upgradeExp;
    public int cardFood;
    public int supplyExp;
    public int campLimit;

    public ConfTroopsUpLevel()
    {
    }

    public ConfTroopsUpLevel(
        int sn, int star, int level, int upgradeExp, int cardFood, int supplyExp, int campLimit)
    {
        this.sn = sn;
        this.star = star;
        this.level = level;
        this.upgradeExp = upgradeExp;
        this.cardFood = cardFood;
        this.supplyExp = supplyExp;
        this.campLimit = campLimit;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfTroopsUpLevel row) => row.sn;

    public static ConfTroopsUpLevel Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
