namespace Tessaroon.Client;

/// <summary>The looks of the buildings in the city, and the way to a grown city on a server.</summary>
public static class BuildingScenes
{
    /// <summary>The three kinds of scaffolding, with the builder at the City Hall.</summary>
    [Scene("city/sites")]
    private static void ShowSites(SceneContext scene)
    {
        Found(scene);
        MadeUpCity.Put(1002, eBuildingType.Watchtower).State = eBuildingState.Upgrade;
        MadeUpCity.Put(1007, eBuildingType.House, level: 0).State = eBuildingState.Construct;
        MadeUpCity.Work(HomeModel.Instance.StrongholdData!, secondsLeft: 5040);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    /// <summary>A farm is chosen to move, and all that could make room for it pulse.</summary>
    [Scene("city/moving")]
    private static void ShowMoving(SceneContext scene)
    {
        Found(scene);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
        NotificationManager.Instance.Notify(ApplicationCMD.START_RELOCATE, HomeModel.Instance.GetBuildingByGId(1004));
    }

    [DebugAction("Grow the city")]
    private static void AskToGrow() => Net.Send(new CSGmCmd { operateType = (int)GameMasterCommand.Grow }, false);

    private static void Found(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer { Food = 24_000, Iron = 9000 }.LogIn();
        MadeUpCity.Grown(busy: false);
    }
}
