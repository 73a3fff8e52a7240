/*
 * Builds wall materials as Finish functions. Each factory only captures its colours and measures;
 * the drawing happens when the returned function is given a surface. It then lays Base over the
 * whole sheet first, because that fill would hide anything drawn earlier, and adds its pattern in
 * u along the wall and v up from the foot. Planks, Stones and Plaster take their irregularity from
 * Chance.
 */
namespace Tessaroon.Art;

/// <summary>Materials for walls.</summary>
public static class WallFinish
{
    public static Finish Plain(SKColor colour) => side => side.Base(colour);

    /// <summary>Upright boards of uneven tone.</summary>
    public static Finish Planks(SKColor colour, float board = 8) => side =>
    {
        side.Base(colour);
        // The seed comes from the size: a wall of 40 by 30 gets 1450 and looks the same when drawn
        // again. An extra draw in the loop would change the boards after it.
        var chance = side.Chance();
        // The step must be above zero or the loop would not end. A width of 20 with boards of 8
        // gives boards at 0, 8 and 16, the last reaching to 24.
        for (var u = 0f; u < side.Width; u += board)
        {
            side.Fill(Shapes.Rect(u, 0, board, side.Height), Vary(colour, chance, 0.12f).WithAlpha(150));
            side.Line(Shapes.Line(u, 0, u, side.Height), 2, side.Tone(Palette.Shade(colour, 0.4f)));
        }
    };

    /// <summary>Round logs lying on each other.</summary>
    public static Finish Logs(SKColor colour, float log = 8) => side =>
    {
        side.Base(colour);
        for (var v = 0f; v < side.Height; v += log)
        {
            // Shade below and light above make the log round: with logs of 8, shade fills 0 to
            // 3.04 and light 5.44 to 7.04, with the base colour between.
            side.Fill(Shapes.Rect(0, v, side.Width, log * 0.38f), Palette.Shade(colour, 0.28f));
            side.Fill(Shapes.Rect(0, v + log * 0.68f, side.Width, log * 0.2f), Palette.Light(colour, 0.22f));
            side.Line(Shapes.Line(0, v, side.Width, v), 2.2f, side.Tone(Palette.Shade(colour, 0.6f)));
        }
    };

    /// <summary>Big dressed stones, some of them standing out.</summary>
    public static Finish Stones(SKColor colour, float size = 9) => side =>
    {
        side.Base(colour);
        var chance = side.Chance();
        for (var row = 0; row * size < side.Height; row++)
        {
            // Each row starts up to one size left of the wall, which staggers the joints. The
            // narrowest stone is 1.2 sizes wide, so the first one still reaches past the edge.
            for (var u = -size * chance.NextSingle(); u < side.Width;)
            {
                var w = size * (1.2f + 0.9f * chance.NextSingle());
                var stone = Shapes.Rect(u + 0.7f, row * size + 0.7f, w - 1.4f, size - 1.4f, 2);
                side.Fill(stone, Vary(colour, chance, 0.16f));
                if (chance.Next(3) == 0)
                    side.Line(stone, 1.8f, side.Tone(Palette.Shade(colour, 0.32f)));
                u += w;
            }
        }
    };

    /// <summary>Smooth plaster with a few bricks showing through.</summary>
    public static Finish Plaster(SKColor colour, SKColor brick, int patches = 2) => side =>
    {
        side.Base(colour);
        var chance = side.Chance();
        for (var i = 0; i < patches; i++)
        {
            var u = side.Width * (0.08f + 0.8f * chance.NextSingle());
            var v = side.Height * (0.1f + 0.6f * chance.NextSingle());
            // The bricks are shifted by 0, 3.5 and 2, so their joints do not line up, and a step
            // of 3.6 leaves 0.7 of plaster between courses.
            for (var n = 0; n < 3; n++)
                side.Fill(Shapes.Rect(u + (n == 1 ? 3.5f : n), v + n * 3.6f, 6.5f, 2.9f, 0.8f), brick);
        }
    };

    /// <summary>Plaster between heavy beams.</summary>
    public static Finish Timber(SKColor plaster, SKColor wood, int bays = 2) => side =>
    {
        side.Base(plaster);
        var w = side.Width;
        var h = side.Height;
        // Two bays need three posts, at 0, half and full width. The count must be at least 1,
        // since it is also the divisor.
        for (var i = 0; i <= bays; i++)
            Beam(side, wood, w * i / bays, 0, w * i / bays, h);
        Beam(side, wood, 0, h - 1, w, h - 1);
        Beam(side, wood, 0, 1, w, 1);
    };

    /// <summary>Plates with a lighter band and rivets big enough to see.</summary>
    public static Finish Metal(SKColor colour, float plate = 18) => side =>
    {
        side.Base(colour);
        // Stopping one unit short keeps a seam from landing on the right edge.
        for (var u = 0f; u < side.Width - 1; u += plate)
        {
            side.Line(Shapes.Line(u, 0, u, side.Height), 2, side.Tone(Palette.Shade(colour, 0.45f)));
            foreach (var v in (float[])[3, side.Height - 3])
                side.Fill(Shapes.Oval(u + 3, v, 1.2f), Palette.Light(colour, 0.4f));
        }
    };

    public static void Base(this Surface side, SKColor colour) =>
        side.Pen.FillShaded(side.Map(side.Sheet()), side.Tone(colour));

    /// <summary>Random numbers that are the same each time for walls of the same size.</summary>
    public static Random Chance(this Surface side) => new((int)(side.Width * 31 + side.Height * 7));

    /// <summary>
    /// Both branches take two draws, so the numbers that follow do not depend on whether the colour
    /// went lighter or darker.
    /// </summary>
    public static SKColor Vary(SKColor colour, Random chance, float by) =>
        chance.Next(2) == 0 ? Palette.Light(colour, by * chance.NextSingle()) : Palette.Shade(colour, by * chance.NextSingle());

    private static void Beam(Surface side, SKColor wood, float u1, float v1, float u2, float v2)
    {
        var beam = Shapes.Line(u1, v1, u2, v2);
        // The wider line goes first and stays visible as a rim of 1.75 on both sides of the wood.
        side.Line(beam, 8.5f);
        side.Line(beam, 5, side.Tone(wood));
    }
}
