// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Artifacts, and through its static members the table itself.</summary>
public sealed class ConfArtifacts : ConfTable<ConfArtifacts, int>, IKeyedRow<ConfArtifacts, int>
{
    public int sn;
    [TextKey] public string name = "";
    [TextKey] public string artifactTitle = "";
    public string icon = "";
    [Picture("artifacticon")] public string itemIcon = "";
    public string smallIcon = "";
    public string artifactImageEffect = "";
    public int star;
    public int exp;
    public int level;
    public int maxLevel;
    public int use;
    [RefersTo(typeof(ConfRelation))] public int relation;
    public int power;
    public int atk;
    public int defence;
    public int hp;
    public float powerUpLv;
    public float atkUpLv;
    public float defUpLv;
    public float hpUpLv;
    public int maxEvolve;
    public float powerUpEvolve;
    [RefersTo(typeof(ConfArtifactSkill))] public int skill1;
    [RefersTo(typeof(ConfArtifactSkill))] public int skill2;
    [RefersTo(typeof(ConfArtifactSkill))] public int skill3;
    [RefersTo(typeof(ConfArtifactSkill))] public int skill4;
    public float cardSize;
    public float PosX;
    public float PosY;
    public float summonListCardSize;
    public float summonListCardRatote;
    public float summonListPosX;
    public float summonListPosY;
    public float summonCardSize;
    public float summonPosX;
    public float summonPosY;
    [RefersTo(typeof(ConfBuffUp), "buffUpID")] public int buffUpID;
    public int buffAdd;

    public ConfArtifacts()
    {
    }

    public ConfArtifacts(
        int sn, string name, string artifactTitle, string icon, string itemIcon, string smallIcon, string artifactImageEffect, int star,
        int exp, int level, int maxLevel, int use, int relation, int power, int atk, int defence, int hp, float powerUpLv, float atkUpLv,
        float defUpLv, float hpUpLv, int maxEvolve, float powerUpEvolve, int skill1, int skill2, int skill3, int skill4, float cardSize,
        float PosX, float PosY, float summonListCardSize, float summonListCardRatote, float summonListPosX, float summonListPosY,
        float summonCardSize, float summonPosX, float summonPosY, int buffUpID, int buffAdd)
    {
        this.sn = sn;
        this.name = name;
        this.artifactTitle = artifactTitle;
        this.icon = icon;
        this.itemIcon = itemIcon;
        this.smallIcon = smallIcon;
        this.artifactImageEffect = artifactImageEffect;
        this.star = star;
        this.exp = exp;
        this.level = level;
        this.maxLevel = maxLevel;
        this.use = use;
        this.relation = relation;
        this.power = power;
        this.atk = atk;
        this.defence = defence;
        this.hp = hp;
        this.powerUpLv = powerUpLv;
        this.atkUpLv = atkUpLv;
        this.defUpLv = defUpLv;
        this.hpUpLv = hpUpLv;
        this.maxEvolve = maxEvolve;
        this.powerUpEvolve = powerUpEvolve;
        this.skill1 = skill1;
        this.skill2 = skill2;
        this.skill3 = skill3;
        this.skill4 = skill4;
        this.cardSize = cardSize;
        this.PosX = PosX;
        this.PosY = PosY;
        this.summonListCardSize = summonListCardSize;
        this.summonListCardRatote = summonListCardRatote;
        this.summonListPosX = summonListPosX;
        this.summonListPosY = summonListPosY;
        this.summonCardSize = summonCardSize;
        this.summonPosX = summonPosX;
        this.summonPosY = summonPosY;
        this.buffUpID = buffUpID;
        this.buffAdd = buffAdd;
    }

    public static int ColumnCount => 39;

    public static int KeyOf(ConfArtifacts row) => row.sn;

    public static ConfArtifacts Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt());
}
