namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Hammer = new(pen =>
    {
        pen.Place(46, 55, () =>
        {
            pen.Body(UiShape.Round(-9, -20, 18, 70, 8), UiColour.Wood, depth: 5);
            pen.Body(UiShape.Soft(5, "M-28 -46H20L40 -34V-22L20 -8H-28Z"), SKColor.Parse("#8DA2BC"), depth: 8);
            pen.Body(UiShape.Round(-40, -50, 20, 46, 7), SKColor.Parse("#B4C3D5"), depth: 6);
        }, scale: 0.9f, degrees: 38);
    });

    public static readonly Icon Clock = new(pen =>
    {
        pen.Body(UiShape.Oval(50, 50, 44), UiColour.Blue, depth: 7);
        pen.Body(UiShape.Oval(50, 50, 31), Ink.Light(UiColour.Cream, 0.5f), outline: 4, depth: 5);
        pen.Stroke("M50 50V29", 7);
        pen.Stroke("M50 50L64 58", 7, UiColour.Red);
        pen.Dot(50, 50, 5);
    });

    public static readonly Icon Key = new(pen =>
    {
        var key = UiShape.Oval(0, -32, 26).And(UiShape.Round(-8, -16, 16, 70, 6)).And(UiShape.Round(0, 18, 26, 13, 4))
            .And(UiShape.Round(0, 39, 22, 13, 4)).Without(UiShape.Oval(0, -33, 10));
        pen.Place(49, 50, () => pen.Body(key, UiColour.Gold, depth: 5), scale: 0.94f, degrees: 45);
    });

    public static readonly Icon Map = new(pen =>
    {
        pen.Body(UiShape.Soft(4, "M5 22L35 10L65 22L95 10V78L65 90L35 78L5 90Z"), UiColour.Parchment, () =>
        {
            pen.Patch("M35 0H65V100H35Z", Ink.Light(UiColour.Parchment, 0.5f));
            pen.Patch("M0 60C20 50 30 70 52 66S80 80 100 60V100H0Z", UiColour.Water);
        });
        pen.Stroke("M18 38C30 30 38 48 52 40", 5, UiColour.Red);
        pen.Stroke("M64 32L80 46M80 32L64 46", 8, UiColour.Red);
    });

    public static readonly Icon Flag = new(pen =>
    {
        pen.Body("M20 14C40 2 56 24 94 12L82 38L94 64C58 74 42 52 20 66Z", UiColour.Red, depth: 8);
        pen.Body(UiShape.Star(50, 39, 17, 8, softness: 3), UiColour.Cream, outline: 3, depth: 3);
        pen.Body(UiShape.Round(13, 6, 12, 90, 6), UiColour.Wood, depth: 4);
    });

    public static readonly Icon Scroll = new(pen =>
    {
        pen.Body(UiShape.Round(18, 14, 64, 72, 4), Ink.Light(UiColour.Parchment, 0.3f), depth: 6);
        pen.Stroke("M32 38H68M32 50H68M32 62H52", 5, UiColour.Wood);
        pen.Body(UiShape.Round(7, 6, 86, 19, 9), UiColour.Parchment, depth: 5);
        pen.Body(UiShape.Round(7, 76, 86, 19, 9), UiColour.Parchment, depth: 5);
        pen.Body(UiShape.Oval(68, 68, 12), UiColour.Red, outline: 4, depth: 4);
    });

    public static readonly Icon Potion = new(pen =>
    {
        var liquid = SKColor.Parse("#F0569A");
        var flask = UiShape.Round(38, 14, 24, 40, 5).And(UiShape.Oval(50, 62, 33));
        pen.Body(flask, SKColor.Parse("#DDF3EE"), () =>
        {
            pen.Patch("M0 56C20 48 34 62 54 56S80 50 100 56V100H0Z", liquid);
            pen.Dot(62, 72, 5, Ink.Light(liquid, 0.5f));
            pen.Dot(50, 82, 3.5f, Ink.Light(liquid, 0.5f));
        });
        pen.Shine(31, 58, 5, 11, 20);
        pen.Body(UiShape.Round(33, 5, 34, 16, 6), UiColour.Wood, depth: 4);
    });

    public static readonly Icon City = new(pen =>
    {
        var roof = SKColor.Parse("#E2603A");
        pen.Body(UiShape.Round(16, 42, 68, 52, 5), UiColour.Cream);
        pen.Body(UiShape.Round(40, 62, 20, 32, 5), UiColour.Wood, outline: 4, depth: 4);
        pen.Body(UiShape.Round(68, 10, 13, 30, 3), UiColour.Stone, outline: 4, depth: 4);
        pen.Body(UiShape.Soft(7, "M50 6L97 50H3Z"), roof, depth: 6);
        pen.Body(UiShape.Oval(50, 34, 9), UiColour.Gold, outline: 4, depth: 3);
    });

    public static readonly Icon Trash = new(pen =>
    {
        var steel = SKColor.Parse("#93A3B8");
        pen.Body(UiShape.Soft(6, "M18 30H82L75 95H25Z"), steel, depth: 9);
        pen.Seam("M40 46L42 80M60 46L58 80", 5);
        pen.Body(UiShape.Round(36, 5, 28, 20, 8), Ink.Shade(steel, 0.2f), outline: 4, depth: 4);
        pen.Body(UiShape.Round(8, 16, 84, 19, 8), Ink.Light(steel, 0.35f), depth: 5);
    });

    public static readonly Icon Pencil = new(pen => pen.Place(50, 50, () =>
    {
        pen.Body(UiShape.Soft(3, "M-13 20H13L0 52Z"), UiColour.Cream, () => pen.Patch("M-6 36H6V60H-6Z", Ink.Plum), depth: 4);
        pen.Body(UiShape.Round(-13, -34, 26, 56, 3), UiColour.Orange, () => pen.Patch("M-4 -40H5V30H-4Z", Ink.Light(UiColour.Orange, 0.4f)), depth: 4);
        pen.Body(UiShape.Round(-13, -50, 26, 20, 6), SKColor.Parse("#FF7F8E"), depth: 4);
    }, degrees: 40));
}
