/*
 * Stands in for the server during the tutorial by building its replies locally. Much of the work
 * is passed on to GuideDataManager, so a change there shows here as well. OnNext leads through
 * RecoverData to the account handler, which receives a locally built update as if it had arrived
 * as a message.
 */
namespace Tessaroon.Client;

public sealed partial class GuideOfflineManager
{
    /// <summary>
    /// Fixed at true and readonly, so IsOfflineGuide cannot change while the game runs.
    /// </summary>
    private readonly bool isOfflineGuide = true;

    public bool IsOfflineGuide => isOfflineGuide;

    /// <summary>
    /// Fills in only the building; the other fields keep their defaults.
    /// </summary>
    public static SCTrainAddHero GetSCTrainAddHero(int buildingId) => new() { buildingId = buildingId };

    /// <summary>
    /// Reports success at once, since no server is asked.
    /// </summary>
    public static SCTrainDrawHero GetSCTrainDrawHero(int buildingId) => new() { success = true, buildingId = buildingId };

    public static SCMissionUpdate GetSCMissionUpdate(int missionSn) => GuideDataManager.GetSCMissionUpdate(missionSn);

    /// <summary>
    /// Passes a fresh, empty object as the last argument, so callers here cannot supply that part.
    /// </summary>
    public static SCBuildingTrain GetSCBuildingTrain(int buildingId, int gridId, int confID, int status) =>
        GuideDataManager.GetSCBuildingTrain(buildingId, gridId, confID, status, new());

    public static SCBuildingCraft GetSCBuildingCraft(int buildingId, int gridId, int confID, int status) =>
        GuideDataManager.GetSCBuildingCraft(buildingId, gridId, confID, status, new());

    /// <summary>Without stats, unlike that of <see cref="GuideDataManager"/>.</summary>
    public static DContractHero CreateDHero(long heroInstanceId, int confId) =>
        new() { confId = confId, id = heroInstanceId, isNew = true, level = 1, rank = 1, skillLevel = 1 };

    /// <summary>Does nothing. <see cref="GuideDataManager"/> has an operation of the same name, which does it.</summary>
    public static void RecoverMapLevelGuideData() { }

    /// <summary>
    /// Works on the step that the guide is at when this is called, so the id must already be the
    /// wanted one.
    /// </summary>
    public static void OnNext() => RecoverData(ConfGuideClient.Get(GuideManager.Instance.Id));

    public static void RecoverData(ConfGuideClient? row)
    {
        // A step without a row is passed over silently, with no update sent.
        if (row is not null) SCAccountHandler.OnSCHumanUpdate(GetSCHumanUpdate(row.sn));
    }

    public static void GetSaveNameAndAvatar(out string name, out string avatarSn) =>
        GuideDataManager.GetSaveNameAndAvatar(out name, out avatarSn);

    public static void SetNameAndAvatar(string name, string avatarSn) => GuideDataManager.SetNameAndAvatar(name, avatarSn);

    /// <summary>
    /// Arguments are evaluated first, so the building is created and stored in HomeModel before the
    /// listeners are told and can read it there.
    /// </summary>
    public static void AddBuildingData(int buildingId, int confid, int gridID, int state) => NotificationManager.Instance.Notify(
        ApplicationCMD.SET_BUILDING,
        HomeModel.Instance.SetBuilding(GuideDataManager.AddCommonBuildingData(buildingId, confid, gridID, state)));

    /// <summary>
    /// The result may be null, so callers must check it.
    /// </summary>
    public static ConfBuilding? OnBuidlingUpgrade(int buildingId, eBuildingState state) =>
        GuideDataManager.OnBuidlingUpgrade(buildingId, state);

    public void OnGuideComplete() => GuideDataManager.SendComplete();
}
