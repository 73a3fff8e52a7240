namespace Tessaroon.Client;

/// <summary>Whole sets of pictures, a few for each tab. What is added to a set appears by itself.</summary>
public sealed class GalleryArt
{
    [Child("Window/Tabs")] private readonly Toggle[] tabs = null!;
    [Child("Window/List")] private readonly ScrollView list = null!;
    [Child("Window/List/Viewport/Content")] private readonly GridLayout grid = null!;
    [Child("Window/Name")] private readonly Text caption = null!;
    [Child("Frame")] private readonly SceneObject blankFrame = null!;

    private readonly SceneContext scene;

    private GalleryArt(SceneContext scene)
    {
        this.scene = scene;
        scene.Show("Gallery/Art").Bind(this);
        foreach (var tab in tabs) tab.Changed += open => Switch(tab.Get<GalleryShelf>()!, open);
        tabs[0].IsOn = true;
    }

    [Scene("gallery/art", Icon = "icons/Crown", Rank = 6)]
    public static void Show(SceneContext scene) => _ = new GalleryArt(scene);

    /// <summary>Grounds and frames only lie behind or around other pictures.</summary>
    private static bool StandsAlone(string name) =>
        !name.StartsWith("Frame", StringComparison.Ordinal) && !name.StartsWith("Ground", StringComparison.Ordinal);

    private void Switch(GalleryShelf shelf, bool open)
    {
        if (!open) return;
        foreach (var frame in grid.Transform.Children.ToArray()) frame.SceneObject.DestroyNow();
        grid.CellSize = shelf.Cell;
        foreach (var set in shelf.Sets)
        {
            var names = scene.Assets.Load<PictureSet>(AssetNames.PictureSets + set)?.Names ?? [];
            foreach (var name in names.Where(StandsAlone)) Hang($"{set}/{name}", shelf.Zoom);
        }
        list.StopMovement();
        list.VerticalPosition = 1;
    }

    private void Hang(string picture, float zoom)
    {
        var frame = blankFrame.Copy(grid.Transform);
        frame.Active = true;
        var image = frame.Find<Image>("Picture")!;
        image.Sprite = scene.Assets.Picture(picture);
        image.Transform.Scale = new(zoom);
        frame.Get<GameButton>()!.Clicked += () =>
        {
            caption.Value = picture;
            frame.Transform.Pop();
        };
    }
}
