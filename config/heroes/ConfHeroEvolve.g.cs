// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroEvolve, and through its static members the table itself.</summary>
public sealed class ConfHeroEvolve : ConfTable<ConfHeroEvolve, int>, IKeyedRow<ConfHeroEvolve, int>
{
    public int sn;
    public int relation;
    public int star;
    public int evolveLevel;
    public int mainHeroNum;
    public int otherHeroNum;
    public int resourceType;
    public int resourceCost;
    public int costItem;
    public int costItemNum;
    public int specialItem;
    public int specialItemNum;
    public int powerUpLv;
    public int powerUpLvAdd;
    public int buff1;
    public int buff2;
    public int buff3;
    public int buff4;
    public int effectHeadPhoto;
    public string evolveBgImage = "";
    public string frameImage = "";
    public string battleEffect = "";
    public string raidHeadIconEffect = "";
    public string heroCardEffect = "";

    public ConfHeroEvolve()
    {
    }

    public ConfHeroEvolve(
        int sn, int relation, int star, int evolveLevel, int mainHeroNum, int otherHeroNum, int resourceType, int resourceCost,
        int costItem, int costItemNum, int specialItem, int specialItemNum, int powerUpLv, int powerUpLvAdd, int buff1, int buff2,
        int buff3, int buff4, int effectHeadPhoto, string evolveBgImage, string frameImage, string battleEffect, string raidHeadIconEffect,
        string heroCardEffect)
    {
        this.sn = sn;
        this.relation = relation;
        this.star = star;
        this.evolveLevel = evolveLevel;
        this.mainHeroNum = mainHeroNum;
        this.otherHeroNum = otherHeroNum;
        this.resourceType = resourceType;
        this.resourceCost = resourceCost;
        this.costItem = costItem;
        this.costItemNum = costItemNum;
        this.specialItem = specialItem;
        this.specialItemNum = specialItemNum;
        this.powerUpLv = powerUpLv;
        this.powerUpLvAdd = powerUpLvAdd;
        this.buff1 = buff1;
        this.buff2 = buff2;
        this.buff3 = buff3;
        this.buff4 = buff4;
        this.effectHeadPhoto = effectHeadPhoto;
        this.evolveBgImage = evolveBgImage;
        this.frameImage = frameImage;
        this.battleEffect = battleEffect;
        this.raidHeadIconEffect = raidHeadIconEffect;
        this.heroCardEffect = heroCardEffect;
    }

    public static int ColumnCount => 24;

    public static int KeyOf(ConfHeroEvolve row) => row.sn;

    public static ConfHeroEvolve Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
