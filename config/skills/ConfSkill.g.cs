// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Skill, and through its static members the table itself.</summary>
public sealed class ConfSkill : ConfTable<ConfSkill, int>, IKeyedRow<ConfSkill, int>
{
    public int sn;
    public string heroNote = "";
    [TextKey] public string name = "";
    [Picture("heroskillicon", "talent", "buff")] public string icon = "";
    [Picture("buff")] public string iconLink = "";
    [TextKey] public string des = "";
    public int bornType;
    public int gatherEffectCard;
    public int gatherEffect;
    public int screenTime;
    public int screenTimeLast;
    public int screenEffect;
    public int screenEffect2;
    public int screenEffect3;
    public int screenEffectPos;
    public int frontTime;
    public int frontEffect;
    public int cardJump;
    public int bulletTime;
    public int bulletID;
    public int waveNum;
    public int[] waveTime = [];
    public int skillType;
    [TextKey] public string[] skillDes = [];
    public int[] targetFriend = [];
    [RefersTo(typeof(ConfImpact))] public int[] impactFriend = [];
    public int[] targetEnemy = [];
    [RefersTo(typeof(ConfImpact))] public int[] impactEnemy = [];
    public int[] targetFriend2 = [];
    [RefersTo(typeof(ConfImpact))] public int[] impactFriend2 = [];
    public int[] targetEnemy2 = [];
    [RefersTo(typeof(ConfImpact))] public int[] impactEnemy2 = [];
    public int[] targetFriend3 = [];
    [RefersTo(typeof(ConfImpact))] public int[] impactFriend3 = [];
    public int[] targetEnemy3 = [];
    [RefersTo(typeof(ConfImpact))] public int[] impactEnemy3 = [];

    public ConfSkill()
    {
    }

    public ConfSkill(
        int sn, string heroNote, string name, string icon, string iconLink, string des, int bornType, int gatherEffectCard,
        int gatherEffect, int screenTime, int screenTimeLast, int screenEffect, int screenEffect2, int screenEffect3, int screenEffectPos,
        int frontTime, int frontEffect, int cardJump, int bulletTime, int bulletID, int waveNum, int[] waveTime, int skillType,
        string[] skillDes, int[] targetFriend, int[] impactFriend, int[] targetEnemy, int[] impactEnemy, int[] targetFriend2,
        int[] impactFriend2, int[] targetEnemy2, int[] impactEnemy2, int[] targetFriend3, int[] impactFriend3, int[] targetEnemy3,
        int[] impactEnemy3)
    {
        this.sn = sn;
        this.heroNote = heroNote;
        this.name = name;
        this.icon = icon;
        this.iconLink = iconLink;
        this.des = des;
        this.bornType = bornType;
        this.gatherEffectCard = gatherEffectCard;
        this.gatherEffect = gatherEffect;
        this.screenTime = screenTime;
        this.screenTimeLast = screenTimeLast;
        this.screenEffect = screenEffect;
        this.screenEffect2 = screenEffect2;
        this.screenEffect3 = screenEffect3;
        this.screenEffectPos = screenEffectPos;
        this.frontTime = frontTime;
        this.frontEffect = frontEffect;
        this.cardJump = cardJump;
        this.bulletTime = bulletTime;
        this.bulletID = bulletID;
        this.waveNum = waveNum;
        this.waveTime = waveTime;
        this.skillType = skillType;
        this.skillDes = skillDes;
        this.targetFriend = targetFriend;
        this.impactFriend = impactFriend;
        this.targetEnemy = targetEnemy;
        this.impactEnemy = impactEnemy;
        this.targetFriend2 = targetFriend2;
        this.impactFriend2 = impactFriend2;
        this.targetEnemy2 = targetEnemy2;
        this.impactEnemy2 = impactEnemy2;
        this.targetFriend3 = targetFriend3;
        this.impactFriend3 = impactFriend3;
        this.targetEnemy3 = targetEnemy3;
        this.impactEnemy3 = impactEnemy3;
    }

    public static int ColumnCount => 36;

    public static int KeyOf(ConfSkill row) => row.sn;

    public static ConfSkill Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadStringArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray());
}
