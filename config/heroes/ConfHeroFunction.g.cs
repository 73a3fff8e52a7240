// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroFunction, and through its static members the table itself.</summary>
public sealed class ConfHeroFunction : ConfTable<ConfHeroFunction, int>, IKeyedRow<ConfHeroFunction, int>
{
    public int sn;
    public int star;
    [RefersTo(typeof(ConfRelation))] public int relation;
    public int makeFood;
    public int costFood;
    public int saveSecond;
    public int[] starWeight = [];
    public int[] colorWeight = [];
    public string starAddDes = "";
    public string colorAddDes = "";

    public ConfHeroFunction()
    {
    }

    public ConfHeroFunction(
        int sn, int star, int relation, int makeFood, int costFood, int saveSecond, int[] starWeight, int[] colorWeight, string starAddDes,
        string colorAddDes)
    {
        this.sn = sn;
        this.star = star;
        this.relation = relation;
        this.makeFood = makeFood;
        this.costFood = costFood;
        this.saveSecond = saveSecond;
        this.starWeight = starWeight;
        this.colorWeight = colorWeight;
        this.starAddDes = starAddDes;
        this.colorAddDes = colorAddDes;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfHeroFunction row) => row.sn;

    public static ConfHeroFunction Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadString(), rs.ReadString());
}
