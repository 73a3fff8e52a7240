/*
 * Stores two corners and derives size, centre and the results of set operations from them. Nothing
 * puts the corners in order, so an Intersect of separate rectangles or a large Inset can leave Max
 * below Min. IsEmpty detects that, and callers should ask it before using Width or Height.
 */
namespace Tessaroon.Engine;

/// <summary>An upright rectangle; y points up, so <see cref="Min"/> is the lower left corner.</summary>
public readonly record struct Rect(Vector2 Min, Vector2 Max)
{
    public Rect(float x, float y, float width, float height) : this(new(x, y), new(x + width, y + height)) { }

    public Vector2 Size => Max - Min;
    public Vector2 Centre => (Min + Max) / 2;
    public float Width => Max.X - Min.X;
    public float Height => Max.Y - Min.Y;
    public bool IsEmpty => Max.X <= Min.X || Max.Y <= Min.Y;

    /// <summary>
    /// The lower and left edges count, the upper and right do not, so a point on a shared edge
    /// belongs to one neighbour.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= Min.X && point.X < Max.X && point.Y >= Min.Y && point.Y < Max.Y;

    public bool Overlaps(Rect other) => Min.X < other.Max.X && other.Min.X < Max.X && Min.Y < other.Max.Y && other.Min.Y < Max.Y;

    public Rect Intersect(Rect other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    public Rect Union(Rect other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    public Rect Inset(Edges edges) => new(Min + new Vector2(edges.Left, edges.Bottom), Max - new Vector2(edges.Right, edges.Top));

    public Rect Outset(Edges edges) => new(Min - new Vector2(edges.Left, edges.Bottom), Max + new Vector2(edges.Right, edges.Top));

    /// <summary>The smallest upright rectangle around this one after it was moved, turned and scaled.</summary>
    public Rect Transformed(in Matrix3x2 matrix)
    {
        // Absolute values make the reach cover all four corners: a 4 by 2 rectangle under a
        // quarter turn has reach (1, 2) and becomes 2 by 4.
        var half = Size / 2;
        var centre = Vector2.Transform(Centre, matrix);
        var reach = Vector2.Abs(new Vector2(matrix.M11, matrix.M12) * half.X) + Vector2.Abs(new Vector2(matrix.M21, matrix.M22) * half.Y);
        return new(centre - reach, centre + reach);
    }
}
