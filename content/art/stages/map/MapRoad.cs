namespace Tessaroon.Art;

/// <summary>The road from place to place: earth with stepping stones, bright as far as one has come.</summary>
public static class MapRoad
{
    public static void Draw(Ink ink, Mood mood, SKPath[] lands, int open)
    {
        using var all = MapRoute.Road(MapRoute.Places.Length);
        using var won = MapRoute.Road(Math.Min(open, MapRoute.Places.Length));
        Bridges(ink, all, lands);
        using var ground = new SKPath();
        foreach (var land in lands)
            ground.AddPath(land);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(ground, antialias: true);
        ink.Line(all, 66, Ink.Plum.WithAlpha(50));
        ink.Line(all, 52, Ink.Shade(mood.Road, 0.18f));
        ink.Line(all, 40, mood.Road);
        ink.Canvas.Restore();
        Stones(ink, all, Ink.Mix(mood.Road, CityColours.Slate, 0.5f));
        Stones(ink, won, CityColours.Gold);
    }

    static void Stones(Ink ink, SKPath road, SKColor colour)
    {
        using var measure = new SKPathMeasure(road);
        for (var at = 32f; at < measure.Length; at += 64)
            ink.Solid(Flat.Oval(measure.GetPosition(at), 17, 11), colour, 6);
    }

    /// <summary>Planks wherever the road leaves the land.</summary>
    static void Bridges(Ink ink, SKPath road, SKPath[] lands)
    {
        using var measure = new SKPathMeasure(road);
        for (var at = 0f; at < measure.Length; at += 26)
        {
            measure.GetPositionAndTangent(at, out var p, out var t);
            if (!lands.Any(land => land.Contains(p.X - t.X * 26, p.Y - t.Y * 26) && land.Contains(p.X + t.X * 26, p.Y + t.Y * 26)))
                ink.Rod(new SKPoint(p.X - t.Y * 44, p.Y + t.X * 44), new(p.X + t.Y * 44, p.Y - t.X * 44), CityColours.Plank, 20, 5);
        }
    }
}
