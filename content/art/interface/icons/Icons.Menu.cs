namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Bag = new(pen =>
    {
        var canvas = SKColor.Parse("#D98036");
        pen.Body(Shapes.Rope(8, "M36 20C36 4 64 4 64 20"), Palette.DarkWood, depth: 3);
        pen.Body(Shapes.Rect(6, 46, 20, 38, 9), Palette.Shade(canvas, 0.2f));
        pen.Body(Shapes.Rect(74, 46, 20, 38, 9), Palette.Shade(canvas, 0.2f));
        pen.Body(Shapes.Rect(16, 18, 68, 76, 24), canvas, depth: 9);
        pen.Body(Shapes.Rect(28, 60, 44, 28, 10), Palette.Light(canvas, 0.2f), outline: 4, depth: 5);
        pen.Body("M14 50V40C14 24 26 16 50 16S86 24 86 40V50C72 58 28 58 14 50Z", Palette.Light(canvas, 0.35f), depth: 6);
        pen.Body(Shapes.Rect(43, 46, 14, 20, 5), Palette.Gold, outline: 4, depth: 3);
    });

    public static readonly Icon Shop = new(pen =>
    {
        pen.Body(Shapes.Rect(15, 40, 70, 54, 6), Palette.Cream);
        pen.Body(Shapes.Rect(26, 54, 22, 40, 4), Palette.Wood, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(56, 54, 20, 19, 4), Palette.Water, outline: 4, depth: 4);
        var awning = Shapes.Soft(3, "M18 8H82L95 40H5Z");
        for (var i = 0; i < 5; i++) awning = awning.And(Shapes.Oval(14 + 18 * i, 40, 9, 10));
        pen.Body(awning, Palette.Red, () =>
        {
            pen.Fill("M34 0H45L41 60H23V40Z", Palette.Cream);
            pen.Fill("M55 0H66L77 40V60H59Z", Palette.Cream);
        });
    });

    public static readonly Icon Chat = new(pen =>
    {
        var bubble = Shapes.Rect(6, 12, 88, 62, 26).And(Shapes.Soft(3, "M22 60L20 94L52 68Z"));
        pen.Body(bubble, Palette.Blue, depth: 9);
        foreach (var x in new[] { 29, 50, 71 }) pen.Dot(x, 43, 7, SKColors.White);
    });

    public static readonly Icon Mail = new(pen =>
    {
        pen.Body(Shapes.Rect(6, 20, 88, 64, 10), Palette.Cream, depth: 8);
        pen.Seam("M12 78L38 54M88 78L62 54", 4);
        pen.Body(Shapes.Soft(8, "M8 22H92L50 62Z"), Palette.Light(Palette.Cream, 0.5f), outline: 4, depth: 4);
        pen.Body(Shapes.Oval(50, 56, 13), Palette.Red, outline: 4, depth: 4);
    });

    public static readonly Icon Mission = new(pen =>
    {
        pen.Body(Shapes.Rect(14, 12, 72, 82, 11), Palette.Wood);
        pen.Body(Shapes.Rect(23, 22, 54, 64, 5), Palette.Light(Palette.Cream, 0.5f), outline: 4, depth: 4);
        pen.Body(Shapes.Rect(33, 5, 34, 19, 7), Palette.Stone, depth: 5);
        foreach (var y in new[] { 40, 56, 72 })
        {
            pen.Line($"M30 {y}L34 {y + 4}L41 {y - 4}", 5, y == 72 ? Palette.Stone : Palette.Green);
            pen.Line($"M50 {y}H69", 5, Palette.Slate);
        }
    });

    public static readonly Icon Calendar = new(pen =>
    {
        pen.Body(Shapes.Rect(9, 16, 82, 78, 13), Palette.Light(Palette.Cream, 0.4f), () =>
        {
            pen.Fill("M0 0H100V40H0Z", Palette.Red);
            pen.Seam("M0 41H100", 4);
        }, depth: 7);
        pen.Body(Shapes.Rect(25, 6, 12, 22, 6), Palette.Stone, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(63, 6, 12, 22, 6), Palette.Stone, outline: 4, depth: 4);
        pen.Body(Shapes.Star(50, 68, 20, 10), Palette.Gold, outline: 4, depth: 4);
    });

    public static readonly Icon Settings = new(pen =>
    {
        var gear = Shapes.Oval(50, 50, 33);
        for (var i = 0; i < 8; i++) gear = gear.And(Shapes.Rect(40, 5, 20, 30, 5).Turn(i * 45));
        pen.Body(gear, SKColor.Parse("#93A3B8"), depth: 8);
        pen.Body(Shapes.Oval(50, 50, 15), Palette.Night, depth: 0);
    });

    public static readonly Icon Sound = new(pen =>
    {
        Speaker(pen);
        pen.Body(Shapes.Rope(9, "M66 36C73 44 73 56 66 64"), Palette.Orange, outline: 4, depth: 3);
        pen.Body(Shapes.Rope(9, "M79 23C94 38 94 62 79 77"), Palette.Orange, outline: 4, depth: 3);
    });

    public static readonly Icon Mute = new(pen =>
    {
        Speaker(pen);
        pen.Body(Shapes.Rope(11, "M68 38L92 62M92 38L68 62"), Palette.Red, outline: 4, depth: 3);
    });

    public static readonly Icon Music = new(pen =>
    {
        var note = Shapes.Soft(4, "M32 20L88 8V28L32 40Z").And(Shapes.Rect(32, 22, 11, 56, 3)).And(Shapes.Rect(77, 14, 11, 54, 3))
            .And(Shapes.Oval(27, 78, 17, 14)).And(Shapes.Oval(72, 68, 17, 14));
        pen.Body(note, Palette.Violet, depth: 6);
    });

    public static readonly Icon Language = new(pen =>
    {
        var globe = Shapes.Oval(50, 46, 41).And(Shapes.Soft(3, "M18 62L12 95L46 80Z"));
        pen.Body(globe, Palette.Water, () =>
        {
            pen.Fill("M22 12C40 18 50 22 44 34C38 44 30 40 26 54C22 64 10 56 4 46Z", Palette.Green);
            pen.Fill("M62 0C60 16 66 22 74 22C70 34 58 36 60 48C62 60 74 56 76 68C90 66 100 40 90 10Z", Palette.Green);
        }, depth: 9);
        pen.Shine(32, 22, 8, 4);
    });

    public static readonly Icon Search = new(pen =>
    {
        pen.Body(Shapes.Rope(15, "M68 68L88 88"), Palette.Wood, depth: 4);
        pen.Body(Shapes.Oval(42, 42, 35), Palette.Gold, depth: 6);
        pen.Body(Shapes.Oval(42, 42, 24), SKColor.Parse("#BCE6F4"), outline: 4, depth: 5);
        pen.Shine(34, 33, 9, 5);
    });

    public static readonly Icon Sort = new(pen =>
    {
        foreach (var (y, width) in new[] { (10, 56), (40, 42), (70, 28) })
            pen.Body(Shapes.Rect(4, y, width, 20, 8), Palette.Cream, depth: 4);
        pen.Body(Shapes.Soft(4, "M68 10H84V62H96L76 92L56 62H68Z"), Palette.Orange, depth: 5);
    });

    public static readonly Icon Refresh = new(pen =>
    {
        var half = Shapes.Rope(14, "M20 44C26 14 64 8 78 32").And(Shapes.Soft(3, "M92 12L90 50L56 40Z"));
        pen.Body(half, Palette.Green, depth: 5);
        pen.Body(half.Turn(180), Palette.Green, depth: 5);
    });

    public static readonly Icon Camera = new(pen =>
    {
        pen.Body(Shapes.Rect(30, 12, 40, 26, 8), Palette.Slate);
        pen.Body(Shapes.Rect(6, 24, 88, 62, 13), SKColor.Parse("#7F8BA6"), () => pen.Fill("M0 24H100V40H0Z", Palette.Cream), depth: 7);
        pen.Body(Shapes.Oval(50, 57, 23), Palette.Night, depth: 0);
        pen.Body(Shapes.Oval(50, 57, 14), Palette.Water, outline: 3, depth: 5);
        pen.Shine(45, 51, 5, 3);
        pen.Dot(80, 33, 5, Palette.Red);
    });

    public static readonly Icon Bell = new(pen =>
    {
        pen.Body(Shapes.Oval(50, 84, 13, 11), Palette.Orange, depth: 4);
        pen.Body(Shapes.Oval(50, 13, 8), Palette.Gold, depth: 3);
        pen.Body("M50 13C74 13 80 30 80 48C80 64 84 68 90 74C93 78 91 82 86 82H14C9 82 7 78 10 74C16 68 20 64 20 48C20 30 26 13 50 13Z",
            Palette.Gold, depth: 9);
        pen.Shine(34, 36, 5, 11, 12);
    });

    public static readonly Icon Link = new(pen =>
    {
        var steel = SKColor.Parse("#93A3B8");
        pen.Place(50, 50, () =>
        {
            foreach (var x in new[] { -27, 27 })
                pen.Body(Shapes.Rect(x - 27, -20, 54, 40, 20).Without(Shapes.Rect(x - 12, -6, 24, 12, 6)), steel, depth: 4);
            pen.Body(Shapes.Rope(13, "M-17 0H17"), Palette.Light(steel, 0.4f), depth: 4);
        }, degrees: -35);
    });

    public static readonly Icon MailOpen = new(pen =>
    {
        pen.Body(Shapes.Soft(5, "M8 42L50 10L92 42V88H8Z"), Palette.Shade(Palette.Parchment, 0.15f), depth: 4);
        pen.Body(Shapes.Rect(20, 22, 60, 56, 5), SKColors.White, () =>
            pen.Line("M32 38H68M32 50H60", 5, Palette.Stone), outline: 4, depth: 3);
        pen.Body(Shapes.Soft(5, "M8 42L50 68L92 42V90H8Z"), Palette.Parchment, depth: 6);
        pen.Seam("M12 86L40 64M88 86L60 64");
    });

    private static void Speaker(Pen pen) =>
        pen.Body(Shapes.Soft(5, "M6 34H26L54 11V89L26 66H6Z"), SKColor.Parse("#7F8BA6"), () =>
            pen.Fill("M0 0H27V100H0Z", Palette.Slate), depth: 7);
}
