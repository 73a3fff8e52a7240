using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>A picture on a field of 100 by 100, named after the field that holds it.</summary>
public sealed class Icon(Action<Pen> draw, [CallerMemberName] string name = "")
{
    private const float UsualSize = 110;

    public Drawing Drawing => new(100, 100, draw, name);

    public void Draw(SKCanvas canvas, float x, float y, float size)
    {
        // A large icon keeps nearly the outline of its neighbours instead of growing a fat one.
        var thickness = size > UsualSize ? MathF.Pow(UsualSize / size, 0.65f) : 1;
        var pen = new Pen(canvas, thickness);
        pen.Place(x, y, () => draw(pen), size / 100);
    }
}
