// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table LevelData, and through its static members the table itself.</summary>
public sealed class ConfLevelData : ConfTable<ConfLevelData, int>, IKeyedRow<ConfLevelData, int>
{
    public int sn;
    public int battleNum;
    public int battleType;
    public int enemy1;
    public int enemy2;
    [RefersTo(typeof(ConfMonster))] public int boss1;
    [RefersTo(typeof(ConfMonster))] public int boss2;
    public int[] monsterArray = [];
    public int endArray;
    [RefersTo(typeof(ConfMonster))] public int[] enemyListEnd = [];
    [RefersTo(typeof(ConfMonster))] public int[] enemyList1 = [];
    [RefersTo(typeof(ConfMonster))] public int[] enemyList2 = [];
    [RefersTo(typeof(ConfMonster))] public int[] enemyList3 = [];
    [RefersTo(typeof(ConfMonster))] public int[] enemyList4 = [];
    public int[] elementRate1 = [];
    public int[] elementRate2 = [];
    public int[] elementRate3 = [];
    public int[] elementRate4 = [];
    public int[] elementRate5 = [];
    public int[] dialogBefore = [];
    public int[] dialogAfter = [];

    public ConfLevelData()
    {
    }

    public ConfLevelData(
        int sn, int battleNum, int battleType, int enemy1, int enemy2, int boss1, int boss2, int[] monsterArray, int endArray,
        int[] enemyListEnd, int[] enemyList1, int[] enemyList2, int[] enemyList3, int[] enemyList4, int[] elementRate1, int[] elementRate2,
        int[] elementRate3, int[] elementRate4, int[] elementRate5, int[] dialogBefore, int[] dialogAfter)
    {
        this.sn = sn;
        this.battleNum = battleNum;
        this.battleType = battleType;
        this.enemy1 = enemy1;
        this.enemy2 = enemy2;
        this.boss1 = boss1;
        this.boss2 = boss2;
        this.monsterArray = monsterArray;
        this.endArray = endArray;
        this.enemyListEnd = enemyListEnd;
        this.enemyList1 = enemyList1;
        this.enemyList2 = enemyList2;
        this.enemyList3 = enemyList3;
        this.enemyList4 = enemyList4;
        this.elementRate1 = elementRate1;
        this.elementRate2 = elementRate2;
        this.elementRate3 = elementRate3;
        this.elementRate4 = elementRate4;
        this.elementRate5 = elementRate5;
        this.dialogBefore = dialogBefore;
        this.dialogAfter = dialogAfter;
    }

    public static int ColumnCount => 21;

    public static int KeyOf(ConfLevelData row) => row.sn;

    public static ConfLevelData Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray());
}
