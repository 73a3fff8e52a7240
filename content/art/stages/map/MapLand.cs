/*
 * Paints the parts of a map that lie under its roads and plants. For land, Shallows comes before
 * Plate, as the plate must cover the inner half of the water lines. Both use the same thickness,
 * so the water meets the foot of the plate and not its upper edge. Random numbers start from fixed
 * seeds, so a picture comes out the same each time.
 */
namespace Tessaroon.Art;

/// <summary>Sea and thick plates of land for maps, each region in its own tone.</summary>
public static class MapLand
{
    private const float Thick = 34;

    /// <summary>A square of ripples that fits to itself on all sides.</summary>
    public static void Waves(Pen pen, float side)
    {
        const int Rows = 4;
        var chance = new Random(3);
        for (var i = 0; i < Rows; i++)
        {
            // The shares run 0, 0.38, 0.76, 0.14, which scatters the rows sideways. A wave reaches
            // at most 44 from its middle, and the middle stays 60 from the sides, so no ripple is
            // cut at the seam.
            var x = 60 + (side - 120) * (i * 0.38f % 1);
            var y = side * (i + 0.5f) / Rows;
            var w = 22 + 22 * chance.NextSingle();
            using var wave = Shapes.Drawn(path =>
            {
                path.MoveTo(x - w, y);
                path.QuadTo(x - w / 2, y - 12, x, y);
                path.QuadTo(x + w / 2, y + 12, x + w, y);
            });
            pen.Line(wave, 7, SKColors.White.WithAlpha(80));
        }
    }

    /// <summary>The bright water around the lands. The sea itself is a colour that the game lays under it.</summary>
    public static void Shallows(Pen pen, Mood mood, SKPath[] lands)
    {
        using var feet = Shapes.Drawn(path =>
        {
            foreach (var land in lands)
                path.AddPath(land, 0, Thick);
        });
        // From the widest to the narrowest, so that each line leaves only the outer part of the
        // one before in view.
        pen.Line(feet, 130, mood.Shallow.WithAlpha(76));
        pen.Line(feet, 84, mood.Shallow.WithAlpha(128));
        pen.Line(feet, 40, mood.Shallow);
        pen.Line(feet, 22, SKColors.White.WithAlpha(220));
    }

    public static void Plate(Pen pen, SKPath land, SKColor tone, SKColor bank, int seed)
    {
        // The depths fall from 34 to 30, 20.4 and 8.5, so each layer leaves the foot of the deeper
        // one visible as a band. Another order would bury the thinner bands.
        pen.Sink(land, Thick, Palette.Plum, outline: 12, step: 4);
        pen.Sink(land, Thick - 4, Palette.Shade(bank, 0.3f), step: 4);
        pen.Sink(land, Thick * 0.6f, bank, step: 4);
        pen.Sink(land, Thick * 0.25f, Palette.Shade(tone, 0.3f), step: 4);
        pen.Line(land, 10);
        pen.Fill(land, tone);
        pen.Inside(land, () =>
        {
            Patches(pen, land.Bounds, tone, seed);
            // Clipped to the land, only the inner 9 of the 18 show. It follows the patches so that
            // they don't cover this bright edge.
            pen.Line(land, 18, Palette.Light(tone, 0.45f));
        });
    }

    public static void Pond(Pen pen, float x, float y, float half, Mood mood)
    {
        // Gives the same shore at another size, moved down if asked. Water moved down bares more
        // of the bank at the far side: with half 100 the bank's top point is 47.8 above y, that of
        // the shallows only 38.1.
        SKPath Shore(float size, float down = 0)
        {
            var r = half * size;
            return Shapes.Smooth(new(x - r, y + down), new(x - r * 0.3f, y - r * 0.46f + down), new(x + r * 0.6f, y - r * 0.4f + down),
                new(x + r, y + r * 0.1f + down), new(x + r * 0.1f, y + r * 0.5f + down));
        }
        pen.Line(Shore(1), 16);
        pen.Fill(Shore(1.04f), mood.Bank);
        pen.Fill(Shore(0.98f, 7), mood.Shallow);
        pen.Fill(Shore(0.82f, 9), mood.Sea);
        pen.Line(Shapes.Line(x - half * 0.3f, y + 2, x + half * 0.1f, y + 2), 7, Palette.Light(mood.Sea, 0.6f));
    }

    /// <summary>
    /// Spreads over the whole box, also beyond the shore, and so relies on the caller's clip. Each
    /// NextSingle call moves the sequence on, so one more call in the first loop changes the places
    /// of everything after it.
    /// </summary>
    private static void Patches(Pen pen, SKRect box, SKColor tone, int seed)
    {
        var chance = new Random(seed);
        SKPoint Anywhere() => new(box.Left + box.Width * chance.NextSingle(), box.Top + box.Height * chance.NextSingle());
        for (var i = 0; i < 26; i++)
        {
            var r = 70 + 130 * chance.NextSingle();
            pen.Fill(Shapes.Oval(Anywhere(), r, r * 0.45f),
                (i % 2 == 0 ? Palette.Light(tone, 0.3f) : Palette.Shade(tone, 0.1f)).WithAlpha(120));
        }
        for (var i = 0; i < 60; i++)
        {
            var p = Anywhere();
            pen.Line(
                Shapes.Lines(new(p.X - 12, p.Y - 9), new(p.X - 3, p.Y), new(p.X + 1, p.Y - 15), new(p.X + 4, p.Y), new(p.X + 13, p.Y - 8)),
                5, Palette.Shade(tone, 0.2f));
        }
    }
}
