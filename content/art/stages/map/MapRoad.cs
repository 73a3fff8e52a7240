namespace Tessaroon.Art;

/// <summary>The road from place to place: earth with stepping stones, bright as far as one has come.</summary>
public static class MapRoad
{
    public static void Draw(Pen pen, Mood mood, SKPath[] lands, int open)
    {
        using var all = MapRoute.Road(MapRoute.Places.Length);
        using var won = MapRoute.Road(Math.Min(open, MapRoute.Places.Length));
        Bridges(pen, all, lands);
        using var ground = new SKPath();
        foreach (var land in lands)
            ground.AddPath(land);
        pen.Inside(ground, () =>
        {
            pen.Line(all, 66, Palette.Plum.WithAlpha(50));
            pen.Line(all, 52, Palette.Shade(mood.Road, 0.18f));
            pen.Line(all, 40, mood.Road);
        });
        Stones(pen, all, Palette.Mix(mood.Road, Palette.Slate, 0.5f));
        Stones(pen, won, Palette.Gold);
    }

    private static void Stones(Pen pen, SKPath road, SKColor colour)
    {
        using var measure = new SKPathMeasure(road);
        for (var at = 32f; at < measure.Length; at += 64)
            pen.Shaded(Shapes.Oval(measure.GetPosition(at), 17, 11), colour, 6);
    }

    /// <summary>Planks wherever the road leaves the land.</summary>
    private static void Bridges(Pen pen, SKPath road, SKPath[] lands)
    {
        using var measure = new SKPathMeasure(road);
        for (var at = 0f; at < measure.Length; at += 26)
        {
            measure.GetPositionAndTangent(at, out var p, out var t);
            if (!lands.Any(land => land.Contains(p.X - t.X * 26, p.Y - t.Y * 26) && land.Contains(p.X + t.X * 26, p.Y + t.Y * 26)))
                pen.Rod(new SKPoint(p.X - t.Y * 44, p.Y + t.X * 44), new(p.X + t.Y * 44, p.Y - t.X * 44), Palette.Plank, 20, 5);
        }
    }
}
