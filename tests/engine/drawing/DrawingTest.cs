/*
 * Puts images on the stage and reads the drawn result back from the painter's vertices and from
 * the hit test. A test calls Put, steps the host, and then reads Quads, Areas or Surface, which
 * are worked out anew from the current frame at each read. HitAt takes canvas coordinates, as Put
 * does for an image without a parent.
 */
namespace Tessaroon.Engine.Tests;

/// <summary>Puts images on the stage and reads back what a frame made of them.</summary>
public abstract class DrawingTest : EngineTest
{
    protected static Vertex[][] Quads => [.. Painter.Frame.Vertices.Chunk(4)];

    protected static Rect[] Areas => [.. Quads.Select(quad => Around(quad.Select(vertex => vertex.Position)))];

    /// <summary>The surface that is drawn, in square canvas units.</summary>
    protected static float Surface => Quads.Sum(quad =>
        Math.Abs(Vector2.Cross(quad[2].Position - quad[0].Position, quad[3].Position - quad[1].Position)) / 2);

    /// <summary>
    /// Without an area the transform keeps its default size, which the tests rely on being 100 by
    /// 100 around the parent's middle.
    /// </summary>
    protected static Image Put(SceneObject? parent = null, Rect? area = null, Sprite? sprite = null, string name = "Image")
    {
        var image = new SceneObject(name, parent?.Transform).Add(new Image { Sprite = sprite });
        if (area is { } given)
        {
            image.Transform.Size = given.Size;
            image.Transform.LocalPosition = given.Centre;
        }
        return image;
    }

    protected static Sprite Picture(int width = 32, int height = 32, Edges edges = default) =>
        Sprite.FromPixels("Picture", width, height, new byte[width * height * 4], edges: edges);

    /// <summary>To a hundredth, since cutting leaves rounding errors.</summary>
    protected static Rect Around(IEnumerable<Vector2> points) =>
        points.Select(point => Vector2.Round(point * 100) / 100).Select(point => new Rect(point, point))
            .Aggregate((all, each) => all.Union(each));

    protected static string[] HitAt(float x, float y)
    {
        var hits = new List<SceneObject>();
        HitTest.All(Display.CanvasToScreen(new(x, y)), hits);
        return [.. hits.Select(hit => hit.Name)];
    }
}
