namespace Tessaroon.Client;

/// <summary>Fills what a course encloses with a colour that changes from north to south: the sea, the blighted land.</summary>
public sealed class Expanse : Graphic
{
    public Course Outline = null!;
    public Colour North;
    public Colour South;

    private BrushPoint[] points = [];
    private int[] triangles = [];

    public override void Draw(Brush brush) => brush.Triangles(null, points, triangles);

    protected override void OnAwake()
    {
        var bounds = Outline.Bounds;
        Colour ColourAt(Vector2 place) => Colour.Lerp(South, North, (place.Y - bounds.Min.Y) / bounds.Height);
        points = [.. Outline.Points.Select(place => new BrushPoint(Lattice.ToMap(place), default, ColourAt(place)))];
        triangles = Triangulate([.. Outline.Points]);
    }

    /// <summary>Cuts off corners that hold no other point, one after the other. The outline runs against the clock.</summary>
    private static int[] Triangulate(Vector2[] outline)
    {
        List<int> left = [.. Enumerable.Range(0, outline.Length)], result = [];
        for (int at = 0, refused = 0; left.Count > 2 && refused < left.Count; at++)
        {
            at %= left.Count;
            var (a, b, c) = (left[at], left[(at + 1) % left.Count], left[(at + 2) % left.Count]);
            if (Turn(a, b, c) < 0 || left.Exists(other => Turn(a, b, other) > 0 && Turn(b, c, other) > 0 && Turn(c, a, other) > 0))
            {
                refused++;
                continue;
            }

            result.AddRange(a, b, c);
            left.Remove(b);
            refused = 0;
        }

        return [.. result];

        float Turn(int a, int b, int c) => Vector2.Cross(outline[b] - outline[a], outline[c] - outline[a]);
    }
}
