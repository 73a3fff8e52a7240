namespace Tessaroon.Game.Tests;

/// <summary>A sheet of small arrangements, each with the colours that some of its points must have on the screen.</summary>
internal static class Swatches
{
    private const string Ground = "#202040", Red = "#F00", Green = "#0F0";

    public static readonly Swatch[] All =
    [
        new("tint", cell => Put(cell, "#FF8000", "#80FFFF"), (0, 0, "#808000")),
        new("group alpha", cell => Put(cell.Add(new CanvasGroup { Alpha = 0.5f }).SceneObject, Red), (0, 0, "#901020")),
        new("grey", cell => Put(cell, Green, "#F00").Material = Material.Grey, (0, 0, "#2D2D2D")),
        new("grey and tint", cell => Put(cell, Green, "#F00").Material = Material.GreyTinted, (0, 0, "#960000")),
        new("flash", cell => Put(cell, Red).Material = Material.Flash(0.5f), (0, 0, "#FF8080")),
        new("fill", cell => Disc(cell).Material = Material.Fill(Colour.Parse(Green)), (0, 0, Green), (45, 45, Ground)),
        new("brightness", cell => Put(cell, "#406080").Material = Material.Bright(1.5f), (0, 0, "#6090C0")),
        new("additive", cell => Put(cell, "#402000").Material = Material.Additive, (0, 0, "#604040")),
        new("shadow", cell => Put(cell, Red).SceneObject.Add(new Shadow { Offset = new(20, 0) }), (40, 0, Red), (60, 0, "#101020")),
        new("tree order", cell => Put(Put(cell, Red).SceneObject, Green), (0, 0, Green)),
        new("sorting order", cell => Put(Raised(Put(cell, Red)), Green).Order = 1, (0, 0, Red)),
        new("upright", cell => Put(cell, Picture(8, (_, y) => y < 4 ? Red : Green)), (0, 30, Red), (0, -30, Green)),
        new("padding", cell => Put(cell, Picture(2, (_, _) => Green)), (-47, 47, Green), (47, -47, Green)),
        new("fine stripes", cell => Put(cell, Picture(600, (x, _) => x % 2 == 0 ? "#FFF" : "#000")), (0, 0, "#808080"), (7, 0, "#808080")),
        new("rectangular mask", cell => Put(cell.Add(new RectMask { Padding = new(50, 0, 0, 0) }).SceneObject, Red),
            (-10, 0, Ground), (10, 0, Red)),
        new("shaped mask", cell => Put(Masking(cell), Green), (0, 45, Green), (42, 42, Ground)),
        new("nested masks", cell => Put(Masking(Masking(cell), 50), Green),
            (25, 0, Green), (-20, 0, Ground), (44, 40, Ground), (6, 40, Ground)),
        new("line", cell => cell.Add(new Line { Points = [new(-50, -50), new(50, 50)], Thickness = 12 }),
            (20, 20, "#FFF"), (20, 0, Ground)),
        new("more quads than one call takes", cell => Put(cell, Picture(1, (_, _) => Green)).Mode = ImageMode.Tiled,
            (0, -47, Green), (0, 47, Green)),
        new("a new texture in every frame", cell => Put(cell, Red).SceneObject.Add<Repainter>(), (0, 0, Green)),
    ];

    /// <summary>In canvas space.</summary>
    public static Vector2 CentreOf(int index) => new(-400 + index % 5 * 200, 800 - index / 5 * 200);

    [Scene("test/swatches")]
    private static void Show(SceneContext scene)
    {
        scene.Root.Add(new Image { Colour = Colour.Parse(Ground) });
        foreach (var (index, swatch) in All.Index())
        {
            var cell = new SceneObject(swatch.Name, scene.Root.Transform);
            cell.Transform.LocalPosition = CentreOf(index);
            swatch.Build(cell);
        }
    }

    private static Image Put(SceneObject parent, string colour, string tint = "#FFF") => Put(parent, Picture(4, (_, _) => colour), tint);

    private static Image Put(SceneObject parent, Sprite sprite, string tint = "#FFF") =>
        new SceneObject("Image", parent.Transform).Add(new Image { Sprite = sprite, Colour = Colour.Parse(tint) });

    private static Image Disc(SceneObject parent) =>
        Put(parent, Picture(100, (x, y) => float.Hypot(x - 49.5f, y - 49.5f) < 50 ? Red : "#0000"));

    private static SceneObject Raised(Image image) => image.SceneObject.Add(new Canvas { OverrideOrder = true, Order = 2 }).SceneObject;

    private static SceneObject Masking(SceneObject parent, float shift = 0)
    {
        var disc = Disc(parent);
        disc.Transform.LocalPosition = new(shift, 0);
        return disc.SceneObject.Add(new Mask { ShowGraphic = false }).SceneObject;
    }

    private static Sprite Picture(int side, Func<int, int, string> colourAt) => Sprite.FromPixels("Swatch", side, side,
        [.. Enumerable.Range(0, side * side)
            .SelectMany(i => Convert.FromHexString(Colour.Parse(colourAt(i % side, i / side)).ToString()[1..]))]);

    /// <summary>So large a picture has a texture of its own. All that is drawn beside it must keep its own picture.</summary>
    private sealed class Repainter : Component
    {
        /// <summary>
        /// A texture that is given back stays in memory until a frame is shown, and before a picture is saved none is. A whole second of
        /// them would take 3 GB.
        /// </summary>
        private const int FirstFrame = 55;

        private const int Side = 1100;

        private static readonly byte[] Pixels = [.. Enumerable.Repeat<byte[]>([0, 255, 0, 255], Side * Side).SelectMany(pixel => pixel)];

        protected override void OnFrame()
        {
            if (Time.FrameCount < FirstFrame) return;
            var image = Get<Image>()!;
            image.Sprite?.Dispose();
            image.Sprite = Sprite.FromPixels("Fresh", Side, Side, Pixels);
        }
    }

    internal sealed record Swatch(string Name, Action<SceneObject> Build, params (float X, float Y, string Colour)[] Points);
}
