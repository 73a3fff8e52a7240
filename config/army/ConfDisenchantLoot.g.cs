// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table DisenchantLoot, and through its static members the table itself.</summary>
public sealed class ConfDisenchantLoot : ConfTable<ConfDisenchantLoot, int>, IKeyedRow<ConfDisenchantLoot, int>
{
    public int sn;
    public int buildingLevel;
    public int heroStar;
    public int disenchantCount;
    public int requireFoodCount;
    public int requireIronCount;

    public ConfDisenchantLoot()
    {
    }

    public ConfDisenchantLoot(
        int sn, int buildingLevel, int heroStar, int disenchantCount, int requireFoodCount, int requireIronCount)
    {
        this.sn = sn;
        this.buildingLevel = buildingLevel;
        this.heroStar = heroStar;
        this.disenchantCount = disenchantCount;
        this.requireFoodCount = requireFoodCount;
        this.requireIronCount = requireIronCount;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfDisenchantLoot row) => row.sn;

    public static ConfDisenchantLoot Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
