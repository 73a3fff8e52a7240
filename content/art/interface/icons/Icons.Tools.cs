namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Hammer = new(pen =>
    {
        pen.Place(46, 55, () =>
        {
            pen.Body(Shapes.Rect(-9, -20, 18, 70, 8), Palette.Wood, depth: 5);
            pen.Body(Shapes.Soft(5, "M-28 -46H20L40 -34V-22L20 -8H-28Z"), SKColor.Parse("#8DA2BC"), depth: 8);
            pen.Body(Shapes.Rect(-40, -50, 20, 46, 7), SKColor.Parse("#B4C3D5"), depth: 6);
        }, scale: 0.9f, degrees: 38);
    });

    public static readonly Icon Clock = new(pen =>
    {
        pen.Body(Shapes.Oval(50, 50, 44), Palette.Blue, depth: 7);
        pen.Body(Shapes.Oval(50, 50, 31), Palette.Light(Palette.Cream, 0.5f), outline: 4, depth: 5);
        pen.Line("M50 50V29", 7);
        pen.Line("M50 50L64 58", 7, Palette.Red);
        pen.Dot(50, 50, 5);
    });

    public static readonly Icon Key = new(pen =>
    {
        var key = Shapes.Oval(0, -32, 26).And(Shapes.Rect(-8, -16, 16, 70, 6)).And(Shapes.Rect(0, 18, 26, 13, 4))
            .And(Shapes.Rect(0, 39, 22, 13, 4)).Without(Shapes.Oval(0, -33, 10));
        pen.Place(49, 50, () => pen.Body(key, Palette.Gold, depth: 5), scale: 0.94f, degrees: 45);
    });

    public static readonly Icon Map = new(pen =>
    {
        pen.Body(Shapes.Soft(4, "M5 22L35 10L65 22L95 10V78L65 90L35 78L5 90Z"), Palette.Parchment, () =>
        {
            pen.Fill("M35 0H65V100H35Z", Palette.Light(Palette.Parchment, 0.5f));
            pen.Fill("M0 60C20 50 30 70 52 66S80 80 100 60V100H0Z", Palette.Water);
        });
        pen.Line("M18 38C30 30 38 48 52 40", 5, Palette.Red);
        pen.Line("M64 32L80 46M80 32L64 46", 8, Palette.Red);
    });

    public static readonly Icon Flag = new(pen =>
    {
        pen.Body("M20 14C40 2 56 24 94 12L82 38L94 64C58 74 42 52 20 66Z", Palette.Red, depth: 8);
        pen.Body(Shapes.Star(50, 39, 17, 8, softness: 3), Palette.Cream, outline: 3, depth: 3);
        pen.Body(Shapes.Rect(13, 6, 12, 90, 6), Palette.Wood, depth: 4);
    });

    /// <summary>A team's sign. The red flag is what a raid costs.</summary>
    public static readonly Icon Pennant = new(pen =>
    {
        pen.Body("M20 10L90 34Q98 38 90 42L20 66Z", Palette.Green, depth: 8);
        pen.Line("M34 38H62", 7, Palette.Cream);
        pen.Body(Shapes.Rect(13, 6, 12, 90, 6), Palette.Wood, depth: 4);
    });

    public static readonly Icon Scroll = new(pen =>
    {
        pen.Body(Shapes.Rect(18, 14, 64, 72, 4), Palette.Light(Palette.Parchment, 0.3f), depth: 6);
        pen.Line("M32 38H68M32 50H68M32 62H52", 5, Palette.Wood);
        pen.Body(Shapes.Rect(7, 6, 86, 19, 9), Palette.Parchment, depth: 5);
        pen.Body(Shapes.Rect(7, 76, 86, 19, 9), Palette.Parchment, depth: 5);
        pen.Body(Shapes.Oval(68, 68, 12), Palette.Red, outline: 4, depth: 4);
    });

    public static readonly Icon Potion = new(pen =>
    {
        var liquid = SKColor.Parse("#F0569A");
        var flask = Shapes.Rect(38, 14, 24, 40, 5).And(Shapes.Oval(50, 62, 33));
        pen.Body(flask, Palette.Glass, () =>
        {
            pen.Fill("M0 56C20 48 34 62 54 56S80 50 100 56V100H0Z", liquid);
            pen.Dot(62, 72, 5, Palette.Light(liquid, 0.5f));
            pen.Dot(50, 82, 3.5f, Palette.Light(liquid, 0.5f));
        });
        pen.Shine(31, 58, 5, 11, 20);
        pen.Body(Shapes.Rect(33, 5, 34, 16, 6), Palette.Wood, depth: 4);
    });

    public static readonly Icon City = new(pen =>
    {
        var roof = SKColor.Parse("#E2603A");
        pen.Body(Shapes.Rect(16, 42, 68, 52, 5), Palette.Cream);
        pen.Body(Shapes.Rect(40, 62, 20, 32, 5), Palette.Wood, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(68, 10, 13, 30, 3), Palette.Stone, outline: 4, depth: 4);
        pen.Body(Shapes.Soft(7, "M50 6L97 50H3Z"), roof, depth: 6);
        pen.Body(Shapes.Oval(50, 34, 9), Palette.Gold, outline: 4, depth: 3);
    });

    public static readonly Icon Pencil = new(pen => pen.Place(50, 50, () =>
    {
        pen.Body(Shapes.Soft(3, "M-13 20H13L0 52Z"), Palette.Cream, () => pen.Fill("M-6 36H6V60H-6Z", Palette.Plum), depth: 4);
        pen.Body(Shapes.Rect(-13, -34, 26, 56, 3), Palette.Orange, () =>
            pen.Fill("M-4 -40H5V30H-4Z", Palette.Light(Palette.Orange, 0.4f)), depth: 4);
        pen.Body(Shapes.Rect(-13, -50, 26, 20, 6), SKColor.Parse("#FF7F8E"), depth: 4);
    }, degrees: 40));
}
