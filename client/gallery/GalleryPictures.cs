namespace Tessaroon.Client;

/// <summary>All the ways to show a picture. Most of the page moves by the clips of its template.</summary>
public sealed class GalleryPictures
{
    private const string Panels = "Window/List/Viewport/Content/";

    [Child(Panels + "Looks/Flash/Square/It")] private readonly Image flash = null!;
    [Child(Panels + "Looks/Fill/Square/It")] private readonly Image fill = null!;
    [Child(Panels + "Looks/Bright/Square/It")] private readonly Image bright = null!;
    [Child(Panels + "Order/Queue")] private readonly GameButton[] queue = null!;

    private GalleryPictures(SceneContext scene)
    {
        scene.Show("Gallery/Pictures").Bind(this);
        var red = ViewTheme.Of(scene.Assets).Colours["Red"];
        Tweens.Value(scene, 0, 1, 1.4f, phase =>
        {
            flash.Material = Material.Flash(phase);
            fill.Material = Material.Fill(red, phase);
            bright.Material = Material.Bright(1.4f - phase);
        }).Eased(Ease.InOutSine).Repeat(yoyo: true);
        foreach (var member in queue) member.Clicked += member.Transform.MoveLast;
    }

    [Scene("gallery/pictures", Icon = "artifacticon/LuckyCat", Rank = 8)]
    public static void Show(SceneContext scene) => _ = new GalleryPictures(scene);
}
