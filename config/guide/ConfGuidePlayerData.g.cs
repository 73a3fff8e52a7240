// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuidePlayerData, and through its static members the table itself.</summary>
public sealed class ConfGuidePlayerData : ConfTable<ConfGuidePlayerData, int>, IKeyedRow<ConfGuidePlayerData, int>
{
    public int sn;
    [RefersTo(typeof(ConfBuilding))] public int[] getBuildingConfId = [];
    public int[] getBuildingGrid = [];
    public int[] getBuildingInstanceId = [];
    public int[] getBuildingLevel = [];
    public int[] getBuildingResource = [];
    public int showQipao;
    public int passZombieArea;
    public int missionId;
    public int[] heroGroup = [];
    [RefersTo(typeof(ConfContractHero))] public int[] getHero = [];
    public int[] heroCodeId = [];
    public int[] getResType = [];
    public int[] getResNumber = [];
    public int[] getItemId = [];
    public int[] getItemNum = [];
    public int[] heroDeleteId = [];
    public int heroLevelUp;
    public int heroLevelUpNum;
    public int heroAdvance;
    public int heroAdvanceNum;

    public ConfGuidePlayerData()
    {
    }

    public ConfGuidePlayerData(
        int sn, int[] getBuildingConfId, int[] getBuildingGrid, int[] getBuildingInstanceId, int[] getBuildingLevel,
        int[] getBuildingResource, int showQipao, int passZombieArea, int missionId, int[] heroGroup, int[] getHero, int[] heroCodeId,
        int[] getResType, int[] getResNumber, int[] getItemId, int[] getItemNum, int[] heroDeleteId, int heroLevelUp, int heroLevelUpNum,
        int heroAdvance, int heroAdvanceNum)
    {
        this.sn = sn;
        this.getBuildingConfId = getBuildingConfId;
        this.getBuildingGrid = getBuildingGrid;
        this.getBuildingInstanceId = getBuildingInstanceId;
        this.getBuildingLevel = getBuildingLevel;
        this.getBuildingResource = getBuildingResource;
        this.showQipao = showQipao;
        this.passZombieArea = passZombieArea;
        this.missionId = missionId;
        this.heroGroup = heroGroup;
        this.getHero = getHero;
        this.heroCodeId = heroCodeId;
        this.getResType = getResType;
        this.getResNumber = getResNumber;
        this.getItemId = getItemId;
        this.getItemNum = getItemNum;
        this.heroDeleteId = heroDeleteId;
        this.heroLevelUp = heroLevelUp;
        this.heroLevelUpNum = heroLevelUpNum;
        this.heroAdvance = heroAdvance;
        this.heroAdvanceNum = heroAdvanceNum;
    }

    public static int ColumnCount => 21;

    public static int KeyOf(ConfGuidePlayerData row) => row.sn;

    public static ConfGuidePlayerData Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
