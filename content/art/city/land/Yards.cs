namespace Tessaroon.Art;

/// <summary>The ground that belongs to a building; it gets better with the building.</summary>
public static class Yards
{
    public static void Yard(this Site site, int level, float size = 94)
    {
        var yard = Iso.Lay(Flat.Rect(-size / 2, -size / 2, size, size, 20));
        var ground = site.Ground;
        var colour = level switch
        {
            1 => CityColours.Earth,
            2 => Ink.Light(CityColours.Earth, 0.3f),
            _ => Ink.Light(CityColours.Stone, 0.4f),
        };
        ground.Line(yard, 13, Ink.Plum.WithAlpha(64));
        ground.Line(yard, 7, level == 1 ? Ink.Shade(colour, 0.14f) : Ink.Shade(CityColours.Stone, level == 2 ? 0.1f : -0.3f));
        ground.Fill(yard, colour);
        ground.Canvas.Save();
        ground.Canvas.ClipPath(yard, antialias: true);
        var chance = new Random(level);
        if (level < 3)
            for (var i = 0; i < 9; i++)
            {
                var (x, y) = ((chance.NextSingle() - 0.5f) * size, (chance.NextSingle() - 0.5f) * size);
                var spot = i % 2 == 0 ? Ink.Shade(colour, 0.12f) : Ink.Light(colour, 0.2f);
                ground.Fill(Iso.Lay(Flat.Round(x, y, 4 + 7 * chance.NextSingle())), spot.WithAlpha(150));
            }
        else
            for (var i = -3; i <= 3; i++)
            {
                ground.Line(Iso.Lay(Flat.Line(i * 14, -60, i * 14, 60)), 2.4f, Ink.Shade(colour, 0.2f));
                ground.Line(Iso.Lay(Flat.Line(-60, i * 14, 60, i * 14)), 2.4f, Ink.Shade(colour, 0.2f));
            }
        ground.Canvas.Restore();
    }
}
