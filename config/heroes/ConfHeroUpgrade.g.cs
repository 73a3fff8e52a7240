// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroUpgrade, and through its static members the table itself.</summary>
public sealed class ConfHeroUpgrade : ConfTable<ConfHeroUpgrade, int>, IKeyedRow<ConfHeroUpgrade, int>
{
    public int sn;
    [RefersTo(typeof(ConfRelation))] public int relation;
    public int star;
    public int title;
    public int upgradeLevel;
    public int teamCostAdd;
    public int upgradeFood;
    public int requireSerum;
    [RefersTo(typeof(ConfItem))] public int[] material = [];
    public int[] costNum = [];

    public ConfHeroUpgrade()
    {
    }

    public ConfHeroUpgrade(
        int sn, int relation, int star, int title, int upgradeLevel, int teamCostAdd, int upgradeFood, int requireSerum, int[] material,
        int[] costNum)
    {
        this.sn = sn;
        this.relation = relation;
        this.star = star;
        this.title = title;
        this.upgradeLevel = upgradeLevel;
        this.teamCostAdd = teamCostAdd;
        this.upgradeFood = upgradeFood;
        this.requireSerum = requireSerum;
        this.material = material;
        this.costNum = costNum;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfHeroUpgrade row) => row.sn;

    public static ConfHeroUpgrade Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(),
        rs.ReadIntArray());
}
