/*
 * Draws straps, a roll and three hides. The hides share HideShape and differ only in what is
 * painted inside it: patches, a dyed border with studs, or rows of scales. The roll is built
 * around zero and tilted as a whole.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>
    /// The outline mirrors itself about x = 50: 34,8 answers 66,8. To keep that, move a point
    /// together with its partner at 100 - x.
    /// </summary>
    private const string HideShape =
        "M34 8C40 16 60 16 66 8L78 14C76 24 84 28 96 28L94 44C82 44 80 54 84 64C90 72 94 76 92 88L76 92C72 80 62 78 50 80" +
        "C38 78 28 80 24 92L8 88C6 76 10 72 16 64C20 54 18 44 6 44L4 28C16 28 24 24 22 14Z";

    /// <summary>Straps, a hide, a tied roll, studded leather, and shed scales.</summary>
    public static readonly Icon[] Leather = Family([
        pen =>
        {
            pen.Body(Shapes.Rope(17, "M22 18C44 30 30 62 76 80"), Palette.DarkWood, depth: 5);
            pen.Body(Shapes.Rope(17, "M78 18C56 34 68 60 24 82"), Palette.Wood, depth: 5);
            // The hole is cut out of the shape, not painted, so the strap beneath shows through
            // the buckle.
            pen.Body(Shapes.Rect(64, 8, 26, 24, 6).Without(Shapes.Rect(72, 15, 10, 10, 2)), Palette.Stone, outline: 4, depth: 3);
            foreach (var (x, y) in new[] { (38, 74), (27, 81) }) pen.Dot(x, y, 2.8f);
        },
        pen => pen.Body(Shapes.Soft(5, HideShape), SKColor.Parse("#C98A52"), () =>
        {
            pen.Fill(
                "M34 40C24 32 40 24 48 34C58 40 46 52 34 40ZM60 62C54 54 66 46 72 54C76 62 66 70 60 62ZM38 66C34 58 46 56 46 64" +
                "C46 70 40 72 38 66Z", Palette.Light(Palette.Cream, 0.2f));
        }, depth: 8),
        pen =>
        {
            pen.Place(50, 50, () =>
            {
                pen.Body(Shapes.Rect(-44, -25, 88, 50, 22), SKColor.Parse("#B5653A"), depth: 9);
                pen.Body(Shapes.Oval(-27, 0, 17, 25), SKColor.Parse("#EBB884"), () =>
                    pen.Seam("M-27 0C-21 -10 -36 -12 -36 2C-36 16 -18 14 -17 -2C-18 -16 -28 -20 -34 -18", 4), outline: 4, depth: 3);
                // This tie bulges to about x = 14, where the bow below it is fastened.
                pen.Body(Shapes.Rope(8, "M10 -24C16 -8 16 8 10 24"), Palette.Blue, outline: 4, depth: 2);
                pen.Body("M14 0C24 -18 38 -12 32 -2C40 8 26 18 14 0Z", Palette.Blue, outline: 4, depth: 3);
            }, degrees: -16);
        },
        pen =>
        {
            var hide = Shapes.Soft(5, HideShape);
            var dye = SKColor.Parse("#8E3B4B");
            pen.Body(hide, dye, () =>
            {
                // Strokes the hide's own outline, so half of the 19 units falls inside and forms a
                // dark border about 9.5 wide.
                pen.Line(hide, 19, Palette.Shade(dye, 0.35f));
                foreach (var (x, y) in new[] { (50, 32), (32, 38), (68, 38), (50, 54), (33, 60), (67, 60) })
                {
                    pen.Dot(x, y, 7);
                    pen.Dot(x - 0.5f, y - 0.5f, 4.5f, Palette.Gold);
                }
            }, depth: 5);
        },
        pen =>
        {
            Halo(pen, 5);
            var hide = Shapes.Soft(5, HideShape);
            pen.Body(hide, Palette.Red, () =>
            {
                // Rows run from the bottom up so that each overlaps the one below: row 0 reaches y
                // = 20 while row 1 begins at 11.
                for (var row = 5; row >= 0; row--)
                {
                    for (var column = 0; column < 7; column++)
                    {
                        // Odd rows shift by 8.5, half the 17 between columns, so scales cover the
                        // gaps beneath. Seven columns reach from -4 to 98, or 4.5 to 106.5 when
                        // shifted.
                        pen.Body(Shapes.Oval(column * 17 - 4 + row % 2 * 8.5f, row * 15 + 8, 10, 12),
                            row % 3 == 0 ? Palette.Orange : Palette.Red, outline: 3, depth: 4);
                    }
                }
            }, depth: 5);
            pen.Twinkle(84, 16, 11);
            pen.Twinkle(24, 54, 9);
        },
    ]);
}
