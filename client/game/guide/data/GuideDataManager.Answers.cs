/*
 * Builds the records and messages that stand in for the server's answers, out of config rows and
 * the caller's ids. Nothing here touches a model: the class's other methods pass the results on to
 * models and handlers. A missing config row yields a fallback value, not an error, so an unknown
 * id does not show in the result.
 */
namespace Tessaroon.Client;

// The answers that the server would give.
public sealed partial class GuideDataManager
{
    private const int FirstFormula = 1, UsualProgress = 2;

    /// <summary>
    /// The record's id is the plot, not the building. The state has to fit into a byte, and typeId
    /// stays unset until Describe fills it in.
    /// </summary>
    public static DCommonBuilding AddCommonBuildingData(int buildingId, int confid, int gridID, int state) =>
        new() { id = gridID, buildingId = buildingId, confId = confid, status = (byte)state };

    public static SCBuildingTrain GetSCBuildingTrain(int buildingId, int gridId, int confID, int status, DCommonBuilding commonBuilding) =>
        new() { building = Describe(commonBuilding, buildingId, gridId, confID, status), unlockIds = [FirstFormula] };

    public static SCBuildingCraft GetSCBuildingCraft(int buildingId, int gridId, int confID, int status, DCommonBuilding commonBuilding) =>
        new() { building = Describe(commonBuilding, buildingId, gridId, confID, status), unlockIds = [FirstFormula] };

    /// <summary>
    /// The time left is in milliseconds, so a formula that costs 30 seconds gives 30000. An unknown
    /// formula gives 0.
    /// </summary>
    public static SCBuildingTimer GetSCBuildingTimer(int buildingId, int trainId) => new()
    {
        id = buildingId,
        type = BatchTime.BatchTimer,
        buildId = trainId,
        leftTime = (ConfTrainningFormula.Get(trainId)?.produceCostTime ?? 0) * 1000L,
    };

    public static SCTrainAddHero GetSCTrainAddHero(int buildingId, int heroId) =>
        new() { buildingId = buildingId, bonusInfo = [Trained(heroId)] };

    public static SCTrainDrawHero GetSCTrainDrawHero(int buildingId, int heroId) =>
        new() { success = true, buildingId = buildingId, bonusInfo = [Trained(heroId)] };

    public static SCMissionUpdate GetSCMissionUpdate(int missionSn) => new()
    {
        mod = [new() { missionSn = missionSn, progress = ConfTask.Get(missionSn)?.targetNum ?? UsualProgress }],
    };

    /// <summary>The amounts that the player has at that step.</summary>
    public static SCHumanUpdate GetSCHumanUpdate(int guideId)
    {
        var human = new DHuman();
        var row = ConfGuidePlayerData.Get(guideId) ?? new();
        // Types and amounts pair up by position, and a surplus in the longer list is dropped. If a
        // type occurs twice, its last amount stays.
        foreach (var (type, amount) in row.getResType.Zip(row.getResNumber))
        {
            switch (type)
            {
                case 1: human.diamond = amount; break;
                case 2: human.food = amount; break;
                case 3: human.iron = amount; break;
                case 4: human.recruit = amount; break;
                case 5: human.exp = amount; break;
            }
        }

        return new() { human = human };
    }

    public static DContractHero CreateDHero(long heroId, int confId)
    {
        var row = ConfContractHero.Get(confId) ?? new();
        // Growth is kept in whole hundredths with the rest cut off: 1.5 becomes 150, and 0.129
        // becomes 12.
        return new()
        {
            id = heroId, confId = confId, isNew = true, level = 1, rank = 1, skillLevel = 1, borderId = 1, backgroudId = 3,
            atkInit = row.atkMin, defInit = row.defenceMin, hpInit = row.hpMin,
            atkUp = Hundredths(row.atkUpLvMin), defUp = Hundredths(row.defUpLvMin), hpUp = Hundredths(row.hpUpLvMin),
            mana = row.manaPool.FirstOrDefault(),
        };
    }

    /// <summary>The product is taken in single precision, as in the server's own records.</summary>
    private static int Hundredths(float growth) => (int)(growth * 100);

    /// <summary>
    /// The sn alone decides the kind of reward: one found in ConfContractHero is a hero, and one
    /// not found there goes out as an experience item.
    /// </summary>
    private static DBonus Trained(int sn) =>
        new() { type = (int)(ConfContractHero.Get(sn) is null ? RootType.ExpItem : RootType.HERO), amountType = sn, amount = 1 };

    private static DCommonBuilding Describe(DCommonBuilding building, int buildingId, int gridId, int confID, int status)
    {
        building.id = gridId;
        building.buildingId = buildingId;
        building.confId = confID;
        building.status = status;
        building.typeId = ConfBuilding.Get(confID)?.buildingClass ?? 0;
        return building;
    }
}
