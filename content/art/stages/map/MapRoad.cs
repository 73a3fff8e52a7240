/*
 * Paints the road of a map in three layers whose order matters: planks first, then earth clipped
 * to the land, so that it covers the planks near a shore, then stones leg by leg. The world map
 * draws the same stones in gold for its trails, so the spacing here moves both.
 */
namespace Tessaroon.Art;

/// <summary>The road from place to place: earth with stepping stones.</summary>
internal static class MapRoad
{
    public static void Draw(Pen pen, Mood mood, MapRoute route)
    {
        using var road = route.Road();
        Bridges(pen, road, route.Lands);
        using var ground = Shapes.Drawn(path =>
        {
            foreach (var land in route.Lands)
                path.AddPath(land);
        });
        pen.Inside(ground, () => Earth(pen, road, mood, width: 40));
        for (var to = 1; to < route.Places.Length; to++)
            Stones(pen, route.Leg(to), Palette.Mix(mood.Road, Palette.Slate, 0.5f));
    }

    public static void Earth(Pen pen, SKPath road, Mood mood, float width)
    {
        pen.Line(road, width + 26, Palette.Plum.WithAlpha(50));
        pen.Line(road, width + 12, Palette.Shade(mood.Road, 0.18f));
        pen.Line(road, width, mood.Road);
    }

    public static void Stones(Pen pen, SKPath leg, SKColor colour)
    {
        using var measure = new SKPathMeasure(leg);
        // Both places stay free of stones: a leg of 300 gets them at 96, 160 and 224, since the
        // next would pass 236.
        for (var at = 96f; at < measure.Length - 64; at += 64)
            pen.Shaded(Shapes.Oval(measure.GetPosition(at), 17, 11), colour, 6);
    }

    /// <summary>Planks wherever the road leaves the land.</summary>
    private static void Bridges(Pen pen, SKPath road, SKPath[] lands)
    {
        using var measure = new SKPathMeasure(road);
        for (var at = 0f; at < measure.Length; at += 26)
        {
            measure.GetPositionAndTangent(at, out var p, out var t);
            // One and the same plate must hold the points 26 before and 26 behind, so planks begin
            // a little inside the shore.
            if (!lands.Any(land => land.Contains(p.X - t.X * 26, p.Y - t.Y * 26) && land.Contains(p.X + t.X * 26, p.Y + t.Y * 26)))
                pen.Rod(new SKPoint(p.X - t.Y * 44, p.Y + t.X * 44), new(p.X + t.Y * 44, p.Y - t.X * 44), Palette.Plank, 20, 5);
        }
    }
}
