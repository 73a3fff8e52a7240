namespace Tessaroon.Client;

/// <summary>The city with a made-up player.</summary>
public static class CityScenes
{
    private const int GrownLevel = 12;

    /// <summary>Fills the models of a booted game: every area won, every plot built on.</summary>
    public static void MakeUpGrownCity() => MakeUp(GrownLevel, HomeGridLockModel.maxArea);

    [Scene("city/new")]
    private static void ShowNew(SceneContext scene) => Show(scene, hallLevel: 1, areasWon: 1);

    [Scene("city/held")]
    private static void ShowHeld(SceneContext scene)
    {
        Show(scene, hallLevel: 5, areasWon: 1);
        LookAt(new(1.4f, -4.5f));
    }

    [Scene("city/grown")]
    private static void ShowGrown(SceneContext scene) => Show(scene, GrownLevel, HomeGridLockModel.maxArea);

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

    private static void Show(SceneContext scene, int hallLevel, int areasWon)
    {
        scene.Boot();
        MakeUp(hallLevel, areasWon);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    private static void MakeUp(int hallLevel, int areasWon)
    {
        HomeGridLockModel.Instance.SetUnlockArea(hallLevel);
        for (var area = 0; area <= areasWon; area++) HomeGridMonsterModel.Instance.SetAreaZombie(area, false);
    }

    private static void LookAt(Vector2 place)
    {
        var camera = GlobalConstants.ScreenMoveCtl!;
        camera.Point = -Lattice.ToMap(place) * camera.CurrentScale;
        camera.UpdatePosition(false, false);
    }
}
