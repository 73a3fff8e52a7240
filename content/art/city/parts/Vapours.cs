/*
 * Draws smoke and fog for a site. Smoke paints nothing itself: it adds a Plume to site.Plumes, and
 * Paint turns one such plume into five shaded puffs. Fog skips that list and fills its soft ovals
 * straight onto site.Air.
 */
namespace Tessaroon.Art;

/// <summary>Smoke and fog, which float above the outlines.</summary>
public static class Vapours
{
    public static void Smoke(this Site site, SKPoint from, float size = 1, SKColor? colour = null) =>
        site.Plumes.Add(new(from, size, colour));

    /// <summary>Puffs that grow and thin out on their way up.</summary>
    public static void Paint(Pen pen, Plume plume)
    {
        var from = plume.From;
        var size = plume.Size;
        var puff = plume.Colour ?? Palette.WarmWhite;
        (float X, float Y, float R)[] puffs = [(25, -62, 15), (13, -47, 15), (15, -31, 12.5f), (4, -20, 10.5f), (3, -8, 7.5f)];
        SKPath Ball((float X, float Y, float R) p, float k, float shift) =>
            Shapes.Oval(from.X + (p.X - p.R * shift) * size, from.Y + (p.Y - p.R * shift) * size, p.R * k * size);
        pen.Faded(0.883f, () =>
        {
            // The dark discs of all five puffs go down before any body colour, so where puffs
            // overlap the bodies cover the rims between them.
            foreach (var p in puffs)
                pen.Fill(Ball(p, 1, 0), Palette.Shade(puff, 0.3f));
            foreach (var p in puffs)
                pen.Fill(Ball(p, 0.82f, 0.14f), puff);
            foreach (var p in puffs)
                pen.Fill(Ball(p, 0.5f, 0.34f), Palette.Light(puff, 0.6f));
        });
    }

    /// <summary>A bank of fog without an edge.</summary>
    public static void Fog(this Site site, float width, SKColor colour)
    {
        // The ovals reach from -0.5 to 0.5 of the width, so the bank is as wide as asked before
        // blurring.
        foreach (var (x, y, r) in ((float, float, float)[])[(-0.3f, 0.02f, 0.2f), (0, -0.02f, 0.3f), (0.32f, 0.03f, 0.18f)])
            site.Air.FillSoft(Shapes.Oval(x * width, y * width, r * width, r * width * 0.32f), colour.WithAlpha(150), width * 0.045f);
    }
}
