namespace Tessaroon.Client;

/// <summary>A line on the <see cref="Lattice"/> with rounded corners: a street, or with its ends joined the outline of an area.</summary>
public sealed class Course : Component
{
    private const int StepsInACorner = 6;

    public Vector2[] Corners { get; set; } = [];

    /// <summary>How far before a corner its bend begins, at most.</summary>
    public float Rounding { get; set; } = 0.5f;

    /// <summary>Whether it stands for all that it encloses.</summary>
    public bool IsArea { get; set; }

    public IReadOnlyList<Vector2> Points => Line;

    public Rect Bounds => field.IsEmpty ? field = new(Corners.Aggregate(Vector2.Min), Corners.Aggregate(Vector2.Max)) : field;

    private Vector2[] Line => field ??= [.. Rounded()];

    public bool Encloses(Vector2 place)
    {
        var line = Line;
        var inside = false;
        for (int i = 0, before = line.Length - 1; i < line.Length; before = i++)
        {
            var (a, b) = (line[before], line[i]);
            inside ^= a.Y > place.Y != b.Y > place.Y && place.X < a.X + (place.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X);
        }

        return inside;
    }

    public bool Passes(Vector2 place, float within)
    {
        var line = Line;
        for (var i = 1; i < line.Length; i++)
        {
            var way = line[i] - line[i - 1];
            var offset = place - line[i - 1];
            if (Math.Abs(offset.X) > Math.Abs(way.X) + within) continue;
            var share = Math.Clamp(Vector2.Dot(offset, way) / way.LengthSquared(), 0, 1);
            if (Vector2.DistanceSquared(offset, way * share) < within * within) return true;
        }

        return false;
    }

    public bool Covers(Vector2 place, float margin) =>
        new Rect(place - new Vector2(margin), place + new Vector2(margin)).Overlaps(Bounds)
        && (IsArea && Encloses(place) || Passes(place, margin));

    private IEnumerable<Vector2> Rounded()
    {
        yield return Corners[0];
        for (var i = 1; i < Corners.Length - 1; i++)
        {
            var corner = Corners[i];
            var from = Towards(i, i - 1);
            var to = Towards(i, i + 1);
            for (var step = 0; step <= StepsInACorner; step++)
            {
                var share = step / (float)StepsInACorner;
                yield return Vector2.Lerp(Vector2.Lerp(from, corner, share), Vector2.Lerp(corner, to, share), share);
            }
        }

        yield return Corners[^1];
    }

    /// <summary>Short of half the way, so that two bends never share a point.</summary>
    private Vector2 Towards(int corner, int other) =>
        Vector2.Lerp(Corners[corner], Corners[other], Math.Min(0.48f, Rounding / Vector2.Distance(Corners[corner], Corners[other])));
}
