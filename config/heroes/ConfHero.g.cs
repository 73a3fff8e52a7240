// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Hero, and through its static members the table itself.</summary>
public sealed class ConfHero : ConfTable<ConfHero, int>, IKeyedRow<ConfHero, int>
{
    public int sn;
    public string name = "";
    public string version = "";
    public int exp;
    public string heroTitle = "";
    public string icon = "";
    public string bodySmall = "";
    public string card = "";
    public string model = "";
    public string cardBg = "";
    public float cardSize;
    public float PosX;
    public float PosY;
    public float smallSize;
    public float smallPosX;
    public float smallPosY;
    public int size;
    public string manaType = "";
    public int manaStack;
    public int manaPool;
    public int teamCost;
    public int star;
    public int relation;
    public int heroSn;
    public int maxTitle;
    public int[] titleLv = [];
    public int fullLv;
    public string heroType = "";
    public int heroClass;
    public int family;
    public int realm;
    public int resist;
    public int title;
    public int level;
    public int power;
    public int atk;
    public int defence;
    public int hp;
    public float powerUpLv;
    public float atkUpLv;
    public float defUpLv;
    public float hpUpLv;
    public float powerUpgrade;
    public float atkUpgrade;
    public float defUpgrade;
    public float hpUpgrade;
    public float powerUpSkill;
    public int atkSkill;
    public int casterMinion;
    public int specialSkill;
    public int skillMaxLv;
    public float summonListCardSize;
    public float summonListPosX;
    public float summonListPosY;
    public float summonCardSize;
    public float summonPosX;
    public float summonPosY;
    public float smallHeroPosX;
    public float smallHeroPosY;
    public float smallHeroWidth;
    public float smallHeroHeight;
    public float newPosY;
    public string atlantisSummonImage = "";
    public int headPhotoId;

    public ConfHero()
    {
    }

    public ConfHero(
        int sn, string name, string version, int exp, string heroTitle, string icon, string bodySmall, string card, string model,
        string cardBg, float cardSize, float PosX, float PosY, float smallSize, float smallPosX, float smallPosY, int size,
        string manaType, int manaStack, int manaPool, int teamCost, int star, int relation, int heroSn, int maxTitle, int[] titleLv,
        int fullLv, string heroType, int heroClass, int family, int realm, int resist, int title, int level, int power, int atk,
        int defence, int hp, float powerUpLv, float atkUpLv, float defUpLv, float hpUpLv, float powerUpgrade, float atkUpgrade,
        float defUpgrade, float hpUpgrade, float powerUpSkill, int atkSkill, int casterMinion, int specialSkill, int skillMaxLv,
        float summonListCardSize, float summonListPosX, float summonListPosY, float summonCardSize, float summonPosX, float summonPosY,
        float smallHeroPosX, float smallHeroPosY, float smallHeroWidth, float smallHeroHeight, float newPosY, string atlantisSummonImage,
        int headPhotoId)
    {
        this.sn = sn;
        this.name = name;
        this.version = version;
        this.exp = exp;
        this.heroTitle = heroTitle;
        this.icon = icon;
        this.bodySmall = bodySmall;
        this.card = card;
        this.model = model;
        this.cardBg = cardBg;
        this.cardSize = cardSize;
        this.PosX = PosX;
        this.PosY = PosY;
        this.smallSize = smallSize;
        this.smallPosX = smallPosX;
        this.smallPosY = smallPosY;
        this.size = size;
        this.manaType = manaType;
        this.manaStack = manaStack;
        this.manaPool = manaPool;
        this.teamCost = teamCost;
        this.star = star;
        this.relation = relation;
        this.heroSn = heroSn;
        this.maxTitle = maxTitle;
        this.titleLv = titleLv;
        this.fullLv = fullLv;
        this.heroType = heroType;
        this.heroClass = heroClass;
        this.family = family;
        this.realm = realm;
        this.resist = resist;
        this.title = title;
        this.level = level;
        this.power = power;
        this.atk = atk;
        this.defence = defence;
        this.hp = hp;
        this.powerUpLv = powerUpLv;
        this.atkUpLv = atkUpLv;
        this.defUpLv = defUpLv;
        this.hpUpLv = hpUpLv;
        this.powerUpgrade = powerUpgrade;
        this.atkUpgrade = atkUpgrade;
        this.defUpgrade = defUpgrade;
        this.hpUpgrade = hpUpgrade;
        this.powerUpSkill = powerUpSkill;
        this.atkSkill = atkSkill;
        this.casterMinion = casterMinion;
        this.specialSkill = specialSkill;
        this.skillMaxLv = skillMaxLv;
        this.summonListCardSize = summonListCardSize;
        this.summonListPosX = summonListPosX;
        this.summonListPosY = summonListPosY;
        this.summonCardSize = summonCardSize;
        this.summonPosX = summonPosX;
        this.summonPosY = summonPosY;
        this.smallHeroPosX = smallHeroPosX;
        this.smallHeroPosY = smallHeroPosY;
        this.smallHeroWidth = smallHeroWidth;
        this.smallHeroHeight = smallHeroHeight;
        this.newPosY = newPosY;
        this.atlantisSummonImage = atlantisSummonImage;
        this.headPhotoId = headPhotoId;
    }

    public static int ColumnCount => 64;

    public static int KeyOf(ConfHero row) => row.sn;

    public static ConfHero Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadString(), rs.ReadInt());
}
