// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table LevelInfo, and through its static members the table itself.</summary>
public sealed class ConfLevelInfo : ConfTable<ConfLevelInfo, int>, IKeyedRow<ConfLevelInfo, int>
{
    public int sn;
    public int isFormal;
    public int difficult;
    [RefersTo(typeof(ConfChapterList))] public int chapter;
    public int stage;
    [RefersTo(typeof(ConfLevelInfo))] public int[] unlock = [];
    public int type;
    [RefersTo(typeof(ConfSkill))] public int battleSkill;
    public int battleSkill2;
    public int battleSkill3;
    public int manaMax;
    public int manaCast;
    public int posX;
    public int posY;
    public int[] p1xy = [];
    public int[] p2xy = [];
    public int[] p3xy = [];
    [TextKey] public string name = "";
    public int battlefield;
    public string enemyPower = "";
    [RefersTo(typeof(ConfMonster))] public int[] enemyList = [];
    [RefersTo(typeof(ConfMonster))] public int[] bossList = [];
    public int[] itemShow = [];
    public int showNum;
    public int energy;
    [RefersTo(typeof(ConfItem))] public int itemCoin;
    public int coinNum;
    [RefersTo(typeof(ConfNewDropTemplate))] public int dropID;
    [RefersTo(typeof(ConfNewDropTemplate))] public int firstDropID;
    [RefersTo(typeof(ConfLevelData))] public int battleData;
    public int[] heroTeam = [];
    public int superElement;
    public int[] element = [];
    public int[] elementBoard = [];
    public string bossAnimation = "";
    public int bossSize;
    public int bossPosX;
    public int bossPosY;
    public int plotBattle;
    public int enterMissionData;
    public int winMissionData;
    public int attackMissionData;
    public int victoryMissionData;
    public int failedMissionData;
    public int firstEnterBattleData;
    public int enterBattleData;
    public int firstKillWaveData;
    public int killWaveData;
    public int startDrama;
    public int endDrama;
    public int[] storyDownload = [];

    public ConfLevelInfo()
    {
    }

    public ConfLevelInfo(
        int sn, int isFormal, int difficult, int chapter, int stage, int[] unlock, int type, int battleSkill, int battleSkill2,
        int battleSkill3, int manaMax, int manaCast, int posX, int posY, int[] p1xy, int[] p2xy, int[] p3xy, string name, int battlefield,
        string enemyPower, int[] enemyList, int[] bossList, int[] itemShow, int showNum, int energy, int itemCoin, int coinNum, int dropID,
        int firstDropID, int battleData, int[] heroTeam, int superElement, int[] element, int[] elementBoard, string bossAnimation,
        int bossSize, int bossPosX, int bossPosY, int plotBattle, int enterMissionData, int winMissionData, int attackMissionData,
        int victoryMissionData, int failedMissionData, int firstEnterBattleData, int enterBattleData, int firstKillWaveData,
        int killWaveData, int startDrama, int endDrama, int[] storyDownload)
    {
        this.sn = sn;
        this.isFormal = isFormal;
        this.difficult = difficult;
        this.chapter = chapter;
        this.stage = stage;
        this.unlock = unlock;
        this.type = type;
        this.battleSkill = battleSkill;
        this.battleSkill2 = battleSkill2;
        this.battleSkill3 = battleSkill3;
        this.manaMax = manaMax;
        this.manaCast = manaCast;
        this.posX = posX;
        this.posY = posY;
        this.p1xy = p1xy;
        this.p2xy = p2xy;
        this.p3xy = p3xy;
        this.name = name;
        this.battlefield = battlefield;
        this.enemyPower = enemyPower;
        this.enemyList = enemyList;
        this.bossList = bossList;
        this.itemShow = itemShow;
        this.showNum = showNum;
        this.energy = energy;
        this.itemCoin = itemCoin;
        this.coinNum = coinNum;
        this.dropID = dropID;
        this.firstDropID = firstDropID;
        this.battleData = battleData;
        this.heroTeam = heroTeam;
        this.superElement = superElement;
        this.element = element;
        this.elementBoard = elementBoard;
        this.bossAnimation = bossAnimation;
        this.bossSize = bossSize;
        this.bossPosX = bossPosX;
        this.bossPosY = bossPosY;
        this.plotBattle = plotBattle;
        this.enterMissionData = enterMissionData;
        this.winMissionData = winMissionData;
        this.attackMissionData = attackMissionData;
        this.victoryMissionData = victoryMissionData;
        this.failedMissionData = failedMissionData;
        this.firstEnterBattleData = firstEnterBattleData;
        this.enterBattleData = enterBattleData;
        this.firstKillWaveData = firstKillWaveData;
        this.killWaveData = killWaveData;
        this.startDrama = startDrama;
        this.endDrama = endDrama;
        this.storyDownload = storyDownload;
    }

    public static int ColumnCount => 51;

    public static int KeyOf(ConfLevelInfo row) => row.sn;

    public static ConfLevelInfo Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadIntArray());
}
