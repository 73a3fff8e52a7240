/*
 * Paints the two pictures that cards have in common: the frame laid over a face and the back. Both
 * are Width by Height and share the indigo ground with gold trim. Nothing in them depends on a
 * particular card, so a change here shows on the whole deck.
 */
namespace Tessaroon.Art;

public static partial class TarotArt
{
    /// <summary>
    /// The night scenes use this too, inside their callbacks. C# sets no order for filling static
    /// fields across the files of a partial class, so a field initializer elsewhere should not read
    /// it directly.
    /// </summary>
    private static readonly SKColor Indigo = SKColor.Parse("#3D3A78");

    /// <summary>Lies over the face, open in the middle.</summary>
    private static readonly Drawing Frame = new(Width, Height, pen =>
    {
        // The window is cut out of the shape itself; without that the indigo would cover the face.
        pen.Body(Shapes.Rect(5, 5, 250, 390, 26).Without(Window), Indigo, () =>
        {
            pen.Line(Shapes.Rect(14, 14, 232, 372, 19), 4, Palette.Gold);
            foreach (var (x, y, size) in new[] { (36, 44, 9), (224, 44, 9), (52, 28, 5), (208, 28, 5), (24, 66, 5), (236, 66, 5) })
                pen.Twinkle(x, y, size, Palette.Gold);
        }, depth: 6);
        // The narrower gold line over this one leaves (10 - 4) / 2 = 3 of it on either side.
        pen.Line(Window, 10);
        pen.Line(Window, 4, Palette.Gold);
        pen.Body(Shapes.Soft(4, "M10 342H50V378H10L20 360Z"), Palette.Shade(Palette.Gold, 0.3f), depth: 4);
        pen.Body(Shapes.Soft(4, "M250 342H210V378H250L240 360Z"), Palette.Shade(Palette.Gold, 0.3f), depth: 4);
        pen.Body("M30 334C90 322 170 322 230 334V376C170 364 90 364 30 376Z", Palette.Cream, depth: 6);
        pen.Body(Shapes.Oval(130, 24, 18), Palette.Gold, depth: 5);
        pen.Body("M134 13C124 12 118 18 119 25C120 32 127 36 134 34C137 33 140 31 141 28C135 30 129 27 129 21C129 17 131 15 134 13Z",
            Indigo, outline: 0, depth: 0);
    });

    /// <summary>The back that all cards share.</summary>
    public static readonly Drawing Back = new(Width, Height, pen =>
    {
        pen.Body(Shapes.Rect(5, 5, 250, 390, 26), Indigo, () =>
        {
            pen.Rays(130, 200, 300, 16, Palette.Light(Indigo, 0.12f), 11);
            for (var row = 0; row < 9; row++)
            {
                for (var column = 0; column < 5; column++)
                {
                    // Odd rows shift by half a column, 25, so stars sit between those above. The
                    // last one of an odd row lands at x 255, on the card's edge.
                    pen.Twinkle(30 + column * 50 + row % 2 * 25, 32 + row * 42,
                        (row + column) % 2 == 0 ? 8 : 5, Palette.Light(Indigo, 0.4f));
                }
            }
            pen.Line(Shapes.Rect(17, 17, 226, 366, 17), 5, Palette.Gold);
            foreach (var (x, y) in new[] { (5, 5), (255, 5), (255, 395), (5, 395) })
            {
                // The circles are centred on the corners, so about a quarter of each remains on
                // the card.
                pen.Body(Shapes.Oval(x, y, 52), Palette.Gold, outline: 4, depth: 0);
                pen.Line(Shapes.Oval(x, y, 36), 4, Indigo);
            }
        }, depth: 6);
        pen.Body(Shapes.Star(130, 200, 92, 66, 16, 3), Palette.Gold, depth: 7);
        pen.Body(Shapes.Oval(130, 200, 60), Indigo, depth: 7);
        pen.Body("M74 202C92 168 168 168 186 202C168 236 92 236 74 202Z", Palette.Cream, () =>
        {
            pen.Dot(130, 206, 24, Palette.Dark);
            pen.Dot(130, 206, 12);
            pen.Dot(122, 200, 5, SKColors.White);
            // The lid must follow the pupil: its edge lies at about y 189 in the middle and the
            // pupil begins at 182, so the top of the pupil is covered and the gaze looks heavy.
            pen.Fill("M60 150H200V200C170 186 90 186 60 200Z", Palette.Dark);
            pen.Seam("M60 200C90 186 170 186 200 200", 5);
        }, depth: 4);
        pen.Line("M88 226L80 236M110 236L106 248M150 236L154 248M172 226L180 236", 5, Palette.Gold);
    });
}
