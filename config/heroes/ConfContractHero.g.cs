// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ContractHero, and through its static members the table itself.</summary>
public sealed class ConfContractHero : ConfTable<ConfContractHero, int>, IKeyedRow<ConfContractHero, int>
{
    public int sn;
    [TextKey] public string name = "";
    [TextKey] public string heroTitle = "";
    [Picture("heroicon")] public string normalIcon = "";
    [Picture("heroicon")] public string specialIcon = "";
    public string version = "";
    [Picture("herosmallimage")] public string normalBodySmall = "";
    public string normalBody = "";
    [Picture("herosmallimage")] public string specialBodySmall = "";
    public string specialBody = "";
    public int shader;
    public float cardSize;
    public float PosX;
    public float PosY;
    public float smallSize;
    public float smallPosX;
    public float smallPosY;
    public string idleAnimation = "";
    public string battleAnimation = "";
    public int effectBattleSize;
    public int size;
    public int manaStack;
    public int[] manaPool = [];
    public int[] manaPoolWeight = [];
    public int star;
    [RefersTo(typeof(ConfRelation))] public int relation;
    public int maxTitle;
    public int[] titleLv = [];
    public int fullLv;
    [RefersTo(typeof(ConfSkill))] public int resist;
    public int title;
    public int level;
    public int atkMin;
    public int defenceMin;
    public int hpMin;
    public int atkMax;
    public int defenceMax;
    public int hpMax;
    public float atkUpLvMin;
    public float defUpLvMin;
    public float hpUpLvMin;
    public float atkUpLvMax;
    public float defUpLvMax;
    public float hpUpLvMax;
    public int atkSkill;
    [RefersTo(typeof(ConfSkill))] public int specialSkill;
    public int skillMaxLv;
    public int passiveSkillNumMin;
    public int passiveSkillNumMax;
    public float summonCardSize;
    public float summonPosX;
    public float summonPosY;
    public float smallHeroPosX;
    public float smallHeroPosY;
    public float smallHeroWidth;
    public float smallHeroHeight;
    public float heroBornScale;
    public float heroBornXLeft;
    public float heroBornXRight;
    public float heroBornY;
    public int teamCost;
    [RefersTo(typeof(ConfClass))] public int heroClass;

    public ConfContractHero()
    {
    }

    public ConfContractHero(
        int sn, string name, string heroTitle, string normalIcon, string specialIcon, string version, string normalBodySmall,
        string normalBody, string specialBodySmall, string specialBody, int shader, float cardSize, float PosX, float PosY,
        float smallSize, float smallPosX, float smallPosY, string idleAnimation, string battleAnimation, int effectBattleSize, int size,
        int manaStack, int[] manaPool, int[] manaPoolWeight, int star, int relation, int maxTitle, int[] titleLv, int fullLv, int resist,
        int title, int level, int atkMin, int defenceMin, int hpMin, int atkMax, int defenceMax, int hpMax, float atkUpLvMin,
        float defUpLvMin, float hpUpLvMin, float atkUpLvMax, float defUpLvMax, float hpUpLvMax, int atkSkill, int specialSkill,
        int skillMaxLv, int passiveSkillNumMin, int passiveSkillNumMax, float summonCardSize, float summonPosX, float summonPosY,
        float smallHeroPosX, float smallHeroPosY, float smallHeroWidth, float smallHeroHeight, float heroBornScale, float heroBornXLeft,
        float heroBornXRight, float heroBornY, int teamCost, int heroClass)
    {
        this.sn = sn;
        this.name = name;
        this.heroTitle = heroTitle;
        this.normalIcon = normalIcon;
        this.specialIcon = specialIcon;
        this.version = version;
        this.normalBodySmall = normalBodySmall;
        this.normalBody = normalBody;
        this.specialBodySmall = specialBodySmall;
        this.specialBody = specialBody;
        this.shader = shader;
        this.cardSize = cardSize;
        this.PosX = PosX;
        this.PosY = PosY;
        this.smallSize = smallSize;
        this.smallPosX = smallPosX;
        this.smallPosY = smallPosY;
        this.idleAnimation = idleAnimation;
        this.battleAnimation = battleAnimation;
        this.effectBattleSize = effectBattleSize;
        this.size = size;
        this.manaStack = manaStack;
        this.manaPool = manaPool;
        this.manaPoolWeight = manaPoolWeight;
        this.star = star;
        this.relation = relation;
        this.maxTitle = maxTitle;
        this.titleLv = titleLv;
        this.fullLv = fullLv;
        this.resist = resist;
        this.title = title;
        this.level = level;
        this.atkMin = atkMin;
        this.defenceMin = defenceMin;
        this.hpMin = hpMin;
        this.atkMax = atkMax;
        this.defenceMax = defenceMax;
        this.hpMax = hpMax;
        this.atkUpLvMin = atkUpLvMin;
        this.defUpLvMin = defUpLvMin;
        this.hpUpLvMin = hpUpLvMin;
        this.atkUpLvMax = atkUpLvMax;
        this.defUpLvMax = defUpLvMax;
        this.hpUpLvMax = hpUpLvMax;
        this.atkSkill = atkSkill;
        this.specialSkill = specialSkill;
        this.skillMaxLv = skillMaxLv;
        this.passiveSkillNumMin = passiveSkillNumMin;
        this.passiveSkillNumMax = passiveSkillNumMax;
        this.summonCardSize = summonCardSize;
        this.summonPosX = summonPosX;
        this.summonPosY = summonPosY;
        this.smallHeroPosX = smallHeroPosX;
        this.smallHeroPosY = smallHeroPosY;
        this.smallHeroWidth = smallHeroWidth;
        this.smallHeroHeight = smallHeroHeight;
        this.heroBornScale = heroBornScale;
        this.heroBornXLeft = heroBornXLeft;
        this.heroBornXRight = heroBornXRight;
        this.heroBornY = heroBornY;
        this.teamCost = teamCost;
        this.heroClass = heroClass;
    }

    public static int ColumnCount => 62;

    public static int KeyOf(ConfContractHero row) => row.sn;

    public static ConfContractHero Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt());
}
