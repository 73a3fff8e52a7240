using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>A picture on a field of 100 by 100, named after the field that holds it.</summary>
public sealed class Icon(Action<Pen> draw, [CallerMemberName] string name = "")
{
    private const float UsualSize = 110;

    /// <summary>Less than 1 for an icon whose outline would reach beyond its field, where the picture ends.</summary>
    public float Zoom { get; init; } = 1;

    public Drawing Drawing => new(100, 100, pen => pen.Place(50 - 50 * Zoom, 50 - 50 * Zoom, () => draw(pen), Zoom), name);

    /// <summary>As a part of another picture.</summary>
    public void Place(Pen pen, float x, float y, float scale) => pen.Place(x, y, () => draw(pen), scale);

    public void Draw(SKCanvas canvas, float x, float y, float size)
    {
        // A large icon keeps nearly the outline of its neighbours instead of growing a fat one.
        var thickness = size > UsualSize ? MathF.Pow(UsualSize / size, 0.65f) : 1;
        var pen = new Pen(canvas, thickness);
        pen.Place(x, y, () => draw(pen), size / 100);
    }
}
