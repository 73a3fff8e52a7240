namespace Tessaroon.Art;

/// <summary>Things for journeys.</summary>
public static partial class ArtifactArt
{
    public static readonly Drawing Compass = Artifact(2, pen =>
    {
        pen.Body(Shapes.Oval(100, 36, 17).Without(Shapes.Oval(100, 34, 7)), Palette.Brass, depth: 4);
        pen.Body(Shapes.Oval(100, 108, 64), Palette.Brass, depth: 10);
        pen.Body(Shapes.Oval(100, 108, 48), Porcelain, () =>
        {
            for (var i = 0; i < 8; i++)
                pen.Place(100, 108, () => pen.Line(i % 2 == 0 ? "M0 -42V-34" : "M0 -42V-38", 5, Palette.Wood), degrees: i * 45);
            pen.Fill("M60 60L140 60L60 150Z", SKColors.White.WithAlpha(120));
        }, outline: 5, depth: 6);
        pen.Place(100, 108, () =>
        {
            pen.Body(Shapes.Soft(2, "M0 -38L13 0H-13Z"), Palette.Red, outline: 4, depth: 3);
            pen.Body(Shapes.Soft(2, "M0 38L13 0H-13Z"), Palette.Dusk, outline: 4, depth: 3);
            pen.Body(Shapes.Oval(0, 0, 7), Palette.Gold, outline: 4, depth: 3);
        }, degrees: 32);
    });

    public static readonly Drawing Spyglass = Artifact(2, pen => pen.Place(98, 104, () =>
    {
        pen.Body(Shapes.Rect(-78, -15, 52, 30, 7), Palette.DarkWood, depth: 6);
        pen.Body(Shapes.Rect(-34, -21, 56, 42, 8), Palette.Red, () => pen.Line("M-12 -30V30M2 -30V30", 5, Palette.Gold), depth: 8);
        pen.Body(Shapes.Rect(14, -28, 58, 56, 9), Palette.Wood, depth: 10);
        foreach (var (x, half) in new[] { (-84, 19), (-37, 25), (12, 31), (62, 34) })
            pen.Body(Shapes.Rect(x, -half, 16, half * 2, 6), Palette.Brass, depth: 6);
        pen.Body(Shapes.Oval(77, 0, 13, 33), Palette.Brass, depth: 3);
        pen.Body(Shapes.Oval(78, 0, 8, 25), Palette.Light(Palette.Water, 0.45f), outline: 4, depth: 3);
        pen.Twinkle(80, -12, 14);
    }, degrees: -32));

    public static readonly Drawing TideHorn = Artifact(4, pen =>
    {
        var shell = SKColor.Parse("#FFC08A");
        var rim = SKColor.Parse("#EE7F8E");
        foreach (var (x, y, r) in new[] { (36, 66, 11), (54, 42, 7), (26, 42, 6) })
            pen.Body(Shapes.Oval(x, y, r), Palette.Light(Palette.Water, 0.4f), outline: 4, depth: 3);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(-2.3f + i * 0.56f);
            var way = 26 + i * 2.6f;
            pen.Body(Shapes.Oval(112 + cos * way, 92 + sin * way, 11 + i * 3.1f), i % 2 == 0 ? shell : Porcelain, depth: 4 + i * 0.6f);
        }
        pen.Place(62, 106, () =>
        {
            pen.Body(Shapes.Oval(0, 0, 44, 34), Palette.Gold, depth: 6);
            pen.Body(Shapes.Oval(0, 0, 32, 23), Palette.Shade(rim, 0.35f), () =>
                pen.Fill(Shapes.Oval(6, 8, 28, 18), rim), outline: 4, depth: 0);
        }, degrees: -62);
    });

    /// <summary>A lantern with a piece of the moon in it.</summary>
    public static readonly Drawing MoonLantern = Artifact(5, pen =>
    {
        pen.Body(Shapes.Rope(8, "M76 42C76 10 124 10 124 42"), Palette.Brass, depth: 3);
        pen.Body(Shapes.Rect(64, 58, 72, 92, 14), SKColor.Parse("#3B3F78"), () =>
        {
            pen.Glow(100, 104, 52, SKColor.Parse("#FFF3B0"), 255);
            pen.Body("M108 74C82 70 66 88 68 108C70 128 92 140 112 132C122 128 130 120 132 112C114 118 98 108 96 92C96 84 102 78 108 74Z",
                SKColor.Parse("#FFE98A"), outline: 4, depth: 6);
            pen.Twinkle(116, 88, 11);
            pen.Fill("M64 58H82L64 120Z", SKColors.White.WithAlpha(120));
        }, depth: 5);
        pen.Twice(100, () => pen.Body(Shapes.Rect(28, 54, 12, 98, 5), Palette.Brass, outline: 5, depth: 4));
        pen.Body(Shapes.Soft(5, "M100 28L146 62H54Z"), Palette.Violet, () =>
            pen.Fill("M100 20L80 70H40Z", Palette.Light(Palette.Violet)), depth: 6);
        pen.Body(Shapes.Rect(50, 54, 100, 14, 6), Palette.Gold, depth: 4);
        pen.Body(Shapes.Soft(5, "M60 146H140L150 168H50Z"), Palette.Violet, depth: 6);
        pen.Body(Shapes.Rect(52, 140, 96, 13, 6), Palette.Gold, depth: 4);
        pen.Body(Shapes.Oval(100, 32, 9), Palette.Gold, outline: 4, depth: 4);
    });

    public static readonly Drawing Weathercock = Artifact(5, pen =>
    {
        pen.Body(Shapes.Rect(94, 118, 12, 52, 4), Iron, depth: 3);
        pen.Body(Shapes.Rect(70, 160, 60, 14, 6), Palette.DarkWood, depth: 4);
        pen.Body(Shapes.Rope(8, "M34 142H166"), Iron, depth: 3);
        pen.Body(Shapes.Soft(3, "M188 142L160 124V160Z"), Palette.Red, depth: 4);
        pen.Body(Shapes.Soft(3, "M14 128H38V156H14L22 142Z"), Palette.Red, depth: 4);
        pen.Body(Shapes.Oval(100, 142, 11), Palette.Gold, depth: 4);
        pen.Body("M76 94C40 110 20 84 28 58C40 74 56 76 76 74Z", Palette.Orange, depth: 6);
        pen.Body("M80 82C46 82 34 50 48 26C56 48 70 58 86 64Z", Palette.Red, depth: 6);
        pen.Body("M88 76C64 64 62 34 78 18C80 40 92 52 102 62Z", Palette.Orange, depth: 6);
        pen.Body("M134 16C126 6 138 -2 142 8C148 -2 160 4 154 14C164 14 162 26 154 28L132 32Z", Palette.Red, depth: 4);
        pen.Body("M164 36L186 44L164 54Z", Palette.Orange, depth: 3);
        pen.Body("M156 54C166 58 164 74 156 74C150 72 150 62 150 54Z", Palette.Red, outline: 4, depth: 3);
        pen.Body("M118 52C122 24 140 16 154 24C168 32 168 50 158 62C152 100 134 124 104 124C78 124 66 102 72 78C84 90 108 84 118 52Z",
            Palette.Gold, depth: 11);
        pen.Body("M88 92C100 100 118 96 126 82C130 104 112 116 98 112C90 110 86 102 88 92Z", Palette.Orange, () =>
            pen.Seam("M104 112C106 106 108 102 112 98"), outline: 4, depth: 4);
        pen.Body(Shapes.Oval(146, 40, 7), SKColors.White, outline: 4, depth: 0);
        pen.Dot(148, 41, 3.4f);
    });
}
