// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Relation, and through its static members the table itself.</summary>
public sealed class ConfRelation : ConfTable<ConfRelation, int>, IKeyedRow<ConfRelation, int>
{
    public int sn;
    public float[] relationData = [];
    public string bg = "";
    public string halo = "";
    public int army;
    [Picture("heroframe")] public string avatarBg = "";
    [Picture("herotypeicon")] public string cardIElement = "";
    [Picture("heroframe")] public string cardFrameImage = "";
    public string cardFrameColor = "";
    public string cardBgColor = "";
    public string cardTextDeep = "";
    public string cardTextLight = "";
    [Picture("heroframe")] public string troopFrameImage = "";
    public string troopFrameColor = "";
    [Picture("heroframe")] public string troopAvatarBg = "";
    [Picture("herotypeicon")] public string heroCardRelation = "";
    public string talentTabBgColor = "";
    public string talentTabBgColorActive = "";
    [Picture("talent")] public string heroCardClassBgFrame = "";
    public string heroCardTeamCostBgColor = "";
    [Picture("heroframe")] public string heroCardNumberBg = "";
    [Picture("artifacticon")] public string artifactBgImage = "";
    public string artifactGlowColor = "";
    [Picture("artifacticon")] public string artifactFrameImage = "";
    [Picture("heroframe")] public string monsterAvatarBg = "";
    [Picture("troopsicon")] public string bagTroopsFrame = "";
    [Picture("nftherobg")] public string heroIdBg = "";
    [Picture("nftherobg")] public string expItemBg = "";
    public string heroIdBgColor = "";
    public string colorSprite = "";
    public string smallIdBg = "";

    public ConfRelation()
    {
    }

    public ConfRelation(
        int sn, float[] relationData, string bg, string halo, int army, string avatarBg, string cardIElement, string cardFrameImage,
        string cardFrameColor, string cardBgColor, string cardTextDeep, string cardTextLight, string troopFrameImage,
        string troopFrameColor, string troopAvatarBg, string heroCardRelation, string talentTabBgColor, string talentTabBgColorActive,
        string heroCardClassBgFrame, string heroCardTeamCostBgColor, string heroCardNumberBg, string artifactBgImage,
        string artifactGlowColor, string artifactFrameImage, string monsterAvatarBg, string bagTroopsFrame, string heroIdBg,
        string expItemBg, string heroIdBgColor, string colorSprite, string smallIdBg)
    {
        this.sn = sn;
        this.relationData = relationData;
        this.bg = bg;
        this.halo = halo;
        this.army = army;
        this.avatarBg = avatarBg;
        this.cardIElement = cardIElement;
        this.cardFrameImage = cardFrameImage;
        this.cardFrameColor = cardFrameColor;
        this.cardBgColor = cardBgColor;
        this.cardTextDeep = cardTextDeep;
        this.cardTextLight = cardTextLight;
        this.troopFrameImage = troopFrameImage;
        this.troopFrameColor = troopFrameColor;
        this.troopAvatarBg = troopAvatarBg;
        this.heroCardRelation = heroCardRelation;
        this.talentTabBgColor = talentTabBgColor;
        this.talentTabBgColorActive = talentTabBgColorActive;
        this.heroCardClassBgFrame = heroCardClassBgFrame;
        this.heroCardTeamCostBgColor = heroCardTeamCostBgColor;
        this.heroCardNumberBg = heroCardNumberBg;
        this.artifactBgImage = artifactBgImage;
        this.artifactGlowColor = artifactGlowColor;
        this.artifactFrameImage = artifactFrameImage;
        this.monsterAvatarBg = monsterAvatarBg;
        this.bagTroopsFrame = bagTroopsFrame;
        this.heroIdBg = heroIdBg;
        this.expItemBg = expItemBg;
        this.heroIdBgColor = heroIdBgColor;
        this.colorSprite = colorSprite;
        this.smallIdBg = smallIdBg;
    }

    public static int ColumnCount => 31;

    public static int KeyOf(ConfRelation row) => row.sn;

    public static ConfRelation Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadFloatArray(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString());
}
