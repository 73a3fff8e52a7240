namespace Tessaroon.Art;

public static partial class Icons
{
    private static readonly SKColor Steel = SKColor.Parse("#C9D6E4");

    private static SKPath HeartShape =>
        Shapes.Svg("M50 92C24 74 6 56 6 34C6 18 18 9 30 9C40 9 47 15 50 23C53 15 60 9 70 9C82 9 94 18 94 34C94 56 76 74 50 92Z");

    public static readonly Icon Sword = new(pen => Blade(pen, 45));

    public static readonly Icon Battle = new(pen =>
    {
        Blade(pen, -45);
        Blade(pen, 45);
    });

    public static readonly Icon Rocket = new(pen =>
    {
        pen.Body(Shapes.Star(26, 76, 24, 14, 9, 3), Palette.Gold, depth: 4);
        pen.Body(Shapes.Rect(37, 36, 26, 44, 5).Turn(40), Palette.Blue, () => pen.Line("M34 42L66 69M45 29L77 56", 7, Palette.Cream));
        pen.Body(Shapes.Soft(4, "M30 38L50 2L70 38Z").Turn(40), Palette.Red, depth: 6);
    });

    public static readonly Icon Shield = new(pen =>
    {
        const string outside = "M50 6C62 14 76 17 90 17C91 56 80 80 50 95C20 80 9 56 10 17C24 17 38 14 50 6Z";
        pen.Body(outside, Palette.Gold);
        pen.Body("M50 20C59 25 68 28 78 29C77 56 69 72 50 82C31 72 23 56 22 29C32 28 41 25 50 20Z", Palette.Blue, () =>
            pen.Fill("M50 0H100V100H50Z", Palette.Shade(Palette.Blue, 0.25f)), outline: 4, depth: 5);
    });

    public static readonly Icon Heart = new(pen =>
    {
        pen.Body(HeartShape, Palette.Red, depth: 10);
        pen.Shine(27, 30, 9, 6);
    });

    /// <summary>The energy of a titan hunt.</summary>
    public static readonly Icon Horn = new(pen =>
    {
        pen.Body("M97 28C98 72 56 100 9 84C2 81 4 70 11 71C42 74 58 52 58 24Z", Palette.Gold, () =>
            pen.Line("M56 58L78 74M34 66L42 92", 10, Palette.Orange), depth: 9);
        pen.Body(Shapes.Oval(77, 24, 22, 13), Palette.Light(Palette.Gold, 0.5f), () =>
            pen.Fill(Shapes.Oval(79, 27, 15, 8), Palette.Shade(Palette.Orange, 0.5f)), depth: 3);
    });

    public static readonly Icon HotIron = new(pen =>
    {
        pen.Glow(50, 70, 48, Palette.Gold, 230);
        pen.Body(Shapes.Soft(4, "M12 66H88V86H12Z"), Palette.Orange, () =>
            pen.Fill("M30 60H72V76H30Z", Palette.Light(Palette.Gold, 0.4f)), depth: 5);
        pen.Place(54, 40, () =>
        {
            pen.Body(Shapes.Rect(6, -8, 46, 16, 7), Palette.Wood, depth: 4);
            pen.Body(Shapes.Soft(4, "M-26 -24H10V24H-26Z"), Steel, () =>
                pen.Fill("M-8 -30H20V30H-8Z", Palette.Shade(Steel, 0.2f)), depth: 4);
        }, degrees: -34);
        pen.Twinkle(14, 44, 11, Palette.Gold);
        pen.Twinkle(26, 20, 8, Palette.Gold);
        pen.Twinkle(82, 52, 9, Palette.Gold);
    });

    private static void Blade(Pen pen, float degrees)
    {
        pen.Place(50, 50, () =>
        {
            pen.Body(Shapes.Soft(3, "M0 -60L12 -45V16H-12V-45Z"), Steel, () =>
                pen.Fill("M0 -70H20V30H0Z", Palette.Shade(Steel, 0.22f)), depth: 3);
            pen.Body(Shapes.Rect(-6, 22, 12, 28, 3), Palette.DarkWood, depth: 3);
            pen.Body(Shapes.Rect(-25, 12, 50, 14, 7), Palette.Gold, depth: 4);
            pen.Body(Shapes.Oval(0, 53, 9), Palette.Gold, depth: 3);
        }, degrees: degrees);
    }
}
