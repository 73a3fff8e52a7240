namespace Tessaroon.Client;

/// <summary>The titan hunt from the alliance's page and the map to its end, without a server.</summary>
internal static class TitanScenes
{
    private const int Plain = 104, Rare = 402, Strong = 510;

    [Scene("titans/tab")]
    private static void Tab(SceneContext scene) => OnPage(scene, () => MadeUpTitan.Titan(Rare));

    [Scene("titans/tab-beaten")]
    private static void TabBeaten(SceneContext scene) => OnPage(scene, () => MadeUpTitan.Titan(Strong, health: 0, status: 2));

    [Scene("titans/tab-none")]
    private static void TabNone(SceneContext scene) => OnPage(scene, () => null);

    [Scene("titans/tab-soon")]
    private static void TabSoon(SceneContext scene) => OnPage(scene, () => new() { status = 1, nextTime = MadeUpPlayer.Now + 5_000_000 });

    [Scene("titans/hunt")]
    private static void Hunt(SceneContext scene)
    {
        Join(scene, () => MadeUpTitan.Titan(Plain));
        scene.ShowWindow(WindowType.Window_AllianceTitanHunt, AllianceModel.Instance.MyAllianceData.AllianceTitanData.CurAllianceTitanInfo);
    }

    [Scene("titans/no-horn")]
    private static void NoHorn(SceneContext scene)
    {
        Hunt(scene);
        PlayerModel.Instance.SetBossEnergy(0);
        PlayerModel.Instance.SetLastBossEnergyTime(MadeUpPlayer.Now);
        var view = WindowManager.GetWindow(WindowType.Window_AllianceTitanHunt) as UIView;
        view!.ViewRoot!.Find<GameButton>("Frame/Foot/GameButton_Attack")!.ExecuteClickEvent();
    }

    [Scene("titans/map")]
    private static void Map(SceneContext scene) => OnMap(scene, () => MadeUpTitan.Titan(Plain));

    [Scene("titans/map-soon")]
    private static void MapSoon(SceneContext scene) => OnMap(scene, () => MadeUpTitan.Titan(Plain, health: 0, status: 2));

    private static void OnMap(SceneContext scene, Func<DLeagueBoss> hunt)
    {
        scene.Boot();
        CampaignScenes.Reach(706);
        Join(hunt());
        scene.ShowWindow(ScreenType.SELECT_GATE, new Screen_WorldMapScript.Param(WorldMapState.WorldMap, 0, false));
        NotificationManager.Instance.Notify(ApplicationCMD.WorldMapMoveToTitan);
    }

    [Scene("titans/damage")]
    private static void Damage(SceneContext scene) => Show(scene, WindowType.Window_AllianceTitanDamageList);

    [Scene("titans/attacks")]
    private static void Attacks(SceneContext scene) => Show(scene, WindowType.Window_AllianceTitanAtkNumList);

    [Scene("titans/rewards")]
    private static void Rewards(SceneContext scene) => Show(scene, WindowType.Window_TitanReward);

    [Scene("titans/attack-over")]
    private static void AttackOver(SceneContext scene) => ShowAttack(scene, healthLeft: 14_210);

    [Scene("titans/last-blow")]
    private static void LastBlow(SceneContext scene) => ShowAttack(scene, healthLeft: 0);

    private static void ShowAttack(SceneContext scene, int healthLeft)
    {
        Join(scene, () => MadeUpTitan.Titan(Plain));
        AllianceModel.Instance.MyAllianceData.SetAllianceTitanBattleResult(new()
        {
            bossId = Plain, bossHp = healthLeft, damge = 3_480, topName = "Thimble", finishTime = MadeUpPlayer.Now + 5_000_000,
        });
        scene.ShowWindow(WindowType.Window_AllianceTitanHuntResult);
    }

    [Scene("titans/hunt-over")]
    private static void HuntOver(SceneContext scene) => ShowResult(scene, MadeUpTitan.Result(Plain));

    [Scene("titans/got-away")]
    private static void GotAway(SceneContext scene) => ShowResult(scene, MadeUpTitan.Result(Rare, status: 3));

    private static void ShowResult(SceneContext scene, SCLeagueBossResultMsg result)
    {
        Join(scene, () => MadeUpTitan.Titan(Plain));
        AllianceModel.Instance.MyAllianceData.SetAllianceTitanResult(result);
        scene.ShowWindow(WindowType.Window_AllianceTitanHuntResults);
    }

    private static void OnPage(SceneContext scene, Func<DLeagueBoss?> hunt)
    {
        Join(scene, hunt);
        scene.ShowWindow(WindowType.Window_Alliance, new Window_AllianceScript.Param((int)Window_AllianceScript.MenuType.Titans));
    }

    private static void Show(SceneContext scene, int window)
    {
        Join(scene, () => MadeUpTitan.Titan(Plain));
        scene.ShowWindow(window);
    }

    private static void Join(SceneContext scene, Func<DLeagueBoss?> hunt)
    {
        scene.Boot();
        new MadeUpPlayer { Bag = { [ItemIds.DrowsyDart] = 4, [ItemIds.GoodNightDart] = 1 } }.LogIn(human => human.bossEnergy = 2);
        MadeUpCity.New();
        MadeUpCity.Put(1004, eBuildingType.HunterLodge);
        TeamScenes.TakeTeam();
        Join(hunt());
    }

    private static void Join(DLeagueBoss? hunt)
    {
        MadeUpAlliance.Lead();
        AllianceModel.Instance.MyAllianceData.SetAllianceTitanData(hunt);
        Net.SendWait = (_, _) => { };
    }
}
