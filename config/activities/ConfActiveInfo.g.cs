// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ActiveInfo, and through its static members the table itself.</summary>
public sealed class ConfActiveInfo : ConfTable<ConfActiveInfo, int>, IKeyedRow<ConfActiveInfo, int>
{
    public int sn;
    public int activeMainType;
    public int activeType;
    public int needLevel;
    public int teamId;
    public int specialAttackId;
    public int difficult;
    public int stage;
    public int score;
    public int stageSE;
    public int openDay;
    public int nextSn;
    public int unlock;
    public int levelScore;
    public int levelTime;
    public string name = "";
    public string basicIcon = "";
    public string[] extraIcon = [];
    public int posX;
    public int posY;
    public int enemyPower;
    public int energy;
    public int[] showType = [];
    public int[] showID = [];
    public int[] showNumber = [];
    public int dropID;
    public int battlefield;
    public int counterElement;
    public int battleSkill;
    public int battleSkill2;
    public int battleSkill3;
    public int battleSkill4;
    public int manaMax;
    public int manaCast;
    public int[] choseBuff = [];
    public int[] enemyList = [];
    public int[] bossList = [];
    public int battleData;
    public int enterQuestData;
    public int winQuestData;
    public int attackQuestData;
    public int victoryQuestData;
    public int failedQuestData;
    public int firstEnterBattleData;
    public int enterBattleData;
    public int firstKillWaveData;
    public int killWaveData;

    public ConfActiveInfo()
    {
    }

    public ConfActiveInfo(
        int sn, int activeMainType, int activeType, int needLevel, int teamId, int specialAttackId, int difficult, int stage, int score,
        int stageSE, int openDay, int nextSn, int unlock, int levelScore, int levelTime, string name, string basicIcon, string[] extraIcon,
        int posX, int posY, int enemyPower, int energy, int[] showType, int[] showID, int[] showNumber, int dropID, int battlefield,
        int counterElement, int battleSkill, int battleSkill2, int battleSkill3, int battleSkill4, int manaMax, int manaCast,
        int[] choseBuff, int[] enemyList, int[] bossList, int battleData, int enterQuestData, int winQuestData, int attackQuestData,
        int victoryQuestData, int failedQuestData, int firstEnterBattleData, int enterBattleData, int firstKillWaveData, int killWaveData)
    {
        this.sn = sn;
        this.activeMainType = activeMainType;
        this.activeType = activeType;
        this.needLevel = needLevel;
        this.teamId = teamId;
        this.specialAttackId = specialAttackId;
        this.difficult = difficult;
        this.stage = stage;
        this.score = score;
        this.stageSE = stageSE;
        this.openDay = openDay;
        this.nextSn = nextSn;
        this.unlock = unlock;
        this.levelScore = levelScore;
        this.levelTime = levelTime;
        this.name = name;
        this.basicIcon = basicIcon;
        this.extraIcon = extraIcon;
        this.posX = posX;
        this.posY = posY;
        this.enemyPower = enemyPower;
        this.energy = energy;
        this.showType = showType;
        this.showID = showID;
        this.showNumber = showNumber;
        this.dropID = dropID;
        this.battlefield = battlefield;
        this.counterElement = counterElement;
        this.battleSkill = battleSkill;
        this.battleSkill2 = battleSkill2;
        this.battleSkill3 = battleSkill3;
        this.battleSkill4 = battleSkill4;
        this.manaMax = manaMax;
        this.manaCast = manaCast;
        this.choseBuff = choseBuff;
        this.enemyList = enemyList;
        this.bossList = bossList;
        this.battleData = battleData;
        this.enterQuestData = enterQuestData;
        this.winQuestData = winQuestData;
        this.attackQuestData = attackQuestData;
        this.victoryQuestData = victoryQuestData;
        this.failedQuestData = failedQuestData;
        this.firstEnterBattleData = firstEnterBattleData;
        this.enterBattleData = enterBattleData;
        this.firstKillWaveData = firstKillWaveData;
        this.killWaveData = killWaveData;
    }

    public static int ColumnCount => 47;

    public static int KeyOf(ConfActiveInfo row) => row.sn;

    public static ConfActiveInfo Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(),
        rs.ReadStringArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
