namespace Tessaroon.Art;

/// <summary>Things of everyday use.</summary>
public static partial class ArtifactArt
{
    private static readonly SKColor Iron = SKColor.Parse("#8795AD"), Porcelain = SKColor.Parse("#FFF6E6");

    /// <summary>An old boot with a daisy in it.</summary>
    public static readonly Drawing OldBoot = Artifact(1, pen =>
    {
        pen.Body(Shapes.Rope(7, "M88 66C84 46 90 36 96 30"), Palette.Green, outline: 4, depth: 2);
        pen.Body("M88 54C74 56 66 48 66 38C78 36 88 42 88 54Z", Palette.Green, outline: 4, depth: 4);
        for (var i = 0; i < 8; i++)
            pen.Place(98, 30, () => pen.Body(Shapes.Oval(0, -15, 7, 10), SKColors.White, outline: 4, depth: 3), degrees: i * 45);
        pen.Body(Shapes.Oval(98, 30, 9), Palette.Gold, outline: 4, depth: 4);
        pen.Body("M54 62H118L114 104C118 118 134 116 152 122C166 128 168 142 166 156H50C44 138 56 96 54 62Z", Palette.Wood, () =>
        {
            pen.Fill("M118 110C134 112 170 112 170 170H128C140 148 130 128 112 118Z", Palette.Light(Palette.Wood, 0.22f));
            pen.Seam("M112 118C132 126 138 142 132 160M60 130C74 128 84 136 84 158");
        }, depth: 10);
        pen.Body(Shapes.Rect(46, 54, 80, 20, 9), Palette.Light(Palette.Wood, 0.35f), depth: 6);
        pen.Body(Shapes.Rect(44, 150, 126, 19, 7), Palette.DarkWood, depth: 5);
        pen.Line("M92 88L116 84M90 104L114 100", 6, Palette.Cream);
        pen.Body(Shapes.Soft(3, "M62 84L80 82L82 102L64 104Z"), Palette.Red, () =>
            pen.Seam("M60 92H66M78 90H86M72 80V86M74 98V106", 2.5f), outline: 4, depth: 3);
    });

    public static readonly Drawing Umbrella = Artifact(1, pen => pen.Place(100, 104, () =>
    {
        pen.Body(Shapes.Rope(9, "M0 -66V52C0 76 32 76 32 52"), Palette.Wood, depth: 3);
        var dome = Shapes.Svg(
            "M-78 4C-78 -44 -40 -70 0 -70S78 -44 78 4C66 -8 54 -8 46 4C34 -8 24 -8 16 4C6 -8 -6 -8 -16 4C-24 -8 -34 -8 -46 4" +
            "C-54 -8 -66 -8 -78 4Z");
        pen.Body(dome, Palette.Blue, () =>
        {
            pen.Fill("M0 -72C-40 -60 -50 -20 -46 10H-16C-20 -20 -14 -50 0 -72ZM0 -72C40 -60 50 -20 46 10H100V-80Z", Palette.Cream);
            pen.Fill("M0 -72C60 -60 84 -20 78 10H46C50 -20 40 -56 0 -72Z", Palette.Blue);
            pen.Fill("M0 -72C16 -50 20 -20 16 10H46C50 -20 38 -56 0 -72Z", Palette.Cream);
            pen.Fill("M0 -72C-16 -50 -20 -20 -16 10H16C20 -20 16 -50 0 -72Z", Palette.Blue);
            pen.Seam("M0 -72C-40 -60 -50 -20 -46 10M0 -72C40 -60 50 -20 46 10M0 -72C16 -50 20 -20 16 10M0 -72C-16 -50 -20 -20 -16 10");
        }, depth: 9);
        pen.Body(Shapes.Soft(3, "M-40 -46L-20 -52L-16 -32L-36 -28Z"), Palette.Red, () =>
            pen.Seam("M-42 -38H-34M-22 -42H-14M-30 -54V-46M-27 -34V-26", 2.5f), outline: 4, depth: 3);
        pen.Body(Shapes.Oval(0, -74, 7), Palette.Gold, outline: 4, depth: 3);
    }, degrees: 14));

    public static readonly Drawing StormKettle = Artifact(3, pen =>
    {
        pen.Body("M58 42C40 42 34 22 52 18C54 2 82 2 86 14C102 6 116 22 106 34C102 44 92 44 86 42Z", Porcelain, depth: 7);
        pen.Body(Shapes.Soft(3, "M78 36L62 62H76L70 82L94 54H80L88 36Z"), Palette.Gold, outline: 4, depth: 3);
        pen.Body(Shapes.Rope(12, "M66 92C64 54 134 54 132 92"), Palette.DarkWood, depth: 4);
        pen.Body("M140 108C162 104 160 82 180 76L184 92C172 100 176 130 146 138Z", Palette.Shade(Palette.Water, 0.1f), depth: 6);
        pen.Body("M52 100H146C160 130 152 166 138 168H60C46 166 38 130 52 100Z", Palette.Water, () =>
        {
            pen.Fill("M0 138C40 128 60 150 100 138S160 130 200 142V200H0Z", Palette.Shade(Palette.Water, 0.2f));
            pen.Line("M62 118C58 126 56 134 58 144", 7, SKColors.White.WithAlpha(190));
        }, depth: 11);
        pen.Body("M56 102C60 82 138 82 142 102Z", Palette.Light(Palette.Water, 0.3f), depth: 5);
        pen.Body(Shapes.Oval(99, 80, 9), Palette.Gold, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(46, 96, 106, 12, 6), Palette.Gold, outline: 4, depth: 4);
        pen.Line("M82 132C86 126 94 126 98 132M112 132C116 126 124 126 128 132", 5);
        pen.Body(Shapes.Oval(105, 146, 9, 7), Palette.Shade(Palette.Red, 0.4f), outline: 4, depth: 0);
    });

    public static readonly Drawing Pillow = Artifact(3, pen =>
    {
        foreach (var (x, y, degrees) in new[] { (30f, 50f, -40f), (168f, 42f, 30f), (160f, 66f, 70f) })
        {
            pen.Place(x, y, () => pen.Body("M0 16C-10 6 -8 -10 2 -18C10 -8 10 6 0 16Z", SKColors.White, () =>
                pen.Seam("M0 20L1 -8", 2), outline: 4, depth: 3), degrees: degrees);
        }
        pen.Place(100, 112, () =>
        {
            var shape =
                "M-76 -44C-48 -34 -20 -52 0 -48C24 -44 50 -38 74 -50C62 -20 62 16 78 44C50 34 24 52 0 48C-24 46 -50 36 -78 48" +
                "C-64 18 -64 -16 -76 -44Z";
            pen.Body(shape, Palette.Violet, () =>
            {
                pen.Fill("M-90 -60H-30C-50 -20 -40 20 -66 60H-90Z", Palette.Light(Palette.Violet, 0.2f));
                pen.Seam(
                    "M-58 -34C-46 -28 -42 -24 -38 -18M56 -36C48 -30 44 -26 40 -18M-60 34C-48 28 -44 22 -40 16M60 30C48 26 44 20 40 14");
            }, depth: 12);
            pen.Body("M7 -26C-14 -28 -28 -12 -26 4C-24 20 -6 28 9 24C17 22 23 17 26 11C12 15 0 10 -2 -4C-3 -14 1 -21 7 -26Z",
                Palette.Gold, outline: 4, depth: 4);
            pen.Body(Shapes.Star(20, -9, 10, 4.5f, softness: 1), Palette.Gold, outline: 3, depth: 2);
            foreach (var (x, y) in new[] { (-76, -44), (75, -49), (78, 44), (-78, 48) })
                pen.Body(Shapes.Star(x, y, 14, 7, 6, 3), Palette.Gold, outline: 4, depth: 3);
        }, degrees: -8);
    });

    public static readonly Drawing AlarmBell = Artifact(4, pen =>
    {
        pen.Body(Shapes.Rope(11, "M44 54V30H156V54").And(Shapes.Rope(11, "M44 30V168M156 30V168")), Palette.Wood, depth: 4);
        pen.Body(Shapes.Rect(28, 22, 144, 18, 7), Palette.Light(Palette.Wood, 0.2f), depth: 5);
        pen.Twice(100, () => pen.Body(Shapes.Rect(40, 158, 32, 15, 6), Palette.DarkWood, depth: 4));
        pen.Place(100, 40, () =>
        {
            pen.Body(Shapes.Oval(0, 104, 13), Palette.DarkWood, depth: 4);
            pen.Body(Shapes.Rect(-9, -6, 18, 18, 5), Iron, depth: 4);
            pen.Body("M0 6C26 6 34 26 34 48C34 70 44 82 50 92H-50C-44 82 -34 70 -34 48C-34 26 -26 6 0 6Z", Palette.Gold, () =>
            {
                pen.Fill("M-60 58H60V72H-60Z", Palette.Orange);
                pen.Seam("M-60 58H60M-60 72H60");
                pen.Seam("M20 92L14 80L24 74L18 62", 4);
            }, depth: 11);
            pen.Body(Shapes.Rect(-54, 86, 108, 14, 7), Palette.Light(Palette.Gold, 0.3f), depth: 4);
            pen.Shine(-16, 30, 6, 14, 14);
        }, degrees: 9);
        pen.Line("M26 84C20 94 20 106 26 116M174 84C180 94 180 106 174 116", 6, SKColors.White);
    });
}
