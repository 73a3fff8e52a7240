// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroUpLevel, and through its static members the table itself.</summary>
public sealed class ConfHeroUpLevel : ConfTable<ConfHeroUpLevel, int>, IKeyedRow<ConfHeroUpLevel, int>
{
    public int sn;
    public int star;
    public int title;
    public int level;
    public int upgradeExp;
    public int cardFood;
    public int supplyExp;
    public int colorAdd;

    public ConfHeroUpLevel()
    {
    }

    public ConfHeroUpLevel(
        int sn, int star, int title, int level, int upgradeExp, int cardFood, int supplyExp, int colorAdd)
    {
        this.sn = sn;
        this.star = star;
        this.title = title;
        this.level = level;
        this.upgradeExp = upgradeExp;
        this.cardFood = cardFood;
        this.supplyExp = supplyExp;
        this.colorAdd = colorAdd;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfHeroUpLevel row) => row.sn;

    public static ConfHeroUpLevel Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
