/*
 * Paints a building's yard on the Ground layer: border first, then the surface, then spots for
 * lower levels or paving lines from level 3. It fills its whole area, so anything else on the
 * ground must be drawn after it.
 */
namespace Tessaroon.Art;

/// <summary>The ground that belongs to a building; it gets better with the building.</summary>
public static class Yards
{
    public static void Yard(this Site site, int level, float size = 94)
    {
        var yard = Iso.Lay(Shapes.Rect(-size / 2, -size / 2, size, size, 20));
        var ground = site.Ground;
        var colour = level switch
        {
            1 => Palette.Earth,
            2 => Palette.Light(Palette.Earth, 0.3f),
            _ => Palette.Light(Palette.Stone, 0.4f),
        };
        var edge = level switch
        {
            1 => Palette.Shade(colour, 0.14f),
            2 => Palette.Shade(Palette.Stone, 0.1f),
            _ => Palette.Shade(Palette.Stone, -0.3f),
        };
        // Two strokes under the fill, which hides their inner halves: 3.5 of edge stays visible,
        // with 3 of the translucent line around it.
        ground.Line(yard, 13, Palette.Plum.WithAlpha(64));
        ground.Line(yard, 7, edge);
        ground.Fill(yard, colour);
        ground.Inside(yard, () =>
        {
            // The level is the seed, so a yard looks the same at each drawing. Adding or
            // reordering calls to NextSingle moves the spots.
            var chance = new Random(level);
            if (level < 3)
            {
                for (var i = 0; i < 9; i++)
                {
                    var (x, y) = ((chance.NextSingle() - 0.5f) * size, (chance.NextSingle() - 0.5f) * size);
                    var spot = i % 2 == 0 ? Palette.Shade(colour, 0.12f) : Palette.Light(colour, 0.2f);
                    ground.Fill(Iso.Lay(Shapes.Oval(x, y, 4 + 7 * chance.NextSingle())), spot.WithAlpha(150));
                }
            }
            else
            {
                // Lines at -42 to 42 run past a yard of 94 or less; Inside cuts them at its
                // rounded edge.
                for (var i = -3; i <= 3; i++)
                {
                    ground.Line(Iso.Lay(Shapes.Line(i * 14, -60, i * 14, 60)), 2.4f, Palette.Shade(colour, 0.2f));
                    ground.Line(Iso.Lay(Shapes.Line(-60, i * 14, 60, i * 14)), 2.4f, Palette.Shade(colour, 0.2f));
                }
            }
        });
    }
}
