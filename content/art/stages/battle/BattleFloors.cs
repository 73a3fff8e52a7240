/*
 * Offers ground patterns that take a pen and the colour of the land, the form that
 * BattleStage.Floor asks for. BattleGround.Field calls the chosen one between its patches and the
 * lane. Cobbles lays its rows itself, while the other patterns hand Scatter a drawing step that
 * receives place, size and index.
 */
namespace Tessaroon.Art;

/// <summary>Patterns for the ground of battles: tone on tone, so that fighters stand out.</summary>
public static class BattleFloors
{
    private const float Width = BattleStage.Width, Back = BattleStage.Back, Edge = BattleStage.Edge;

    public static void Grass(Pen pen, SKColor land) => Scatter(64, (x, y, size, i) =>
    {
        // Of 64 places 16 get a flower, 8 cream and 8 gold; the rest get a tuft of grass.
        if (i % 4 == 0)
        {
            foreach (var (dx, dy) in ((float, float)[])[(-7, 0), (7, 0), (0, -6), (0, 6)])
                pen.Fill(Shapes.Oval(x + dx * size, y + dy * size, 5 * size), i % 8 == 0 ? Palette.Cream : Palette.Gold);
        }
        else
        {
            pen.Line(Shapes.Lines(new(x - 13 * size, y - 10 * size), new(x - 3 * size, y),
                new(x, y - 17 * size), new(x + 4 * size, y), new(x + 13 * size, y - 9 * size)),
                6 * size, Palette.Shade(land, 0.2f));
        }
    });

    /// <summary>Rows of paving that grow towards the player, with gaps.</summary>
    public static void Cobbles(Pen pen, SKColor land)
    {
        var chance = new Random(5);
        // y moves by the old height before height grows, so rows touch without overlapping: they
        // start at 900, 918 and about 937.4.
        for (float y = Back - 60, height = 18; y < Edge; y += height, height *= 1.075f)
        {
            // A row starts at a random point up to three heights left of the picture, so joints do
            // not line up.
            for (var x = -height * 3 * chance.NextSingle(); x < Width; x += height * 2.5f)
            {
                if (chance.Next(7) > 0)
                    pen.Fill(Shapes.Rect(x + 3, y + 2, height * 2.5f - 6, height - 5, height * 0.3f), WallFinish.Vary(land, chance, 0.2f));
            }
        }
    }

    public static void Ripples(Pen pen, SKColor land) => Scatter(54, (x, y, size, i) =>
    {
        using var wave = Shapes.Drawn(path =>
        {
            path.MoveTo(x - 70 * size, y);
            path.CubicTo(x - 30 * size, y - 18 * size, x, y + 12 * size, x + 70 * size, y - 5 * size);
        });
        pen.Line(wave, 7 * size, i % 2 == 0 ? Palette.Shade(land, 0.12f) : Palette.Light(land, 0.4f));
    });

    public static void Drifts(Pen pen, SKColor land) => Scatter(40, (x, y, size, i) =>
    {
        // The bluish oval goes first; the white one, a little smaller and shifted up and left,
        // leaves it showing as a shaded rim.
        pen.Fill(Shapes.Oval(new(x, y), 64 * size, 13 * size), Palette.Mix(land, Palette.Blue, 0.16f));
        pen.Fill(Shapes.Oval(new(x - 5 * size, y - 6 * size), 62 * size, 12 * size), SKColors.White);
    });

    public static void Roots(Pen pen, SKColor land) => Scatter(46, (x, y, size, i) =>
    {
        if (i % 3 == 0)
        {
            pen.Fill(Shapes.Oval(new(x, y), 54 * size, 12 * size), SKColor.Parse("#8FE08A").WithAlpha(36));
        }
        else
        {
            pen.Line(Shapes.Lines(new(x, y), new(x + 22 * size, y + 6 * size),
                new(x + 34 * size, y + 18 * size), new(x + 58 * size, y + 20 * size)),
                5 * size, Palette.Shade(land, 0.3f));
        }
    });

    /// <summary>Spreads small things over the field; they grow towards the player.</summary>
    private static void Scatter(int count, Action<float, float, float, int> draw)
    {
        // The seed is the count, so a new count also deals new places.
        var chance = new Random(count);
        for (var i = 0; i < count; i++)
        {
            // One depth sets both place and size: 0.5 gives y 1235 and size 0.9.
            var depth = chance.NextSingle();
            draw(Width * chance.NextSingle(), Back - 30 + (Edge - Back) * depth, 0.6f + 0.6f * depth, i);
        }
    }
}
