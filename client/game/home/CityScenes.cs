/*
 * Builds named scenes of the city from invented data, so that its states can be seen without a
 * real player. All but the progress scene go through Show, which boots the game, fills the models
 * and only then opens the home screen. What a scene adds afterwards, such as camera moves, birds
 * or monsters, relies on that screen being there.
 */
namespace Tessaroon.Client;

/// <summary>The city with a made-up player.</summary>
public static class CityScenes
{
    /// <summary>Fills the models of a booted game: every area won, every plot built on.</summary>
    public static void MakeUpGrownCity()
    {
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown();
        // Only plots without a building get a farm, so those that Grown has filled keep theirs.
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
            // The new city comes first, because the next line looks up its Stronghold to put one
            // of level 4 on the same plot. Both happen before the screen opens.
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
        // The scale at which the whole width of the target fits the display: 1000 over a width of
        // 4000 gives 0.25.
        var scale = Display.Width / camera.TargetTf.Width;
        // The lower limit moves to this scale before it is set, so that the scale lies within the
        // range. The upper limit and both position ranges stay.
        camera.moveParam.SetRange(new(scale, camera.moveParam.scaleRange.Y), camera.moveParam.xRange, camera.moveParam.yRange);
        camera.SetScale(scale);
        // Comes after the scaling, because LookAt multiplies by the current scale.
        LookAt(Lattice.FromMap(default));
    }

    [Scene("city/sky")]
    private static void ShowSky(SceneContext scene)
    {
        var city = Show(scene, MakeUpGrownCity);
        CityTools.FillTheSky();
        // InFlight is filled only once something flies, so FillTheSky has to run before these two
        // moves.
        city.Birds.InFlight!.Transform.LocalPosition += new Vector2(1350, 0);
        city.Dragon.InFlight!.Transform.LocalPosition -= new Vector2(2250, 0);
    }

    [Scene("city/south")]
    private static void ShowSouth(SceneContext scene)
    {
        ShowGrown(scene);
        LookAt(new(2.4f, -4));
    }

    [Scene("city/camera")]
    private static void ShowCameraPanel(SceneContext scene)
    {
        ShowNew(scene);
        CityTools.TuneCamera();
    }

    [Scene("city/paths")]
    private static void ShowPaths(SceneContext scene)
    {
        ShowNew(scene);
        CityTools.ExportPaths();
    }

    [Scene("city/markers")]
    private static void ShowMarkers(SceneContext scene)
    {
        ShowNew(scene);
        CityTools.ExportPoints();
    }

    [Scene("city/gas")]
    private static void ShowGas(SceneContext scene)
    {
        var city = Show(scene, MakeUpNewCity);
        // The gas station is placed under its marker before the city is told to show the gas.
        EngineUtil.CreateObject(ResourcePath.GetUITemplatePath("Home/GasStation"), Stage.Find("Pos2004")!.Transform);
        city.ShowHomeGas(true);
        LookAt(new(-1.5f, -3));
    }

    [Scene("city/monsters")]
    private static void ShowMonsters(SceneContext scene)
    {
        ShowNew(scene);
        var container = Stage.Find("RoleContainer")!.Transform;
        foreach (var path in ConfPersonPath.array.Take(5))
        {
            var monster = new HomeMonster(container, path);
            // Moves each monster 4 ahead at once, so that the scene doesn't open with all of them
            // at the start of their paths.
            monster.OnUpdate(4);
            RunTimer.Instance.AddUpdate(() => monster.OnUpdate(Time.Delta), monster);
        }
    }

    [Scene("city/roles")]
    private static void ShowRoles(SceneContext scene)
    {
        var city = Show(scene, MakeUpNewCity);
        // The role has to exist before its status can be set; both calls and the sign use the
        // number 1.
        city.CreateHomeRole(new[] { 1 });
        city.SetHomeRoleStatus(new[] { 1, (int)RoleStatus.Walk, 0, 0 });
        new HomeRoleSign(Stage.Find("RoleContainer")!.Transform, groupId: 1, [-120, 500], levelId: 101).OnOpen();
        LookAt(new(0.8f, -0.4f));
    }

    [Scene("city/progress")]
    private static void ShowProgress(SceneContext scene)
    {
        // Needs neither player nor city, only the booted game.
        scene.Boot();
        for (var index = 0; index < 3; index++)
        {
            var point = scene.Show("Home/MainCityPoint");
            // The three points stand at -360, -60 and 240, alike in level and differing only in
            // the index passed to onUpdate.
            point.Transform.LocalPosition = new(index * 300 - 360, 0);
            point.Get<MainCityPoint>()!.onUpdate(index, curLevel: 1, maxLevel: 2);
        }
    }

    private static void MakeUpNewCity()
    {
        new MadeUpPlayer { Level = 1, Gems = 100, Food = 600, Iron = 600, People = 20, Energy = 40 }.LogIn();
        MadeUpCity.New();
    }

    private static ScreenHome Show(SceneContext scene, Action makeUp)
    {
        scene.Boot();
        // Fills the models before the window opens, so that the screen finds the made-up city when
        // it is built.
        makeUp();
        return (ScreenHome)scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    /// <param name="place">Steps to the east and to the north of the City Hall.</param>
    internal static void LookAt(Vector2 place)
    {
        var camera = GlobalConstants.ScreenMoveCtl!;
        // The map moves against the view, hence the minus. A place at (200, 100) on the map with a
        // scale of 0.5 gives the point (-100, -50).
        camera.Point = -Lattice.ToMap(place) * camera.CurrentScale;
        camera.UpdatePosition(false, false);
    }
}
