/*
 * Makes the bird as a FigureArt: a text with bones, slots and moves, plus eight pictures that the
 * text calls by name. Figure replaces the two placeholders with wing meshes from WingMesh and
 * pairs each picture with a frame around its bone's origin. The text measures y upwards, the
 * pictures measure it downwards, so a height changes sign between them. Figure is computed anew on
 * each read.
 */
namespace Tessaroon.Art;

/// <summary>The plump bluebird of the city, about 90 high and looking right. It sits, pecks, and flies on wings that bend.</summary>
public static class Bird
{
    /// <summary>
    /// Slots are listed from back to front, which is why the far wing comes early and the near wing
    /// last. In the looping moves each track ends on the value it started with, so the repeat does
    /// not jump; keep first and last keys equal. The peck cues at 0.26 and 0.5 match the two
    /// moments when the body is turned furthest down, at -50. The placeholders stand at the start
    /// of their lines because the mesh text brings its own indent.
    /// </summary>
    private const string Text = """
        bone Ground
        bone Legs at 0 20
        bone Body at 0 36
        bone Tail in Body at -24 2
        bone Head in Body at 14 16
        bone FarWing in Body at 12 12 turn 20 scale 0.6 0.6
        bone FarTip in FarWing at -34 0
        bone Wing in Body at 4 6 turn 14 scale 0.66 0.8
        bone Tip in Wing at -34 0

        slot Shadow on Ground
          picture Shadow
        slot FarWing on FarWing
          mesh FarWing
        {far}
        slot Legs on Legs
          picture Legs
        slot Tail on Tail
          picture Tail
        slot Body on Body
          picture Body
        slot Head on Head
          picture Head
          picture Blinking
        slot Wing on Wing
          mesh Wing
        {near}

        move sit 3.2 loops
          scale-y Body 0: 1, 0.8: 1.03 Smooth, 1.6: 1 Smooth, 2.4: 1.03 Smooth, 3.2: 1 Smooth
          turn Head 0: 0, 0.7: 0, 0.82: 16 OutBack, 1.5: 16, 1.62: -10 OutBack, 2.5: -10, 2.64: 0 OutBack
          turn Tail 0: 0, 1.5: 0, 1.58: -22 OutSine, 1.9: 0 OutBack, 2.8: 0, 2.88: -14 OutSine, 3.2: 0 OutBack
          show Head 0: Head, 1.1: Blinking, 1.22: Head, 2.9: Blinking, 3.02: Head

        move peck 0.9
          turn Body 0: 0, 0.12: 6 OutSine, 0.26: -50 InSine, 0.38: -32 OutSine, 0.5: -50 InSine, 0.9: 0 OutBack
          y Body 0: 36, 0.12: 38, 0.26: 32, 0.5: 32, 0.8: 36 Smooth
          turn Head 0: 0, 0.12: 8, 0.26: -20 InSine, 0.38: -4, 0.5: -20 InSine, 0.8: 0 Smooth
          x Head 0: 14, 0.12: 13, 0.26: 22, 0.38: 17, 0.5: 22, 0.8: 14 Smooth
          turn Tail 0: 0, 0.3: -12 Smooth, 0.4: 4 Smooth, 0.54: -12 Smooth, 0.9: 0 Smooth
          show Head 0: Head, 0.2: Blinking, 0.58: Head
          cue peck at 0.26
          cue peck at 0.5

        move fly 0.44 loops
          alpha Shadow 0: 0
          y Body 0: 34, 0.24: 42 Smooth, 0.44: 34 Smooth
          turn Body 0: -10, 0.2: -5 Smooth, 0.44: -10 Smooth
          x Head 0: 22
          y Head 0: 12
          turn Head 0: 8, 0.2: 3 Smooth, 0.44: 8 Smooth
          turn Tail 0: 26, 0.24: 12 Smooth, 0.44: 26 Smooth
          x Legs 0: -8
          y Legs 0: 20, 0.24: 28 Smooth, 0.44: 20 Smooth
          turn Legs 0: -62
          x Wing 0: -3
          turn Wing 0: -62, 0.2: 72 Smooth, 0.44: -62 Smooth
          turn Tip 0: 0, 0.1: -34 Smooth, 0.32: 32 Smooth, 0.44: 0 InSine
          scale-x Wing 0: 1, 0.1: 0.8 Smooth, 0.2: 0.95 Smooth, 0.32: 0.75 Smooth, 0.44: 1 Smooth
          scale-y Wing 0: 1
          turn FarWing 0: -88, 0.2: 92 Smooth, 0.44: -88 Smooth
          turn FarTip 0: 0, 0.1: -34 Smooth, 0.32: 32 Smooth, 0.44: 0 InSine
          scale-x FarWing 0: 0.92, 0.1: 0.6 Smooth, 0.2: 0.95 Smooth, 0.32: 0.6 Smooth, 0.44: 0.92 Smooth
          scale-y FarWing 0: 0.9
        """;

    /// <summary>
    /// Shared by tail, body and head. The wing asks for 5.5 instead, because its bone shrinks it by
    /// 0.66 and 0.8, leaving a line of about 3.6 to 4.4.
    /// </summary>
    private const float Outline = 4.5f;

    /// <summary>
    /// Left, top, right and bottom with y downwards. Both wing pictures and the mesh use this
    /// frame, so the mesh points lie on the pictures' edges.
    /// </summary>
    private static readonly SKRectI WingFrame = new(-80, -22, 16, 26);

    /// <summary>
    /// The names given here must match those in the text. Head and Blinking share one frame, so
    /// switching between them moves nothing but the eye.
    /// </summary>
    public static FigureArt Figure => new(
        Text.Replace("{far}", WingMesh("FarWing", "FarTip")).Replace("{near}", WingMesh("Wing", "Tip")),
        [
            Drawing.Around(new(-30, -12, 30, 10), pen => pen.Fill(Shapes.Oval(0, -1, 27, 8), Palette.Plum.WithAlpha(64)), "Shadow"),
            Drawing.Around(new(-18, -6, 26, 26), Legs, "Legs"),
            Drawing.Around(new(-42, -32, 14, 16), Tail, "Tail"),
            Drawing.Around(new(-38, -30, 36, 30), Body, "Body"),
            Drawing.Around(new(-24, -50, 46, 16), pen => Head(pen, blinks: false), "Head"),
            Drawing.Around(new(-24, -50, 46, 16), pen => Head(pen, blinks: true), "Blinking"),
            Drawing.Around(WingFrame, pen => Wing(pen, Palette.Blue), "Wing"),
            Drawing.Around(WingFrame, pen => Wing(pen, Palette.Shade(Palette.Blue)), "FarWing"),
        ]);

    /// <summary>A strip of five fields along the wing, which follow the tip the more, the further out they lie.</summary>
    private static string WingMesh(string shoulder, string tip)
    {
        (int X, int Tip)[] ribs = [(WingFrame.Right, 0), (-12, 0), (-26, 1), (-40, 3), (-54, 4), (WingFrame.Left, 4)];
        // Each rib gives an upper point, then a lower one, and its two weights add up to 4. The
        // rib at -40 begins with "point -40 22 Wing 1 Tip 3". The tip bone sits at -34, between
        // the ribs weighted 1 and 3, so the bend is spread out there instead of making a crease.
        var points = ribs.SelectMany(rib => new[] { -WingFrame.Top, -WingFrame.Bottom }
            .Select(y => FormattableString.Invariant($"    point {rib.X} {y} {shoulder} {4 - rib.Tip} {tip} {rib.Tip}\n")));
        // Six ribs make 12 points and 10 triangles, from 0 1 2 to 9 10 11. Neighbouring triangles
        // share two points, which works only while every rib adds exactly two points in the same
        // order.
        return string.Concat(points) + "    triangles"
            + string.Concat(Enumerable.Range(0, 2 * ribs.Length - 2).Select(i => $" {i} {i + 1} {i + 2}"));
    }

    private static void Legs(Pen pen)
    {
        // The wide stroke stays visible as a rim of 3 around the orange one.
        foreach (var leg in new[] { "M8 0V18H18", "M-6 0V19H4M-6 19H-11" })
        {
            pen.Line(leg, 10);
            pen.Line(leg, 4, Palette.Orange);
        }
    }

    /// <summary>
    /// The root reaches about 17 units behind the body's left end at rest. The body's slot comes
    /// later and hides it, so the tail can turn without showing a gap.
    /// </summary>
    private static void Tail(Pen pen) => pen.Body(
        "M8 -8L-22 -25C-30 -28 -34 -20 -29 -15C-38 -14 -38 -4 -30 -2L6 10Z",
        Palette.Blue, () => pen.Seam("M-29 -15L-14 -7"), Outline, depth: 5);

    private static void Body(Pen pen) => pen.Body(
        "M-33 -8C-20 -12 -14 -25 4 -25C22 -25 31 -12 31 1C31 16 18 25 1 25C-18 25 -30 12 -33 -8Z",
        Palette.Water,
        () =>
        {
            pen.Fill(Shapes.Oval(12, 17, 25, 16), Palette.Cream);
            // Painted after the cream belly, so orange wins where the two overlap.
            pen.Fill(Shapes.Oval(25, -2, 15, 17), Palette.Orange);
        },
        Outline,
        depth: 6);

    private static void Head(Pen pen, bool blinks)
    {
        // The tuft starts inside the skull and joins it in one shape, which gets a single outline.
        var tuft = Shapes.Svg("M-6 -26C-14 -32 -16 -38 -12 -40C-8 -41 -4 -37 -2 -35C-2 -44 4 -48 7 -43C9 -39 10 -34 10 -28Z");
        // The orange bib belongs with the breast: at rest the head sits 14 right and 16 up, so the
        // bib's centre falls on (31, -11) in the body's picture, next to the orange at (25, -2).
        pen.Body(Shapes.Oval(4, -11, 23, 22).And(tuft),
            Palette.Water, () => pen.Fill(Shapes.Oval(17, 5, 17, 11), Palette.Orange), Outline, depth: 5);
        pen.Body(Shapes.Soft(2, "M23 -16L42 -8L23 -1Z"), Palette.Gold, outline: 3.5f, depth: 3);
        pen.Shine(-7, -21, 6, 3.5f);
        // The closed lid replaces the eye, so the method must leave before the eye is painted.
        if (blinks)
        {
            pen.Seam("M6 -14Q12 -9 17 -14", 3.5f);
            return;
        }

        pen.Fill(Shapes.Oval(12, -15, 5, 6), Palette.Plum);
        pen.Dot(10.5f, -17.5f, 2, SKColors.White);
    }

    private static void Wing(Pen pen, SKColor colour) => pen.Body(
        "M11 0C11 -14 -4 -17 -20 -16C-40 -15 -58 -14 -71 -10C-78 -6 -73 2 -62 2"
        + "C-66 10 -56 14 -46 10C-46 19 -36 21 -28 17C-12 23 11 16 11 0Z",
        colour,
        () =>
        {
            pen.Fill(Shapes.Oval(-4, -2, 22, 15), Palette.Light(colour, 0.25f));
            // The seams start at (-62, 2) and (-46, 10), the notches between the feathers in the
            // outline, and have to move with them.
            pen.Seam("M-62 2L-44 -2M-46 10L-32 4");
        },
        outline: 5.5f,
        depth: 6);
}
