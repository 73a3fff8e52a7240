namespace Tessaroon.Client;

/// <summary>The three displays of figures, and the still picture that stands in for one.</summary>
public static class FigureDisplayScenes
{
    [Scene("heroes/figures")]
    private static void ShowFigures(SceneContext scene)
    {
        var heroes = HeroScenes.LogIn(scene);
        var page = scene.Show("Window_Hero/FigureSheet");
        page.Find("Window/Hero")!.Get<HeroDisplayHandle>()!.SetData(heroes[0], isFreeze: false);
        page.Find("Window/Guest")!.Get<ZombieDisplayHandle>()!.SetData(ConfZombie.array[0]);
        var listener = page.Find("Window/Listener")!.Get<HeroDisplayHandlePool>()!;
        listener.SetData(heroes[1].ConfContract, isMutation: false, listener.SetGray);
        var still = page.Find("Window/Still")!.Get<HeroDisplayHandle>()!;
        still.SetData(heroes[0], isFreeze: false);
        still.Dispose();
    }
}
