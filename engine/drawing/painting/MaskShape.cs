using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>A mask that is more than an upright rectangle, as the quads that its graphic draws in this frame.</summary>
internal sealed class MaskShape
{
    private readonly DrawList drawn = new();
    private readonly List<Piece> pieces = [];
    private Transform transform = null!;
    private Rect area;
    private Graphic? outline;
    private bool isTraced;

    public MaskShape? Outer { get; private set; }
    public ReadOnlySpan<Piece> Pieces => CollectionsMarshal.AsSpan(pieces);

    /// <param name="graphic">Null for the area itself.</param>
    public MaskShape Reset(Transform owner, Rect ownArea, Graphic? graphic, MaskShape? outer)
    {
        transform = owner;
        area = ownArea;
        outline = graphic;
        Outer = outer;
        isTraced = false;
        return this;
    }

    public bool Contains(Vector2 canvasPoint) =>
        area.Contains(transform.CanvasToLocal(canvasPoint)) && Outer?.Contains(canvasPoint) != false;

    /// <summary>Finds the pieces of this shape and of those around it, once a frame.</summary>
    public void Trace(Brush brush, Rect screen)
    {
        if (isTraced) return;
        isTraced = true;
        Outer?.Trace(brush, screen);

        drawn.Clear();
        brush.Enter(drawn, screen, DrawScope.Everywhere, null);
        brush.Begin(transform.Matrix, Colour.White, 1, Material.Normal);
        if (outline is null) brush.Quad(null, area);
        else Painter.Draw(outline);
        drawn.Close();

        pieces.Clear();
        foreach (var batch in drawn.Batches)
            for (var i = 0; i < batch.VertexCount; i += 4) AddPiece(batch.Page, drawn.Vertices.AsSpan(batch.FirstVertex + i, 4));
    }

    private static Matrix3x2 Basis(Vector2 origin, Vector2 first, Vector2 second) =>
        new(first.X - origin.X, first.Y - origin.Y, second.X - origin.X, second.Y - origin.Y, origin.X, origin.Y);

    private void AddPiece(TexturePage page, ReadOnlySpan<Vertex> quad)
    {
        var (a, b, c, d) = (quad[0].Position, quad[1].Position, quad[2].Position, quad[3].Position);
        var onCanvas = Basis(a, b, c);
        if (!Matrix3x2.Invert(onCanvas, out var fromCanvas)) return;
        var bounds = new Rect(a, a).Union(new(b, b)).Union(new(c, c)).Union(new(d, d));
        var isPlain = quad[0].Uv == quad[1].Uv && quad[0].Uv == quad[2].Uv;
        var layer = new Layer(isPlain ? null : page, fromCanvas * Basis(quad[0].Uv, quad[1].Uv, quad[2].Uv));
        pieces.Add(onCanvas.GetDeterminant() > 0 ? new(a, b, c, d, bounds, layer) : new(d, c, b, a, bounds, layer));
    }

    /// <summary>A convex part of the shape, with its corners against the clock.</summary>
    internal readonly record struct Piece(Vector2 A, Vector2 B, Vector2 C, Vector2 D, Rect Bounds, Layer Layer);

    /// <summary>Where the opacity of a piece is found; without a page it is opaque all over.</summary>
    internal readonly record struct Layer(TexturePage? Page, Matrix3x2 CanvasToUv);
}
