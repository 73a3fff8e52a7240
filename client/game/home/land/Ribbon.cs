namespace Tessaroon.Client;

/// <summary>Repeats a picture along courses: its lower edge lies "from" to their left, its upper edge "to".</summary>
public sealed class Ribbon : Graphic
{
    private static readonly int[] TwoTriangles = [0, 1, 2, 1, 2, 3];

    public Course[] Along = [];
    public Sprite? Sprite;
    public float From;
    public float To;

    /// <summary>Map units by which each edge sinks where the left side faces the player: the height of a bank.</summary>
    public Vector2 Drop;

    /// <summary>The way after which the picture repeats.</summary>
    public float Period = 1.5f;

    private readonly List<Piece> pieces = [];

    public override void Draw(Brush brush)
    {
        foreach (var (bounds, corners) in pieces)
            if (brush.Sees(bounds)) brush.Triangles(Sprite, corners, TwoTriangles);
    }

    protected override void OnAwake()
    {
        Sprite?.Prepare();
        foreach (var course in Along) Lay(course.Points);
    }

    private void Lay(IReadOnlyList<Vector2> points)
    {
        var before = CutAt(points, 0);
        var done = 0f;
        for (var i = 1; i < points.Count; i++)
        {
            var next = CutAt(points, i);
            var length = Vector2.Distance(points[i - 1], points[i]) / Period;

            // A picture in the atlas does not wrap, so a piece ends wherever the picture does.
            for (var from = done; from < done + length;)
            {
                var round = MathF.Floor(from);
                var to = Math.Min(round + 1, done + length);
                Add(Between(before, next, (from - done) / length), Between(before, next, (to - done) / length), from - round, to - round);
                from = to;
            }

            before = next;
            done = done + length;
        }
    }

    private static Cut Between(Cut a, Cut b, float share) =>
        new(Vector2.Lerp(a.Lower, b.Lower, share), Vector2.Lerp(a.Upper, b.Upper, share));

    private Cut CutAt(IReadOnlyList<Vector2> points, int i)
    {
        var coming = i > 0 ? Vector2.Normalize(points[i] - points[i - 1]) : default;
        var going = i < points.Count - 1 ? Vector2.Normalize(points[i + 1] - points[i]) : default;
        var ahead = Vector2.Normalize(coming + going);
        var left = new Vector2(-ahead.Y, ahead.X);
        var down = new Vector2(0, -Math.Clamp(0.4f - left.Y, 0, 1));
        return new(Lattice.ToMap(points[i] + left * From) + down * Drop.X, Lattice.ToMap(points[i] + left * To) + down * Drop.Y);
    }

    private void Add(Cut start, Cut end, float from, float to)
    {
        BrushPoint[] corners =
            [new(start.Lower, new(from, 0)), new(start.Upper, new(from, 1)), new(end.Lower, new(to, 0)), new(end.Upper, new(to, 1))];
        pieces.Add(new(start.Bounds.Union(end.Bounds), corners));
    }

    private readonly record struct Cut(Vector2 Lower, Vector2 Upper)
    {
        public Rect Bounds => new(Vector2.Min(Lower, Upper), Vector2.Max(Lower, Upper));
    }

    private sealed record Piece(Rect Bounds, BrushPoint[] Corners);
}
