namespace Tessaroon.Client;

/// <summary>All pieces of the theme on one page.</summary>
public static class ThemeScene
{
    [Scene("developer/theme")]
    public static void Show(SceneContext scene) => scene.Show("Developer/Theme");
}
