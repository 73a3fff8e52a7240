namespace Tessaroon.Client;

/// <summary>What happens on the map of a made-up city: balloons, the ring, a celebration, a move, the watchtower.</summary>
public static class CityLifeScenes
{
    [Scene("city/balloons")]
    private static void ShowBalloons(SceneContext scene) => LookAt(ShowCity(scene, eBuildingType.Farm));

    [Scene("city/harvest")]
    private static void ShowHarvest(SceneContext scene)
    {
        var farm = LookAt(ShowCity(scene, eBuildingType.Farm));
        Repeat(0.4f, 3, () => HomeModel.Instance.FakeCollect(farm));
    }

    [Scene("city/ring")]
    private static void ShowRing(SceneContext scene) => Select(ShowCity(scene, eBuildingType.Farm));

    [Scene("city/ring-busy")]
    private static void ShowBusyRing(SceneContext scene)
    {
        var hall = ShowCity(scene, eBuildingType.Stronghold);
        MadeUpCity.Work(hall, secondsLeft: 5040);
        Select(hall);
    }

    [Scene("city/ring-tower")]
    private static void ShowTowerRing(SceneContext scene) => Select(ShowCity(scene, eBuildingType.Watchtower));

    [Scene("city/finished")]
    private static void ShowFinished(SceneContext scene)
    {
        var camp = LookAt(ShowCity(scene, eBuildingType.TrainingCamp));
        Repeat(0.6f, 4, () => NotificationManager.Instance.Notify(ApplicationCMD.BUILDING_UP_LV, camp.buildingId));
    }

    [Scene("city/relocate")]
    private static void ShowRelocation(SceneContext scene) =>
        NotificationManager.Instance.Notify(ApplicationCMD.START_RELOCATE, LookAt(ShowCity(scene, eBuildingType.Farm)));

    [Scene("city/watchtower")]
    private static void ShowWatchtower(SceneContext scene)
    {
        ShowCity(scene, eBuildingType.Watchtower);
        scene.ShowWindow(WindowType.Window_WatchTower);
    }

    /// <summary>Answers the highest building of that type. Every second stock is full.</summary>
    private static HomeBuildingData ShowCity(SceneContext scene, eBuildingType type)
    {
        scene.Boot();
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown(busy: false);
        foreach (var maker in HomeModel.Instance.GetBuildings().Where(each => each.IsResBuilding && each.gridId % 2 == 0))
            maker.SetResource(maker.MaxStoredResource);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
        return HomeModel.Instance.GetMaxLevelBuilding(type)!;
    }

    private static HomeBuildingData LookAt(HomeBuildingData building)
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_GRID, building.gridId, false);
        return building;
    }

    private static void Select(HomeBuildingData building) =>
        NotificationManager.Instance.Notify(ApplicationCMD.SHOW_BUILD_OPERATE, LookAt(building).buildingId);

    private static void Repeat(float first, float every, Action action) => RunTimer.Instance.CallLater(first, action, every);
}
