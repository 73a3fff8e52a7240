namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Lock = new(pen => Padlock(pen, "M30 50V32C30 5 70 5 70 32V50"));

    public static readonly Icon Unlock = new(pen => Padlock(pen, "M30 50V29C30 5 68 3 70 27V30"));

    public static readonly Icon Info = new(pen =>
    {
        pen.Body(UiShape.Oval(50, 50, 43), UiColour.Blue, depth: 9);
        pen.Dot(50, 28, 8, SKColors.White);
        pen.Stroke("M50 48V73", 14, SKColors.White);
    });

    public static readonly Icon Warning = new(pen =>
    {
        pen.Body(UiShape.Soft(14, "M50 2L99 92H1Z"), UiColour.Gold, depth: 8);
        pen.Stroke("M50 38V58", 12);
        pen.Dot(50, 75, 7);
    });

    public static readonly Icon Plus = new(pen =>
        pen.Body(UiShape.Soft(7, "M36 8H64V36H92V64H64V92H36V64H8V36H36Z"), UiColour.Green));

    public static readonly Icon Minus = new(pen => pen.Body(UiShape.Round(8, 36, 84, 28, 8), UiColour.Red));

    public static readonly Icon Check = new(pen =>
        pen.Body(UiShape.Soft(6, "M6 54L24 36L41 53L77 12L95 29L42 90Z"), UiColour.Green));

    public static readonly Icon Cross = new(pen =>
        pen.Body(UiShape.Soft(7, "M36 6H64V36H94V64H64V94H36V64H6V36H36Z").Turn(45), UiColour.Red));

    public static readonly Icon Arrow = new(pen =>
        pen.Body(UiShape.Soft(6, "M6 34H48V8L95 50L48 92V66H6Z"), UiColour.Orange));

    public static readonly Icon Back = new(pen =>
        pen.Body(UiShape.Soft(6, "M94 34H52V8L5 50L52 92V66H94Z"), UiColour.Cream));

    public static readonly Icon Rise = new(pen =>
        pen.Body(UiShape.Soft(6, "M34 94V52H8L50 5L92 52H66V94Z"), UiColour.Green));

    public static readonly Icon SpeedUp = new(pen =>
    {
        pen.Body(UiShape.Soft(6, "M6 12L50 50L6 88Z"), UiColour.Orange);
        pen.Body(UiShape.Soft(6, "M42 12L95 50L42 88Z"), UiColour.Gold, depth: 8);
    });

    public static readonly Icon Play = new(pen =>
    {
        pen.Body(UiShape.Oval(50, 50, 44), UiColour.Green, depth: 9);
        pen.Body(UiShape.Soft(6, "M36 24L78 50L36 76Z"), SKColors.White, outline: 4, depth: 4);
    });

    public static readonly Icon Pin = new(pen =>
    {
        pen.Body("M50 95C34 74 16 58 16 38C16 18 31 6 50 6S84 18 84 38C84 58 66 74 50 95Z", UiColour.Red, depth: 9);
        pen.Body(UiShape.Oval(50, 38, 15), SKColors.White, outline: 4, depth: 5);
    });

    public static readonly Icon Target = new(pen =>
    {
        pen.Body(UiShape.Oval(46, 54, 40), UiColour.Wood, depth: 8);
        pen.Body(UiShape.Oval(46, 54, 28), UiColour.Cream, outline: 4, depth: 5);
        pen.Body(UiShape.Oval(46, 54, 13), UiColour.Orange, outline: 4, depth: 4);
        pen.Body(UiShape.Rope(7, "M48 52L78 22"), UiColour.Cream, outline: 4, depth: 2);
        pen.Body(UiShape.Soft(4, "M72 28V12L84 4V16H96L88 28Z"), UiColour.Blue, outline: 4, depth: 3);
    });

    public static readonly Icon Eye = new(pen =>
    {
        pen.Body("M4 50C20 24 34 16 50 16S80 24 96 50C80 76 66 84 50 84S20 76 4 50Z", SKColors.White, depth: 8);
        pen.Body(UiShape.Oval(50, 50, 22), UiColour.Blue, outline: 4, depth: 6);
        pen.Dot(50, 50, 11);
        pen.Dot(44, 43, 5, SKColors.White);
    });

    public static readonly Icon Smile = new(pen =>
    {
        pen.Body(UiShape.Oval(50, 50, 44), UiColour.Gold, depth: 9);
        pen.Dot(34, 42, 7);
        pen.Dot(66, 42, 7);
        pen.Body("M26 58H74C72 76 62 82 50 82S28 76 26 58Z", SKColor.Parse("#8E2F3C"), () => pen.Patch("M20 50H80V66H20Z", SKColors.White), outline: 4, depth: 0);
    });

    /// <summary>A glove that points up.</summary>
    public static readonly Icon Hand = new(pen =>
    {
        pen.Body(UiShape.Soft(6, "M30 78H76V98H30Z"), UiColour.Red, depth: 5);
        var fingers = UiShape.Rope(21, "M36 14V54M55 44V56M71 50V60M17 50L30 66");
        pen.Body(fingers.And(UiShape.Round(26, 44, 54, 42, 16)), SKColors.White, depth: 6);
        pen.Seam("M46 46V58M62 50V60");
    });

    public static readonly Icon Pause = new(pen =>
    {
        pen.Body(UiShape.Round(20, 16, 24, 68, 9), UiColour.Cream, depth: 6);
        pen.Body(UiShape.Round(56, 16, 24, 68, 9), UiColour.Cream, depth: 6);
    });

    public static readonly Icon Leave = new(pen =>
    {
        pen.Body(UiShape.Round(12, 8, 56, 84, 8), UiColour.Wood, depth: 7);
        pen.Body(UiShape.Soft(3, "M20 16H44L60 26V96L20 84Z"), Ink.Light(UiColour.Wood, 0.3f), depth: 6);
        pen.Dot(51, 58, 5, UiColour.Gold);
        pen.Body(UiShape.Soft(3, "M54 42H72V28L98 52L72 76V62H54Z"), UiColour.Red, depth: 6);
    });

    private static void Padlock(UiPen pen, string shackle)
    {
        pen.Body(UiShape.Rope(13, shackle), SKColor.Parse("#A9B7C9"), depth: 4);
        pen.Body(UiShape.Round(14, 43, 72, 51, 13), UiColour.Gold, depth: 8);
        pen.Dot(50, 63, 8);
        pen.Stroke("M50 64V77", 8);
    }
}
