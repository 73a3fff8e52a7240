using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>A picture on a field of 100 by 100, named after the field that holds it.</summary>
public sealed class Icon(Action<Pen> draw, [CallerMemberName] string name = "")
{
    private const float UsualSize = 110, FurthestReach = 49.5f;

    /// <summary>In whole units a hair more or less at a tip would change the size of the icon by a fiftieth.</summary>
    private const int StepsInUnit = 4;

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
    private float Reach()
    {
        var room = SKRect.Create(-50 * StepsInUnit, -50 * StepsInUnit, 200 * StepsInUnit, 200 * StepsInUnit);
        if (Extent.Of(room, pen => Place(pen, 0, 0, StepsInUnit), leastAlpha: 96) is not { } box) return FurthestReach;
        var middle = 50 * StepsInUnit;
        return (float)Math.Max(middle - Math.Min(box.Left, box.Top), Math.Max(box.Right, box.Bottom) - middle) / StepsInUnit;
    }
}
