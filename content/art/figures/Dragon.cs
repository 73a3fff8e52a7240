/*
 * Makes the sleeping dragon as a FigureArt: a text with five bones and one looping move, and the
 * five pictures it names. Body carries the other four bones, so its rise and tilt move the whole
 * dragon. The pictures are stiff; the wings beat only by scaling their height. Each picture is
 * drawn around its bone's origin with y downwards, and parts that must turn freely hide their
 * roots under later ones.
 */
namespace Tessaroon.Art;

/// <summary>The dragon that flies over the city in its sleep, nightcap and all. It is about 400 long and looks left.</summary>
public static class Dragon
{
    /// <summary>
    /// The wing goes from a height of 1 to -0.75, passing through zero, so it flattens and then
    /// hangs below its joint. The beat down takes 0.55 and the way back 0.75. Head and tail turn
    /// round at 0.75 and 0.8, later than the body at 0.65, which makes them trail. First and last
    /// keys agree to close the loop.
    /// </summary>
    private const string Text = """
        bone Body
        bone FarWing in Body at -26 36
        bone Tail in Body at 62 -6
        bone Head in Body at -70 22
        bone Wing in Body at 4 22

        slot FarWing on FarWing
          picture FarWing
        slot Tail on Tail
          picture Tail
        slot Body on Body
          picture Body
        slot Head on Head
          picture Head
        slot Wing on Wing
          picture Wing

        move fly 1.3 loops
          y Body 0: -10, 0.65: 12 Smooth, 1.3: -10 Smooth
          turn Body 0: 2, 0.65: -3 Smooth, 1.3: 2 Smooth
          turn Head 0: -5, 0.75: 6 Smooth, 1.3: -5 Smooth
          turn Tail 0: 10, 0.8: -12 Smooth, 1.3: 10 Smooth
          scale-y Wing 0: 1, 0.55: -0.75 Smooth, 1.3: 1 Smooth
          scale-y FarWing 0: 0.9, 0.55: -0.6 Smooth, 1.3: 0.9 Smooth
        """;

    private static readonly SKColor Scales = SKColor.Parse("#E8604A");
    /// <summary>
    /// Shared by both wings. Most of it lies above the joint, since the wing is drawn raised.
    /// </summary>
    private static readonly SKRectI WingFrame = new(-40, -150, 140, 16);

    public static FigureArt Figure => new(
        Text,
        [
            Drawing.Around(WingFrame, pen => Wing(pen, Palette.Shade(Palette.Gold)), "FarWing"),
            Drawing.Around(new(-24, -74, 160, 44), Tail, "Tail"),
            Drawing.Around(new(-96, -76, 96, 92), Body, "Body"),
            Drawing.Around(new(-126, -122, 74, 40), Head, "Head"),
            Drawing.Around(WingFrame, pen => Wing(pen, Palette.Gold), "Wing"),
        ]);

    private static void Tail(Pen pen)
    {
        // The fin comes first so that the end of the tail covers its root.
        pen.Body(Shapes.Soft(5, "M150 -66L146 -16L106 -36Z"), Palette.Gold, depth: 4);
        pen.Body("M-16 -28C30 -22 80 14 120 -36L132 -28C110 36 40 42 -16 30Z", Scales, depth: 8);
    }

    private static void Body(Pen pen)
    {
        foreach (var x in (float[])[-14, 20, 50])
        {
            // The tilt follows the curve of the back: -8.4, 12 and 30 degrees. The feet of the
            // spikes vanish under the body painted next.
            pen.Place(x, -44, () => pen.Body(Shapes.Soft(4, "M-16 14L4 -24L18 16Z"), Palette.Gold, depth: 3), degrees: x * 0.6f);
        }

        pen.Body(Shapes.Oval(0, 4, 88, 54), Scales, () =>
        {
            pen.Fill(Shapes.Oval(-14, 46, 76, 32), Palette.Cream);
            pen.Seam("M-50 22L-44 50M-22 16L-18 56M8 18L8 56");
        }, depth: 10);
        // Legs come after the body because they lie in front of it.
        pen.Body(Shapes.Rope(24, "M-44 42L-46 66L-32 72"), Scales, depth: 5);
        pen.Body(Shapes.Rope(28, "M42 36L46 64L66 68"), Scales, depth: 5);
    }

    private static void Head(Pen pen)
    {
        // Skull and snout go in as one shape, so no outline runs between them.
        pen.Body(Shapes.Oval(-26, -20, 50, 46).And(Shapes.Oval(-78, -4, 40, 32)), Scales, () =>
            pen.Fill(Shapes.Oval(-62, 32, 62, 20), Palette.Cream), depth: 8);
        // One path holds both the sagging line of the shut eye and the mouth.
        pen.Seam("M-48 -24Q-36 -12 -24 -24M-106 8Q-76 20 -50 6", 5);
        pen.Dot(-98, -16, 4.5f);
        pen.Fill(Shapes.Oval(-18, -2, 11, 7), Palette.Pink);
        pen.Body("M-62 -54C-50 -112 20 -128 52 -76C34 -84 24 -74 18 -38Z", Palette.Blue, () =>
            pen.Line("M-44 -104L30 -62M-8 -120L40 -84", 10, Palette.Milk), depth: 6);
        // The brim follows the cap's lower edge and must be painted after it to cover that edge.
        pen.Body(Shapes.Rope(16, "M-60 -54Q-20 -62 18 -36"), Palette.Milk, depth: 4);
        pen.Body(Shapes.Oval(54, -70, 13), Palette.Milk, depth: 4);
    }

    /// <summary>
    /// Both wings share this outline and differ only in skin. The arm follows the skin's front edge
    /// and is painted over it, and the seams fan out from the arm's bend towards the notches in the
    /// rear edge, so these points belong together.
    /// </summary>
    private static void Wing(Pen pen, SKColor skin)
    {
        pen.Body("M-20 4L6 -130L130 -112Q96 -92 112 -58Q74 -56 78 -18Q50 -26 34 6Z", skin, () =>
            pen.Seam("M6 -126L108 -60M6 -126L76 -22"), depth: 7);
        pen.Body(Shapes.Rope(14, "M-20 2L4 -132L126 -114"), Scales, depth: 4);
    }
}
