namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Gas = new(pen =>
    {
        pen.Body(Shapes.Soft(3, "M14 20L28 8L42 24L28 36Z"), Palette.Gold, depth: 3);
        var can = Shapes.Soft(8, "M20 40L44 14H86V93H20Z").Without(Shapes.Rect(50, 24, 26, 12, 6));
        pen.Body(can, Palette.Red, () => pen.Line("M38 52L70 80M70 52L38 80", 7, Palette.Shade(Palette.Red, 0.35f)));
    });

    public static readonly Icon Swap = new(pen =>
    {
        pen.Body(Shapes.Soft(3, "M22 20H62V6L94 30L62 54V40H22Z"), Palette.WarmWhite, depth: 3);
        pen.Body(Shapes.Soft(3, "M78 60H38V46L6 70L38 94V80H78Z"), Palette.WarmWhite, depth: 3);
    });

    /// <summary>What the watchtower keeps.</summary>
    public static readonly Icon Supplies = new(DrawSupplies);

    // In a lambda above, the compiler would take the icons of later files for null.
    private static void DrawSupplies(Pen pen)
    {
        Iron.Place(pen, 28, 0, 0.72f);
        Food.Place(pen, 0, 28, 0.76f);
    }
}
