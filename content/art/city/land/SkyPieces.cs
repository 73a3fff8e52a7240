/*
 * Holds the swan as two separate drawings, so that the wing can turn about its own origin. Each is
 * painted by a callback within the bounds given as left, top, right and bottom.
 */
namespace Tessaroon.Art;

/// <summary>The birds that cross the city, looking right. The wing is apart, with its pivot at the shoulder.</summary>
[PictureSet("sky")]
public static class SkyPieces
{
    public static readonly Drawing Swan = Drawing.Around(new(-56, -44, 76, 30), pen =>
    {
        pen.Body(Shapes.Soft(2, "M-26 10L-48 14L-42 22L-22 18Z"), Palette.Orange, outline: 3.5f, depth: 2);
        pen.Body(Shapes.Soft(2, "M52 -28L72 -20L52 -14Z"), Palette.Orange, outline: 3.5f, depth: 2);
        var body = Shapes.Svg("M-50 -12C-34 -6 -20 -16 2 -16C16 -16 22 -14 30 -24L46 -14C38 -6 34 22 0 22C-26 22 -42 10 -50 -12Z");
        // Neck and head are united first, so one outline surrounds both. The body follows the
        // orange parts to cover their roots: the beak starts at 52 and the head reaches 57.
        pen.Body(body.And(Shapes.Oval(42, -23, 15, 14)), Palette.Milk, () => pen.Seam("M-24 0C-16 12 4 12 10 0"), outline: 4.5f, depth: 6);
        pen.Dot(45, -26, 3.4f);
    });

    public static readonly Drawing SwanWing = Drawing.Around(new(-46, -62, 26, 8), pen => pen.Body(
        "M16 2C22 -24 6 -48 -26 -56C-32 -52 -28 -46 -24 -42C-38 -42 -36 -32 -26 -27C-36 -22 -30 -14 -22 -12C-24 -6 -20 0 -16 2Z",
        Palette.Milk, outline: 4.5f, depth: 5));
}
