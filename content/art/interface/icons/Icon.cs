using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>A picture on a field of 100 by 100, named after the field that holds it.</summary>
public sealed class Icon(Action<Pen> draw, [CallerMemberName] string name = "")
{
    private const float UsualSize = 110, FurthestReach = 49;

    /// <summary>An icon whose outline would reach the edge of its field, where the picture ends, shrinks until it is whole.</summary>
    public Drawing Drawing => new(100, 100, pen =>
    {
        var zoom = Math.Min(1, FurthestReach / Reach());
        Place(pen, 50 - 50 * zoom, 50 - 50 * zoom, zoom);
    }, name);

    /// <summary>As a part of another picture.</summary>
    public void Place(Pen pen, float x, float y, float scale) => pen.Place(x, y, () => draw(pen), scale);

    public void Draw(SKCanvas canvas, float x, float y, float size)
    {
        // A large icon keeps nearly the outline of its neighbours instead of growing a fat one.
        var thickness = size > UsualSize ? MathF.Pow(UsualSize / size, 0.65f) : 1;
        var pen = new Pen(canvas, thickness);
        pen.Place(x, y, () => draw(pen), size / 100);
    }

    /// <summary>How far its solid parts lie from the middle, sideways or upright. Glows may fade out beyond that.</summary>
    private float Reach() => Extent.Of(new(-50, -50, 150, 150), draw, leastAlpha: 96) is { } box
        ? Math.Max(50 - Math.Min(box.Left, box.Top), Math.Max(box.Right, box.Bottom) - 50)
        : FurthestReach;
}
