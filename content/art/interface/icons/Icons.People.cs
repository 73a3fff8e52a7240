namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon People = new(pen =>
    {
        Person(pen, 26, 34, 0.71f, Palette.Green, Palette.DarkWood);
        Person(pen, 74, 34, 0.71f, Palette.Orange, SKColor.Parse("#C4632F"));
        Person(pen, 50, 44, 1, Palette.Blue, SKColor.Parse("#4A2C2A"));
    });

    public static readonly Icon Friends = new(pen =>
    {
        Person(pen, 30, 51, 0.84f, Palette.Red, SKColor.Parse("#4A2C2A"));
        Person(pen, 70, 51, 0.84f, Palette.Blue, SKColor.Parse("#E08A34"));
        pen.Place(32, 2, () => pen.Body(HeartShape, SKColor.Parse("#FF6B7E"), outline: 11), scale: 0.36f);
    });

    public static readonly Icon Hero = new(pen =>
    {
        var hair = SKColor.Parse("#D8542F");
        pen.Body("M12 97C12 78 28 72 50 72S88 78 88 97Z", Palette.Slate);
        pen.Body(Shapes.Rect(25, 24, 50, 52, 23), Palette.Skin);
        pen.Body(Shapes.Soft(4, "M18 54L20 28L10 24L26 16L28 4L44 9L56 2L62 11L80 10L78 24L90 32L80 38L82 54L72 38H28Z"), hair);
        pen.Body(Shapes.Rope(8, "M22 34C36 28 64 28 78 34"), Palette.DarkWood, outline: 3, depth: 2);
        pen.Body(Shapes.Oval(38, 31, 10, 9), Palette.Water, outline: 4, depth: 4);
        pen.Body(Shapes.Oval(62, 31, 10, 9), Palette.Water, outline: 4, depth: 4);
        pen.Dot(40, 54, 4);
        pen.Dot(60, 54, 4);
        pen.Line("M44 64C48 67 53 67 57 63", 3.5f);
        pen.Body(Shapes.Rope(13, "M24 80C36 88 64 88 76 80"), Palette.Red, outline: 4, depth: 4);
    });

    /// <summary>A guard of the town with a cooking pot as a helmet.</summary>
    public static readonly Icon Troop = new(pen =>
    {
        var steel = SKColor.Parse("#94A6BA");
        pen.Body("M12 97C12 78 28 72 50 72S88 78 88 97Z", Palette.Green);
        pen.Body(Shapes.Rect(25, 28, 50, 50, 22), Palette.Skin);
        pen.Body(Shapes.Rope(9, "M78 30L91 25"), Palette.DarkWood, outline: 4, depth: 3);
        pen.Body("M20 44V22C20 10 34 7 50 7S80 10 80 22V44Z", steel, depth: 9);
        pen.Body(Shapes.Rope(8, "M17 44H83"), Palette.Light(steel, 0.35f), outline: 4, depth: 3);
        pen.Line("M34 53L43 56M66 53L57 56", 4);
        pen.Dot(40, 61, 4);
        pen.Dot(60, 61, 4);
        pen.Line("M44 70H56", 3.5f);
    });

    public static readonly Icon Zombie = new(pen =>
    {
        var skin = SKColor.Parse("#9CC47A");
        pen.Body("M14 97C14 82 28 76 50 76S86 82 86 97Z", Palette.Slate);
        pen.Body(Shapes.Rect(17, 16, 66, 66, 27), skin, depth: 9);
        pen.Body(Shapes.Soft(3, "M26 24L30 6L41 15L50 2L58 15L72 8L70 24Z"), SKColor.Parse("#5E4A5A"), outline: 4, depth: 3);
        pen.Body(Shapes.Oval(36, 45, 13), SKColors.White, outline: 4, depth: 4);
        pen.Body(Shapes.Oval(66, 47, 9), SKColors.White, outline: 4, depth: 3);
        pen.Dot(39, 47, 4.5f);
        pen.Dot(66, 49, 3.5f);
        pen.Seam("M32 66C42 72 58 72 68 65", 4);
        pen.Body("M43 69H52V77C52 80 43 80 43 77Z", SKColors.White, outline: 3, depth: 0);
        pen.Seam("M66 24L76 34M67 33L75 25", 3.5f);
    });

    public static readonly Icon Alliance = new(pen =>
    {
        pen.Body(Shapes.Soft(4, "M20 16H80V74L50 94L20 74Z"), Palette.Blue, () =>
        {
            pen.Fill("M62 10H84V100H62Z", Palette.Shade(Palette.Blue, 0.2f));
            pen.Line("M20 70L50 90L80 70", 7, Palette.Gold);
        });
        pen.Body(Shapes.Star(50, 48, 22, 11), Palette.Gold, outline: 4, depth: 4);
        pen.Body(Shapes.Rope(9, "M12 14H88"), Palette.Wood, depth: 3);
    });

    public static readonly Icon Vip = new(pen =>
    {
        pen.Body(Shapes.Soft(5, "M50 95L14 74L10 36H90L86 74Z"), Palette.Violet, depth: 9);
        pen.Body(Shapes.Soft(3, "M14 46L6 10L30 24L50 4L70 24L94 10L86 46Z"), Palette.Gold, depth: 8);
        pen.Body(Shapes.Soft(3, "M50 52L65 66L50 84L35 66Z"), SKColors.White, outline: 4, depth: 4);
        pen.Dot(50, 33, 5, Palette.Red);
    });

    private static void Person(Pen pen, float x, float y, float scale, SKColor shirt, SKColor hair) => pen.Place(x, y, () =>
    {
        pen.Body("M-32 50C-32 28 -18 22 0 22S32 28 32 50Z", shirt);
        pen.Body(Shapes.Oval(0, 0, 22), Palette.Skin);
        pen.Body("M-24 2C-26 -18 -14 -27 2 -26S26 -14 24 2C14 -2 10 -8 8 -13C2 -7 -12 -4 -24 2Z", hair, depth: 4);
        pen.Dot(-8, 5, 3.5f);
        pen.Dot(8, 5, 3.5f);
    }, scale);
}
