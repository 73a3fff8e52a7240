namespace Tessaroon.Client;

/// <summary>The hero windows, for a made-up player who has the whole cast.</summary>
public static class HeroScenes
{
    public static HeroData[] LogIn(SceneContext scene, int heroes = 20)
    {
        if (LayerManager.UIRootObject is null) scene.Boot();
        new MadeUpPlayer().LogIn();
        return MadeUpHeroes.Load(heroes);
    }
}
