namespace Tessaroon.Engine;

/// <summary>A stroke with smooth edges through points in the object's own space.</summary>
public sealed class Line : Graphic
{
    /// <summary>The tip of a sharp bend reaches no further than this many half thicknesses.</summary>
    private const float LongestTip = 3;

    public List<Vector2> Points { get; set; } = [];
    public float Thickness { get; set; } = 4;

    /// <summary>Leads from the last point back to the first.</summary>
    public bool Closed { get; set; }

    private int SegmentCount => Closed && Points.Count > 2 ? Points.Count : Points.Count - 1;

    public override bool Hits(Vector2 local)
    {
        for (var i = 0; i < SegmentCount; i++)
        {
            var along = Math.Clamp(Vector2.Dot(local - Points[i], Direction(i)), 0, Vector2.Distance(Points[i], Next(i)));
            if (Vector2.Distance(local, Points[i] + Direction(i) * along) <= Thickness / 2) return true;
        }
        return false;
    }

    public override void Draw(Brush brush)
    {
        if (Thickness <= 0 || brush.PixelsPerUnit <= 0) return;

        // The edges fade over one real pixel; a line thinner than that grows pale instead of breaking up.
        var pixel = 1 / brush.PixelsPerUnit;
        var core = Math.Max(Thickness - pixel, 0) / 2;
        var solid = Colour.White.WithAlpha(Math.Min(Thickness / pixel, 1));
        ReadOnlySpan<float> across = [-core - pixel, -core, core, core + pixel];
        Span<BrushPoint> band = stackalloc BrushPoint[8];
        for (var i = 0; i < SegmentCount; i++)
        {
            var startSide = Side(i, i - 1);
            var endSide = Side(i, i + 1);
            for (var k = 0; k < 4; k++)
            {
                var colour = k is 0 or 3 ? solid.WithAlpha(0) : solid;
                band[k] = new(Points[i] + startSide * across[k], default, colour);
                band[k + 4] = new(Next(i) + endSide * across[k], default, colour);
            }
            brush.Triangles(null, band, [0, 1, 5, 0, 5, 4, 1, 2, 6, 1, 6, 5, 2, 3, 7, 2, 7, 6]);
        }
    }

    private Vector2 Next(int index) => Points[(index + 1) % Points.Count];

    private Vector2 Direction(int segment) =>
        Next(segment) == Points[segment] ? default : Vector2.Normalize(Next(segment) - Points[segment]);

    /// <summary>The way from the middle of the stroke to its left edge where a segment meets its neighbour.</summary>
    private Vector2 Side(int segment, int neighbour)
    {
        var own = Direction(segment);
        if (SegmentCount == Points.Count) neighbour = (neighbour + SegmentCount) % SegmentCount;
        var other = neighbour >= 0 && neighbour < SegmentCount ? Direction(neighbour) : own;
        var mitre = (own + other) / (1 + Vector2.Dot(own, other));
        var way = mitre.Length() <= LongestTip ? mitre : own;
        return new(-way.Y, way.X);
    }
}
