// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Monster, and through its static members the table itself.</summary>
public sealed class ConfMonster : ConfTable<ConfMonster, int>, IKeyedRow<ConfMonster, int>
{
    public int sn;
    public int mode;
    public int chapter;
    public int level;
    public int monsterSn;
    [TextKey] public string name = "";
    [Picture("heroicon", "monstericon")] public string icon = "";
    public string model = "";
    [TextKey] public string des = "";
    public int boss;
    public int weekPiont;
    public int protectionType;
    public int size;
    public int hitPoint;
    public string monsterType = "";
    public int monsterLv;
    public int star;
    [RefersTo(typeof(ConfRelation))] public int relation;
    public int realm;
    public int manaPool;
    public int manaStack;
    public int power;
    public int atk;
    public int defence;
    public int hp;
    public int atkSkill;
    [RefersTo(typeof(ConfSkill))] public int specialSkill;
    public int defSkill;
    public int skillLv;
    public int talentSkill;
    public int talentLv;
    public int family;

    public ConfMonster()
    {
    }

    public ConfMonster(
        int sn, int mode, int chapter, int level, int monsterSn, string name, string icon, string model, string des, int boss,
        int weekPiont, int protectionType, int size, int hitPoint, string monsterType, int monsterLv, int star, int relation, int realm,
        int manaPool, int manaStack, int power, int atk, int defence, int hp, int atkSkill, int specialSkill, int defSkill, int skillLv,
        int talentSkill, int talentLv, int family)
    {
        this.sn = sn;
        this.mode = mode;
        this.chapter = chapter;
        this.level = level;
        this.monsterSn = monsterSn;
        this.name = name;
        this.icon = icon;
        this.model = model;
        this.des = des;
        this.boss = boss;
        this.weekPiont = weekPiont;
        this.protectionType = protectionType;
        this.size = size;
        this.hitPoint = hitPoint;
        this.monsterType = monsterType;
        this.monsterLv = monsterLv;
        this.star = star;
        this.relation = relation;
        this.realm = realm;
        this.manaPool = manaPool;
        this.manaStack = manaStack;
        this.power = power;
        this.atk = atk;
        this.defence = defence;
        this.hp = hp;
        this.atkSkill = atkSkill;
        this.specialSkill = specialSkill;
        this.defSkill = defSkill;
        this.skillLv = skillLv;
        this.talentSkill = talentSkill;
        this.talentLv = talentLv;
        this.family = family;
    }

    public static int ColumnCount => 32;

    public static int KeyOf(ConfMonster row) => row.sn;

    public static ConfMonster Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
