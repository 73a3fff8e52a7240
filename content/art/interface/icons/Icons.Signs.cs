namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Lock = new(pen => Padlock(pen, "M30 50V32C30 5 70 5 70 32V50"));

    public static readonly Icon Unlock = new(pen => Padlock(pen, "M30 50V29C30 5 68 3 70 27V30"));

    public static readonly Icon Info = new(pen =>
    {
        pen.Body(Shapes.Oval(50, 50, 43), Palette.Blue, depth: 9);
        pen.Dot(50, 28, 8, SKColors.White);
        pen.Line("M50 48V73", 14, SKColors.White);
    });

    public static readonly Icon Warning = new(pen =>
    {
        pen.Body(Shapes.Soft(14, "M50 2L99 92H1Z"), Palette.Gold, depth: 8);
        pen.Line("M50 38V58", 12);
        pen.Dot(50, 75, 7);
    });

    public static readonly Icon Plus = new(pen =>
        pen.Body(Shapes.Soft(7, "M36 8H64V36H92V64H64V92H36V64H8V36H36Z"), Palette.Green));

    public static readonly Icon Minus = new(pen => pen.Body(Shapes.Rect(8, 36, 84, 28, 8), Palette.Red));

    public static readonly Icon Check = new(pen =>
        pen.Body(Shapes.Soft(6, "M6 54L24 36L41 53L77 12L95 29L42 90Z"), Palette.Green));

    public static readonly Icon Cross = new(pen =>
        pen.Body(Shapes.Soft(7, "M36 6H64V36H94V64H64V94H36V64H6V36H36Z").Turn(45), Palette.Red));

    public static readonly Icon Arrow = new(pen =>
        pen.Body(Shapes.Soft(6, "M6 34H48V8L95 50L48 92V66H6Z"), Palette.Orange));

    public static readonly Icon Back = new(pen =>
        pen.Body(Shapes.Soft(6, "M94 34H52V8L5 50L52 92V66H94Z"), Palette.Cream));

    public static readonly Icon Rise = new(pen =>
        pen.Body(Shapes.Soft(6, "M34 94V52H8L50 5L92 52H66V94Z"), Palette.Green));

    public static readonly Icon SpeedUp = new(pen =>
    {
        pen.Body(Shapes.Soft(6, "M6 12L50 50L6 88Z"), Palette.Orange);
        pen.Body(Shapes.Soft(6, "M42 12L95 50L42 88Z"), Palette.Gold, depth: 8);
    });

    public static readonly Icon Play = new(pen =>
    {
        pen.Body(Shapes.Oval(50, 50, 44), Palette.Green, depth: 9);
        pen.Body(Shapes.Soft(6, "M36 24L78 50L36 76Z"), SKColors.White, outline: 4, depth: 4);
    });

    public static readonly Icon Pin = new(pen =>
    {
        pen.Body("M50 95C34 74 16 58 16 38C16 18 31 6 50 6S84 18 84 38C84 58 66 74 50 95Z", Palette.Red, depth: 9);
        pen.Body(Shapes.Oval(50, 38, 15), SKColors.White, outline: 4, depth: 5);
    });

    public static readonly Icon Target = new(pen =>
    {
        pen.Body(Shapes.Oval(46, 54, 40), Palette.Wood, depth: 8);
        pen.Body(Shapes.Oval(46, 54, 28), Palette.Cream, outline: 4, depth: 5);
        pen.Body(Shapes.Oval(46, 54, 13), Palette.Orange, outline: 4, depth: 4);
        pen.Body(Shapes.Rope(7, "M48 52L78 22"), Palette.Cream, outline: 4, depth: 2);
        pen.Body(Shapes.Soft(4, "M72 28V12L84 4V16H96L88 28Z"), Palette.Blue, outline: 4, depth: 3);
    });

    public static readonly Icon Eye = new(pen =>
    {
        pen.Body("M4 50C20 24 34 16 50 16S80 24 96 50C80 76 66 84 50 84S20 76 4 50Z", SKColors.White, depth: 8);
        pen.Body(Shapes.Oval(50, 50, 22), Palette.Blue, outline: 4, depth: 6);
        pen.Dot(50, 50, 11);
        pen.Dot(44, 43, 5, SKColors.White);
    });

    public static readonly Icon Smile = new(pen =>
    {
        pen.Body(Shapes.Oval(50, 50, 44), Palette.Gold, depth: 9);
        pen.Dot(34, 42, 7);
        pen.Dot(66, 42, 7);
        pen.Body("M26 58H74C72 76 62 82 50 82S28 76 26 58Z", SKColor.Parse("#8E2F3C"), () =>
            pen.Fill("M20 50H80V66H20Z", SKColors.White), outline: 4, depth: 0);
    });

    /// <summary>A glove that points up.</summary>
    public static readonly Icon Hand = new(pen =>
    {
        pen.Body(Shapes.Soft(6, "M30 78H76V98H30Z"), Palette.Red, depth: 5);
        var fingers = Shapes.Rope(21, "M36 14V54M55 44V56M71 50V60M17 50L30 66");
        pen.Body(fingers.And(Shapes.Rect(26, 44, 54, 42, 16)), SKColors.White, depth: 6);
        pen.Seam("M46 46V58M62 50V60");
    });

    public static readonly Icon Pause = new(pen =>
    {
        pen.Body(Shapes.Rect(20, 16, 24, 68, 9), Palette.Cream, depth: 6);
        pen.Body(Shapes.Rect(56, 16, 24, 68, 9), Palette.Cream, depth: 6);
    });

    public static readonly Icon Leave = new(pen =>
    {
        pen.Body(Shapes.Rect(12, 8, 56, 84, 8), Palette.Wood, depth: 7);
        pen.Body(Shapes.Soft(3, "M20 16H44L60 26V96L20 84Z"), Palette.Light(Palette.Wood, 0.3f), depth: 6);
        pen.Dot(51, 58, 5, Palette.Gold);
        pen.Body(Shapes.Soft(3, "M54 42H72V28L98 52L72 76V62H54Z"), Palette.Red, depth: 6);
    });

    private static void Padlock(Pen pen, string shackle)
    {
        pen.Body(Shapes.Rope(13, shackle), SKColor.Parse("#A9B7C9"), depth: 4);
        pen.Body(Shapes.Rect(14, 43, 72, 51, 13), Palette.Gold, depth: 8);
        pen.Dot(50, 63, 8);
        pen.Line("M50 64V77", 8);
    }
}
