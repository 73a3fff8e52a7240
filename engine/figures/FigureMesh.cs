using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>Triangles whose corners follow several bones, each by its weight.</summary>
internal sealed class FigureMesh
{
    /// <summary>Each point's place in the picture, as shares from the lower left corner.</summary>
    public List<Vector2> Shares { get; } = [];

    public List<int> Corners { get; } = [];

    /// <summary>What a bone does to a point: where the point lies in its space at rest, and how much that counts.</summary>
    public List<(int Point, int Bone, Vector2 Offset, float Weight)> Pulls { get; } = [];

    public void Draw(Brush brush, Sprite sprite, ReadOnlySpan<Matrix3x2> places, Colour colour)
    {
        Span<Vector2> bent = stackalloc Vector2[Shares.Count];
        foreach (var (point, bone, offset, weight) in Pulls) bent[point] += Vector2.Transform(offset, places[bone]) * weight;

        Span<BrushPoint> points = stackalloc BrushPoint[bent.Length];
        for (var i = 0; i < points.Length; i++) points[i] = new(bent[i], Shares[i], colour);
        brush.Triangles(sprite, points, CollectionsMarshal.AsSpan(Corners));
    }
}
