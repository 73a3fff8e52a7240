namespace Tessaroon.Client;

/// <summary>The city with a made-up player.</summary>
public static class CityScenes
{
    [Scene("city/new")]
    private static void ShowNew(SceneContext scene)
    {
        scene.Boot();
        HomeGridLockModel.Instance.SetUnlockArea(1);
        HomeGridMonsterModel.Instance.SetAreaZombie(0, false);
        HomeGridMonsterModel.Instance.SetAreaZombie(1, false);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }
}
