/*
 * Keeps a copy of the points and draws each pair as a flat quad in canvas units.
 */
namespace Tessaroon.Client;

/// <summary>Draws a thin line between each pair of points of the world.</summary>
public sealed class LineDrawer : Graphic
{
    private const float Thickness = 3;

    public bool m_draw = true;

    private Vector2[] vertices = [];

    public bool Active { get => Enabled; set => Enabled = value; }

    public void Clear() => vertices = [];

    public void SetVertices(IEnumerable<Vector2> points) => vertices = [.. points];

    public void SetVertices(IEnumerable<Vector2> points, Material material)
    {
        vertices = [.. points];
        Material = material;
    }

    public void SetColor(Colour colour) => Colour = colour;

    public override void Draw(Brush brush)
    {
        // Points 0 and 1 make one line, 2 and 3 the next; an odd last point is not drawn.
        for (var i = 1; m_draw && i < vertices.Length; i += 2)
        {
            var start = vertices[i - 1] * Units.PerWorldUnit;
            var way = (vertices[i] - vertices[i - 1]) * Units.PerWorldUnit;
            // Turns before it moves, since the quad begins at the origin; the other order would
            // swing the start around the origin too.
            brush.PlaceOnCanvas(Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(start));
            brush.Quad(null, new Rect(0, -Thickness / 2, way.Length(), Thickness));
        }
    }
}
