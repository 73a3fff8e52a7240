namespace Tessaroon.Art;

/// <summary>The convex hull of points.</summary>
public static class Hull
{
    public static SKPath Around(IReadOnlyCollection<SKPoint> points)
    {
        var sorted = points.OrderBy(p => p.X).ThenBy(p => p.Y).ToList();
        return Shapes.Polygon([.. Half(sorted), .. Half(sorted.AsEnumerable().Reverse())]);
    }

    private static List<SKPoint> Half(IEnumerable<SKPoint> sorted)
    {
        var half = new List<SKPoint>();
        foreach (var p in sorted)
        {
            while (half.Count > 1 && Turn(half[^2], half[^1], p) <= 0)
                half.RemoveAt(half.Count - 1);
            half.Add(p);
        }
        return half;
    }

    private static float Turn(SKPoint a, SKPoint b, SKPoint c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
