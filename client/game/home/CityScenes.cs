namespace Tessaroon.Client;

/// <summary>The city with a made-up player.</summary>
public static class CityScenes
{
    /// <summary>Fills the models of a booted game: every area won, every plot built on.</summary>
    public static void MakeUpGrownCity()
    {
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown();
        foreach (var plot in ConfBuildingDefaultSpace.array.Where(plot => !HomeModel.Instance.HasBuilding(plot.sn)))
            MadeUpCity.Put(plot.sn, eBuildingType.Farm, level: 7);
    }

    [Scene("city/new")]
    private static void ShowNew(SceneContext scene) => Show(scene, MakeUpNewCity);

    [Scene("city/held")]
    private static void ShowHeld(SceneContext scene)
    {
        Show(scene, () =>
        {
            MakeUpNewCity();
            MadeUpCity.Put(HomeModel.Instance.GetMaxLevelBuilding(eBuildingType.Stronghold)!.gridId, eBuildingType.Stronghold, level: 4);
        });
        LookAt(new(1.4f, -4.5f));
    }

    [Scene("city/grown")]
    private static void ShowGrown(SceneContext scene) => Show(scene, MakeUpGrownCity);

    /// <summary>From farther away than a player can go: all the land that the camera reaches.</summary>
    [Scene("city/whole")]
    private static void ShowWhole(SceneContext scene)
    {
        ShowGrown(scene);
        var camera = GlobalConstants.ScreenMoveCtl!;
        var scale = Display.Width / camera.TargetTf.Width;
        camera.moveParam.SetRange(new(scale, camera.moveParam.scaleRange.Y), camera.moveParam.xRange, camera.moveParam.yRange);
        camera.SetScale(scale);
        LookAt(Lattice.FromMap(default));
    }

    private static void MakeUpNewCity()
    {
        new MadeUpPlayer { Level = 1, Gems = 100, Food = 600, Iron = 600, People = 20, Energy = 40 }.LogIn();
        MadeUpCity.New();
    }

    private static void Show(SceneContext scene, Action makeUp)
    {
        scene.Boot();
        makeUp();
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    private static void LookAt(Vector2 place)
    {
        var camera = GlobalConstants.ScreenMoveCtl!;
        camera.Point = -Lattice.ToMap(place) * camera.CurrentScale;
        camera.UpdatePosition(false, false);
    }
}
