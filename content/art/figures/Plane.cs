/*
 * Builds the figure of a plane from a text of bones, slots and moves, and from two pictures drawn
 * in code. Of joins them: the picture names Body and Propeller repeat the picture lines of the
 * text, so both must change together. Each picture is drawn around its own bone, which lets the
 * propeller flip without the plane. The colour reaches only the hull.
 */
namespace Tessaroon.Art;

/// <summary>The plane of the VIPs, about 260 long and looking right, with the city's bird at the stick.</summary>
public static class Plane
{
    /// <summary>
    /// Going from scale-y 1 to -1 and back turns the propeller over as if it spun: once in 0.8
    /// seconds in idle and once in 0.16 in fly, five times as fast. Each track ends on its first
    /// value, so the loop closes without a jump.
    /// </summary>
    private const string Text = """
        bone Ground
        bone Body at 0 78
        bone Propeller in Body at 118 0

        slot Body on Body
          picture Body
        slot Propeller on Propeller
          picture Propeller

        move idle 2.4 loops
          y Body 0: 78, 1.2: 84 Smooth, 2.4: 78 Smooth
          scale-y Propeller 0: 1, 0.4: -1 Smooth, 0.8: 1 Smooth, 1.2: -1 Smooth, 1.6: 1 Smooth, 2: -1 Smooth, 2.4: 1 Smooth

        move fly 0.16 loops
          scale-y Propeller 0: 1, 0.08: -1 Smooth, 0.16: 1 Smooth
        """;

    public static FigureArt Of(SKColor colour) => new(
        Text,
        [
            Drawing.Around(new(-140, -100, 126, 84), pen => Body(pen, colour), "Body"),
            Drawing.Around(new(-14, -62, 24, 62), Propeller, "Propeller"),
        ]);

    private static void Body(Pen pen, SKColor colour)
    {
        pen.Line("M44 30L52 60M-92 4L-98 34", 7);
        pen.Body(Shapes.Oval(52, 60, 19), Palette.Coal, () => pen.Dot(52, 60, 7, Palette.Steel));
        pen.Body(Shapes.Oval(-98, 36, 10), Palette.Coal, outline: 4, depth: 3);
        pen.Body(Shapes.Soft(12, "M-122 -4L-136 -78H-104L-70 -20Z"), Palette.Gold);
        // Before the hull, which then covers the lower end of the head: the head reaches down to
        // -22, while the hull's upper edge dips to about -25 there.
        Pilot(pen);
        var hull = "M-126 -18C-80 -28 -40 -36 -22 -36Q4 -14 32 -38C80 -42 114 -30 114 0C114 32 80 42 30 42C-30 42 -90 16 -126 -2Z";
        pen.Body(hull, colour, () =>
        {
            pen.Fill("M-140 -2L130 14V50H-140Z", Palette.Cream);
            pen.Fill(Shapes.Rect(88, -50, 40, 100), Palette.Gold);
        }, depth: 9);
        pen.Shine(60, -26, 14, 5, 0);
        Icons.Gem.Draw(pen.Canvas, -72, -24, 38);
        pen.Body(Shapes.Soft(14, "M-14 6H62L26 54H-50Z"), Palette.Gold);
    }

    private static void Pilot(Pen pen)
    {
        pen.Body(Shapes.Soft(4, "M-14 -36L-58 -58L-50 -42L-60 -32Z"), Palette.Milk, outline: 4, depth: 3);
        pen.Body(Shapes.Oval(2, -52, 27, 30), Palette.Water, () => pen.Fill(Shapes.Rect(-30, -90, 64, 28), Palette.Wood));
        pen.Body(Shapes.Soft(2, "M25 -54L46 -46L24 -38Z"), Palette.Gold, outline: 3.5f, depth: 3);
        pen.Body(Shapes.Oval(13, -58, 11), Palette.Milk, () => pen.Dot(15, -58, 4.5f), outline: 4, depth: 2);
    }

    private static void Propeller(Pen pen)
    {
        pen.Body(Shapes.Oval(4, -29, 8, 28).And(Shapes.Oval(4, 29, 8, 28)), Palette.Plank, outline: 4, depth: 3);
        pen.Body(Shapes.Oval(5, 0, 14, 12), Palette.Steel, outline: 4, depth: 4);
    }
}
