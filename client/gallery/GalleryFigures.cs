/*
 * Gives each tab a cast of figures that is active while the tab is on. Tabs and casts are paired
 * by their order, and Zip leaves out any without a partner.
 */
namespace Tessaroon.Client;

/// <summary>Everybody who moves, one cast for each tab.</summary>
public sealed class GalleryFigures
{
    [Child("Window/Tabs")] private readonly Toggle[] tabs = null!;
    [Child("Window/Casts")] private readonly SceneObject[] casts = null!;

    private GalleryFigures(SceneContext scene)
    {
        scene.Show("Gallery/Figures").Bind(this);
        foreach (var (tab, cast) in tabs.Zip(casts)) tab.Changed += open => cast.Active = open;
    }

    [Scene("gallery/figures", Icon = "icons/Friends", Rank = 3)]
    public static void Show(SceneContext scene) => _ = new GalleryFigures(scene);
}
