/*
 * Paints a medal, lets the caller paint a crew on it, and closes with a ribbon of stars. Draw
 * scales everything by tier and hands over to Medal, which paints rim, field, crew and ribbon in
 * that order. The crew usually calls Figure, which clips a person against the same Field path that
 * bounds the medal's background. Field is shared by all badges, so it must not be transformed or
 * disposed.
 */
namespace Tessaroon.Art;

/// <summary>The medal behind a troop: a colour for the kind, a metal and stars for the tier.</summary>
public static class TroopBadge
{
    private static readonly SKPath Field = Shapes.Oval(100, 100, 78);

    /// <summary>The more a tier adds around the medal, the smaller the medal.</summary>
    public static void Draw(Pen pen, SKColor kind, int tier, Action crew)
    {
        // Gives 0.965, 0.91 and 0.855 for tiers 1 to 3. The offsets below keep the point (100,
        // 197) in place, so the medal shrinks towards its foot.
        var size = 1.02f - 0.055f * tier;
        pen.Place(100 - 100 * size, 197 - 197 * size, () => Medal(pen, kind, tier, crew), size);
    }

    private static void Medal(Pen pen, SKColor kind, int tier, Action crew)
    {
        var metal = tier switch { 1 => Palette.Wood, 2 => SKColor.Parse("#B4C3D4"), _ => Palette.Gold };
        if (tier == 3)
        {
            // The leaves come before the rim, which covers their stems.
            pen.Twice(100, () =>
            {
                foreach (var (y, degrees) in new[] { (150, 52f), (126, 36f), (100, 22f) })
                {
                    pen.Place(84, y, () =>
                        pen.Body("M-8 4C-12 -10 -6 -24 6 -32C16 -20 16 -8 9 4Z", Palette.Light(metal, 0.3f), depth: 4), degrees: degrees);
                }
            });
        }
        var rim = tier switch
        {
            1 => Shapes.Oval(100, 100, 91),
            2 => Shapes.Star(100, 100, 95, 88, 12, 6),
            _ => Shapes.Star(100, 100, 95, 88, 16, 6),
        };
        pen.Body(rim, metal, depth: 7);
        pen.Inside(Field, () =>
        {
            pen.Canvas.DrawColor(kind);
            pen.Rays(100, 110, 150, 12, Palette.Light(kind, 0.25f), 8);
            pen.Fill(Shapes.Oval(100, 104, 52), Palette.Light(kind, 0.45f));
            pen.Fill("M0 158C60 144 140 144 200 158V200H0Z", Palette.Shade(kind, 0.24f));
        });
        // Follows the fill to cover its clipped edge. The crew is painted outside that clip, so
        // heads can rise over the rim, and the ribbon then hides the lower bodies.
        pen.Line(Field, 5);
        crew();
        Ribbon(pen, kind, tier);
    }

    /// <summary>
    /// Bodies stay in the medal; heads and what is held grow out of it. Whoever stands behind shows head and shoulders only.
    /// </summary>
    public static void Figure(Pen pen, Person who, float x, float feet, float scale, bool behind = false)
    {
        using var shadow = SKImageFilter.CreateDropShadow(4, 4, 0, 0, Palette.Plum.WithAlpha(80));
        using var layer = new SKPaint { ImageFilter = shadow };
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new(-20, -20, 220, 172));
        // One layer for the whole figure gives one shadow; a shadow per bone would fall on the
        // figure's own parts.
        pen.Canvas.SaveLayer(layer);
        new Figure(who).Draw(pen.Canvas, who.Portrait.At(0), (bone, draw) =>
        {
            if (behind && bone is not (Bone.Head or Bone.BackHair or Bone.Torso)) return;
            // The clip has to precede the move and scale, since Field is in badge coordinates.
            // Each bone must start from a fresh canvas state, or clips and moves would add up.
            if (bone is not (Bone.Head or Bone.BackHair or Bone.LeftTool or Bone.LeftHand))
                pen.Canvas.ClipPath(Field, antialias: true);
            pen.Canvas.Translate(x, feet);
            pen.Canvas.Scale(scale);
            draw();
        });
        // The first Restore merges the layer with its shadow, the second lifts the rectangle's
        // clip.
        pen.Canvas.Restore();
        pen.Canvas.Restore();
    }

    private static void Ribbon(Pen pen, SKColor kind, int tier)
    {
        pen.Body("M40 158C80 168 120 168 160 158L164 188C124 200 76 200 36 188Z", Palette.Shade(kind, 0.12f), depth: 5);
        for (var i = 0; i < tier; i++)
        {
            // Centres the row on x 100: two stars stand at 83 and 117, three at 66, 100 and 134.
            // The 2f keeps the half step for even tiers.
            pen.Place(100 + (i - (tier - 1) / 2f) * 34, 179, () =>
                pen.Body(Shapes.Star(0, 0, 14, 7.5f, softness: 2), tier == 1 ? Palette.Cream : Palette.Gold, outline: 4, depth: 3));
        }
    }
}
