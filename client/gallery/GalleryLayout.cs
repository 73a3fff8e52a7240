/*
 * Lets a slider set the width of the content and two buttons set how many things it shows, so that
 * the layouts can be seen to follow. All changes of the number go through ShowThings.
 */
namespace Tessaroon.Client;

/// <summary>Rows, grids, columns and anchors that follow a width and a number of things.</summary>
public sealed class GalleryLayout
{
    [Child("Window/Width")] private readonly Slider width = null!;
    [Child("Window/Fewer")] private readonly GameButton fewer = null!;
    [Child("Window/More")] private readonly GameButton more = null!;
    [Child("Window/List/Viewport/Content")] private readonly Transform content = null!;
    [Child("Window/List/Viewport/Content/Grid")] private readonly SceneObject[] things = null!;

    /// <summary>
    /// Stays between 1 and the number of things, because ShowThings closes the button that would
    /// lead past either end.
    /// </summary>
    private int count;

    private GalleryLayout(SceneContext scene)
    {
        scene.Show("Gallery/Layout").Bind(this);
        width.Changed += value => content.Width = value;
        fewer.Clicked += () => ShowThings(count - 1);
        more.Clicked += () => ShowThings(count + 1);
        ShowThings(10);
    }

    [Scene("gallery/layout", Icon = "icons/Box", Rank = 10)]
    public static void Show(SceneContext scene) => _ = new GalleryLayout(scene);

    private void ShowThings(int wanted)
    {
        count = wanted;
        things.ShowFirst(count);
        // Pops the last thing shown, which needs a count of at least 1.
        things[count - 1].Transform.Pop();
        fewer.Interactable = count > 1;
        more.Interactable = count < things.Length;
    }
}
