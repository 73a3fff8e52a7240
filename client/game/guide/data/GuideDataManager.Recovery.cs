/*
 * Sets the player's state from the ConfGuidePlayerData row of a step. RecoverGuideData is the full
 * way, for entering at a step: it places the buildings, clears the heroes and then applies the
 * row. ApplyStep is the short way between steps and keeps the heroes that are there. Both end in
 * ApplyBelongings, whose order matters because later changes override earlier ones.
 */
namespace Tessaroon.Client;

// What the player has at a step, from ConfGuidePlayerData.
public sealed partial class GuideDataManager
{
    private const int Team = 1, AreasWithSleepwalkers = 2, SkillLevelAfterAscent = 2;

    private static HeroModel Heroes => HeroModel.Instance;

    /// <summary>Brings city, goods and heroes to where they are at that step, when the tutorial goes on there.</summary>
    public void RecoverData(int id)
    {
        if (!GuideManager.Instance.IsForceGuide || PlayerModel.Instance.finishOfflineGuide) return;
        if (ConfGuideClient.Get(id) is null) Log.Error($"guide config is null id={id}");
        else RecoverGuideData(id);
    }

    public static void RecoverGuideData(int nowId)
    {
        // Without a row the method stops before it changes anything, so the present heroes stay
        // too.
        if (ConfGuidePlayerData.Get(nowId) is not { } row) return;
        // The building lists run in parallel and are read by index. One that is shorter than
        // getBuildingConfId throws, unlike the zipped lists below, which just end early.
        foreach (var (i, confId) in row.getBuildingConfId.Index())
        {
            var record = AddCommonBuildingData(row.getBuildingInstanceId[i], confId, row.getBuildingGrid[i], (int)eBuildingState.Idle);
            var building = Home.SetBuilding(record, row.getBuildingLevel[i]);
            // A negative amount leaves the building's resource as it is, while 0 empties it.
            if (row.getBuildingResource[i] >= 0) building.SetResource(row.getBuildingResource[i]);
            FitOut(record);
            NotificationManager.Instance.Notify(ApplicationCMD.SET_BUILDING, building);
        }

        if (ConfGuideClient.Get(nowId) is { type: (int)eGuideType.OpenChangeName }) RestoreName();
        SetZombie(row);
        if (row.showQipao == 0) SetBuildingRes(PlotIds.FirstFarm, 0);
        // ApplyBelongings adds a hero only if his id is absent. Clearing first makes him start
        // again from the values of CreateDHero.
        ClearLocalHeroData();
        ApplyBelongings(row);
    }

    /// <summary>The fights that were won by the running step. The server sends all of them at once.</summary>
    public static void RecoverMapLevelGuideData()
    {
        foreach (var row in ConfGuidePlayerData.array.Where(row => row.sn <= GuideManager.Instance.Id && row.missionId > 0))
        {
            // While the results have not arrived, the call returns null and asks the server for
            // them, and the row is skipped.
            if (GuideOfflineManager.Instance.GetSCBattleResult(row.missionId) is { } result) SCBattleHandler.SetBattleResultData(result);
        }
    }

    /// <summary>Token heroes stay: no tutorial gives them.</summary>
    public static void ClearLocalHeroData()
    {
        foreach (var hero in Heroes.All.Where(hero => !hero.DContractHero.isNFT)) Heroes.Remove(hero.ID);
    }

    public static void AddHero(long instanceId, int sn) => Heroes.AddLocalityData(CreateDHero(instanceId, sn));

    public static void SetZombie(ConfGuidePlayerData row)
    {
        // Areas below passZombieArea lose their zombies and the rest of the first two get them.
        // With 1, area 0 is cleared and area 1 is filled; with 3, areas 0 to 2 are cleared and the
        // second loop does not run.
        for (var area = 0; area < row.passZombieArea; area++) GuideManager.SetZombieState(area, false);
        for (var area = AreasWithSleepwalkers - 1; area >= row.passZombieArea; area--) GuideManager.SetZombieState(area, true);
    }

    /// <summary>For a step that follows another. It leaves out the buildings, which the step's functions change.</summary>
    internal static void ApplyStep(int step)
    {
        if (ConfGuidePlayerData.Get(step) is not { } row) return;
        SetZombie(row);
        if (row.showQipao == 0) SetBuildingRes(PlotIds.FirstFarm, 0);
        ApplyBelongings(row);
    }

    internal static void RestoreName()
    {
        // If the player has chosen nothing, this yields the server's name and picture, and the
        // next call saves those on the device as well.
        GetSaveNameAndAvatar(out var name, out var avatar);
        SetNameAndAvatar(name, avatar);
    }

    private static void ApplyBelongings(ConfGuidePlayerData row)
    {
        if (!Heroes.IsInit) Heroes.Load([], []);
        foreach (var (id, hero) in row.heroCodeId.Zip(row.getHero))
        {
            if (Heroes.Find(id) is null) AddHero(id, hero);
        }

        // The first number is the member and the second his place, so a group of fewer than two
        // numbers changes nothing.
        if (row.heroGroup is [var member, var place, ..]) EditTeamNewModel.Instance.GetTeamData(Team).heroDict[place] = member;
        // Levels come before the ascent, which puts the hero back to level 1. A hero named for
        // both in one row therefore ends at level 1.
        if (row.heroLevelUpNum > 0) Change(row.heroLevelUp, hero => hero.level = row.heroLevelUpNum);
        if (row.heroAdvanceNum > 0) Advance(row);
        foreach (var gone in row.heroDeleteId) Heroes.Remove(gone);
        SetItems(row);
        SCAccountHandler.OnSCHumanUpdate(GetSCHumanUpdate(row.sn));
    }

    private static void Advance(ConfGuidePlayerData row)
    {
        Change(row.heroAdvance, hero =>
        {
            hero.rank = row.heroAdvanceNum;
            hero.skillLevel = SkillLevelAfterAscent;
            hero.level = 1;
            hero.exp = 0;
        });
        // The progress sent is the task's own target number, so the ascent mission reads as
        // reached.
        SCMissionHandler.OnSCMissionUpdate(GetSCMissionUpdate(GuideId.Guide_MissionSn));
    }

    private static void Change(long id, Action<DContractHero> change)
    {
        if (Heroes.Find(id) is not { } hero) return;
        change(hero.DContractHero);
        // The hero takes in his changed record again, so that what he holds besides it can follow.
        hero.InitData(hero.DContractHero);
    }

    /// <summary>Gives the bag exactly the counts that the row names.</summary>
    private static void SetItems(ConfGuidePlayerData row)
    {
        var bag = ItemModel.Instance;
        if (!bag.IsInit) bag.Load([], []);
        var isChanged = false;
        // Items that the row does not name stay untouched. With 3 in the bag and 5 in the row, the
        // entry is removed and added again with 5; a count of 0 just removes it. An equal count is
        // skipped, which spares listeners a needless notice.
        foreach (var (sn, count) in row.getItemId.Zip(row.getItemNum).Where(item => bag.GetItemNumber(item.First) != item.Second))
        {
            isChanged = true;
            bag.Remove(sn);
            if (count > 0) bag.Add(sn, ItemData.From(new() { sn = sn, count = count }));
        }

        if (isChanged) NotificationManager.Instance.Notify(ApplicationCMD.SCItemChange);
    }
}
