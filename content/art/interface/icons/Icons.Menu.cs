namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Bag = new(pen =>
    {
        var canvas = SKColor.Parse("#D98036");
        pen.Body(UiShape.Rope(8, "M36 20C36 4 64 4 64 20"), UiColour.DarkWood, depth: 3);
        pen.Body(UiShape.Round(6, 46, 20, 38, 9), Ink.Shade(canvas, 0.2f));
        pen.Body(UiShape.Round(74, 46, 20, 38, 9), Ink.Shade(canvas, 0.2f));
        pen.Body(UiShape.Round(16, 18, 68, 76, 24), canvas, depth: 9);
        pen.Body(UiShape.Round(28, 60, 44, 28, 10), Ink.Light(canvas, 0.2f), outline: 4, depth: 5);
        pen.Body("M14 50V40C14 24 26 16 50 16S86 24 86 40V50C72 58 28 58 14 50Z", Ink.Light(canvas, 0.35f), depth: 6);
        pen.Body(UiShape.Round(43, 46, 14, 20, 5), UiColour.Gold, outline: 4, depth: 3);
    });

    public static readonly Icon Shop = new(pen =>
    {
        pen.Body(UiShape.Round(15, 40, 70, 54, 6), UiColour.Cream);
        pen.Body(UiShape.Round(26, 54, 22, 40, 4), UiColour.Wood, outline: 4, depth: 4);
        pen.Body(UiShape.Round(56, 54, 20, 19, 4), UiColour.Water, outline: 4, depth: 4);
        var awning = UiShape.Soft(3, "M18 8H82L95 40H5Z");
        for (var i = 0; i < 5; i++) awning = awning.And(UiShape.Oval(14 + 18 * i, 40, 9, 10));
        pen.Body(awning, UiColour.Red, () =>
        {
            pen.Patch("M34 0H45L41 60H23V40Z", UiColour.Cream);
            pen.Patch("M55 0H66L77 40V60H59Z", UiColour.Cream);
        });
    });

    public static readonly Icon Chat = new(pen =>
    {
        var bubble = UiShape.Round(6, 12, 88, 62, 26).And(UiShape.Soft(3, "M22 60L20 94L52 68Z"));
        pen.Body(bubble, UiColour.Blue, depth: 9);
        foreach (var x in new[] { 29, 50, 71 }) pen.Dot(x, 43, 7, SKColors.White);
    });

    public static readonly Icon Mail = new(pen =>
    {
        pen.Body(UiShape.Round(6, 20, 88, 64, 10), UiColour.Cream, depth: 8);
        pen.Seam("M12 78L38 54M88 78L62 54", 4);
        pen.Body(UiShape.Soft(8, "M8 22H92L50 62Z"), Ink.Light(UiColour.Cream, 0.5f), outline: 4, depth: 4);
        pen.Body(UiShape.Oval(50, 56, 13), UiColour.Red, outline: 4, depth: 4);
    });

    public static readonly Icon Mission = new(pen =>
    {
        pen.Body(UiShape.Round(14, 12, 72, 82, 11), UiColour.Wood);
        pen.Body(UiShape.Round(23, 22, 54, 64, 5), Ink.Light(UiColour.Cream, 0.5f), outline: 4, depth: 4);
        pen.Body(UiShape.Round(33, 5, 34, 19, 7), UiColour.Stone, depth: 5);
        foreach (var y in new[] { 40, 56, 72 })
        {
            pen.Stroke($"M30 {y}L34 {y + 4}L41 {y - 4}", 5, y == 72 ? UiColour.Stone : UiColour.Green);
            pen.Stroke($"M50 {y}H69", 5, UiColour.Slate);
        }
    });

    public static readonly Icon Calendar = new(pen =>
    {
        pen.Body(UiShape.Round(9, 16, 82, 78, 13), Ink.Light(UiColour.Cream, 0.4f), () =>
        {
            pen.Patch("M0 0H100V40H0Z", UiColour.Red);
            pen.Seam("M0 41H100", 4);
        }, depth: 7);
        pen.Body(UiShape.Round(25, 6, 12, 22, 6), UiColour.Stone, outline: 4, depth: 4);
        pen.Body(UiShape.Round(63, 6, 12, 22, 6), UiColour.Stone, outline: 4, depth: 4);
        pen.Body(UiShape.Star(50, 68, 20, 10), UiColour.Gold, outline: 4, depth: 4);
    });

    public static readonly Icon Settings = new(pen =>
    {
        var gear = UiShape.Oval(50, 50, 33);
        for (var i = 0; i < 8; i++) gear = gear.And(UiShape.Round(40, 5, 20, 30, 5).Turn(i * 45));
        pen.Body(gear, SKColor.Parse("#93A3B8"), depth: 8);
        pen.Body(UiShape.Oval(50, 50, 15), UiColour.Night, depth: 0);
    });

    public static readonly Icon Sound = new(pen =>
    {
        Speaker(pen);
        pen.Body(UiShape.Rope(9, "M66 36C73 44 73 56 66 64"), UiColour.Orange, outline: 4, depth: 3);
        pen.Body(UiShape.Rope(9, "M79 23C94 38 94 62 79 77"), UiColour.Orange, outline: 4, depth: 3);
    });

    public static readonly Icon Mute = new(pen =>
    {
        Speaker(pen);
        pen.Body(UiShape.Rope(11, "M68 38L92 62M92 38L68 62"), UiColour.Red, outline: 4, depth: 3);
    });

    public static readonly Icon Music = new(pen =>
    {
        var note = UiShape.Soft(4, "M32 20L88 8V28L32 40Z").And(UiShape.Round(32, 22, 11, 56, 3)).And(UiShape.Round(77, 14, 11, 54, 3))
            .And(UiShape.Oval(27, 78, 17, 14)).And(UiShape.Oval(72, 68, 17, 14));
        pen.Body(note, UiColour.Violet, depth: 6);
    });

    public static readonly Icon Language = new(pen =>
    {
        var globe = UiShape.Oval(50, 46, 41).And(UiShape.Soft(3, "M18 62L12 95L46 80Z"));
        pen.Body(globe, UiColour.Water, () =>
        {
            pen.Patch("M22 12C40 18 50 22 44 34C38 44 30 40 26 54C22 64 10 56 4 46Z", UiColour.Green);
            pen.Patch("M62 0C60 16 66 22 74 22C70 34 58 36 60 48C62 60 74 56 76 68C90 66 100 40 90 10Z", UiColour.Green);
        }, depth: 9);
        pen.Shine(32, 22, 8, 4);
    });

    public static readonly Icon Search = new(pen =>
    {
        pen.Body(UiShape.Rope(15, "M68 68L88 88"), UiColour.Wood, depth: 4);
        pen.Body(UiShape.Oval(42, 42, 35), UiColour.Gold, depth: 6);
        pen.Body(UiShape.Oval(42, 42, 24), SKColor.Parse("#BCE6F4"), outline: 4, depth: 5);
        pen.Shine(34, 33, 9, 5);
    });

    public static readonly Icon Sort = new(pen =>
    {
        foreach (var (y, width) in new[] { (10, 56), (40, 42), (70, 28) })
            pen.Body(UiShape.Round(4, y, width, 20, 8), UiColour.Cream, depth: 4);
        pen.Body(UiShape.Soft(4, "M68 10H84V62H96L76 92L56 62H68Z"), UiColour.Orange, depth: 5);
    });

    public static readonly Icon Refresh = new(pen =>
    {
        var half = UiShape.Rope(14, "M20 44C26 14 64 8 78 32").And(UiShape.Soft(3, "M92 12L90 50L56 40Z"));
        pen.Body(half, UiColour.Green, depth: 5);
        pen.Body(half.Turn(180), UiColour.Green, depth: 5);
    });

    public static readonly Icon Camera = new(pen =>
    {
        pen.Body(UiShape.Round(30, 12, 40, 26, 8), UiColour.Slate);
        pen.Body(UiShape.Round(6, 24, 88, 62, 13), SKColor.Parse("#7F8BA6"), () => pen.Patch("M0 24H100V40H0Z", UiColour.Cream), depth: 7);
        pen.Body(UiShape.Oval(50, 57, 23), UiColour.Night, depth: 0);
        pen.Body(UiShape.Oval(50, 57, 14), UiColour.Water, outline: 3, depth: 5);
        pen.Shine(45, 51, 5, 3);
        pen.Dot(80, 33, 5, UiColour.Red);
    });

    public static readonly Icon Bell = new(pen =>
    {
        pen.Body(UiShape.Oval(50, 84, 13, 11), UiColour.Orange, depth: 4);
        pen.Body(UiShape.Oval(50, 13, 8), UiColour.Gold, depth: 3);
        pen.Body("M50 13C74 13 80 30 80 48C80 64 84 68 90 74C93 78 91 82 86 82H14C9 82 7 78 10 74C16 68 20 64 20 48C20 30 26 13 50 13Z", UiColour.Gold, depth: 9);
        pen.Shine(34, 36, 5, 11, 12);
    });

    public static readonly Icon Link = new(pen =>
    {
        var steel = SKColor.Parse("#93A3B8");
        pen.Place(50, 50, () =>
        {
            foreach (var x in new[] { -27, 27 })
                pen.Body(UiShape.Round(x - 27, -20, 54, 40, 20).Without(UiShape.Round(x - 12, -6, 24, 12, 6)), steel, depth: 4);
            pen.Body(UiShape.Rope(13, "M-17 0H17"), Ink.Light(steel, 0.4f), depth: 4);
        }, degrees: -35);
    });

    public static readonly Icon MailOpen = new(pen =>
    {
        pen.Body(UiShape.Soft(5, "M8 42L50 10L92 42V88H8Z"), Ink.Shade(UiColour.Parchment, 0.15f), depth: 4);
        pen.Body(UiShape.Round(20, 22, 60, 56, 5), SKColors.White, () => pen.Stroke("M32 38H68M32 50H60", 5, UiColour.Stone), outline: 4, depth: 3);
        pen.Body(UiShape.Soft(5, "M8 42L50 68L92 42V90H8Z"), UiColour.Parchment, depth: 6);
        pen.Seam("M12 86L40 64M88 86L60 64");
    });

    private static void Speaker(UiPen pen) =>
        pen.Body(UiShape.Soft(5, "M6 34H26L54 11V89L26 66H6Z"), SKColor.Parse("#7F8BA6"), () =>
            pen.Patch("M0 0H27V100H0Z", UiColour.Slate), depth: 7);
}
