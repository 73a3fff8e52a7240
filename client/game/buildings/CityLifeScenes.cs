namespace Tessaroon.Client;

/// <summary>What happens on the map of a made-up city: balloons, the ring, a celebration, a move, the watchtower.</summary>
public static class CityLifeScenes
{
    private const int HallPlot = 1001, TowerPlot = 1002, FarmPlot = 1004, CampPlot = 1010;

    [Scene("city/balloons")]
    private static void ShowBalloons(SceneContext scene) => LookAt(Open(scene, FarmPlot));

    [Scene("city/harvest")]
    private static void ShowHarvest(SceneContext scene)
    {
        var farm = LookAt(Open(scene, FarmPlot));
        Repeat(0.4f, 3, () => HomeModel.Instance.FakeCollect(farm));
    }

    [Scene("city/ring")]
    private static void ShowRing(SceneContext scene) => Select(Open(scene, FarmPlot));

    [Scene("city/ring-busy")]
    private static void ShowBusyRing(SceneContext scene)
    {
        var hall = Open(scene, HallPlot);
        MadeUpCity.Work(hall, secondsLeft: 5040);
        Select(hall);
    }

    [Scene("city/ring-tower")]
    private static void ShowTowerRing(SceneContext scene) => Select(Open(scene, TowerPlot));

    [Scene("city/finished")]
    private static void ShowFinished(SceneContext scene)
    {
        var camp = LookAt(Open(scene, CampPlot));
        Repeat(0.6f, 4, () => NotificationManager.Instance.Notify(ApplicationCMD.BUILDING_UP_LV, camp.buildingId));
    }

    /// <summary>With somebody in charge, as a workshop looks for most of the time.</summary>
    [Scene("city/camp")]
    private static void ShowCampAtWork(SceneContext scene) => PutToWork(LookAt(Open(scene, CampPlot)));

    [Scene("city/camp-done")]
    private static void ShowCampWithHeroes(SceneContext scene)
    {
        var camp = LookAt(Open(scene, CampPlot));
        PutToWork(camp);
        BuildingTipModel.Instance.SetFunctionBalloon(camp.buildingId, true);
    }

    [Scene("city/relocate")]
    private static void ShowRelocation(SceneContext scene) =>
        NotificationManager.Instance.Notify(ApplicationCMD.START_RELOCATE, LookAt(Open(scene, FarmPlot)));

    [Scene("city/watchtower")]
    private static void ShowWatchtower(SceneContext scene)
    {
        Open(scene, TowerPlot);
        scene.ShowWindow(WindowType.Window_WatchTower);
    }

    /// <summary>Answers the building on that plot. Every second stock is full.</summary>
    private static HomeBuildingData Open(SceneContext scene, int plot)
    {
        scene.Boot();
        new MadeUpPlayer().LogIn();
        MadeUpHeroes.Load();
        MadeUpCity.Grown(busy: false);
        foreach (var maker in HomeModel.Instance.GetBuildings().Where(each => each.IsResBuilding && each.gridId % 2 == 0))
            maker.SetResource(maker.MaxStoredResource);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
        return HomeModel.Instance.GetBuildingByGId(plot)!;
    }

    private static HomeBuildingData LookAt(HomeBuildingData building)
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_GRID, building.gridId, false);
        return building;
    }

    private static void PutToWork(HomeBuildingData workshop)
    {
        workshop.heroId = HeroModel.Instance.All.First().ID;
        BuildingTipModel.Instance.SetFunctionTime(workshop.buildingId, 60, 260, 300, "", null);
    }

    private static void Select(HomeBuildingData building) =>
        NotificationManager.Instance.Notify(ApplicationCMD.SHOW_BUILD_OPERATE, LookAt(building).buildingId);

    private static void Repeat(float first, float every, Action action) => RunTimer.Instance.CallLater(first, action, every);
}
