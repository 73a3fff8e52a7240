namespace Tessaroon.Engine;

/// <summary>Cuts quads to their masks. Unlike the screen's scissors or stencil, that keeps batches whole and edges soft.</summary>
internal sealed class Clipper
{
    private DrawList target = null!;
    private TexturePage page = null!;
    private bool hasLook;
    private Rect bounds;

    public void Add(
        DrawList list, TexturePage source, bool withLook, Vertex a, Vertex b, Vertex c, Vertex d, Rect around, Rect clip, MaskShape? shape)
    {
        target = list;
        page = source;
        hasLook = withLook;
        bounds = around.Intersect(clip);
        ReadOnlySpan<Vertex> quad = [a, b, c, d];
        Span<Vertex> kept = stackalloc Vertex[Room(4)];
        Span<Vertex> spare = stackalloc Vertex[kept.Length];
        var count = Cut(c == d ? quad[..3] : quad, spare, bounds.Min, Vector2.UnitX);
        count = Cut(spare[..count], kept, bounds.Min, Vector2.UnitY);
        count = Cut(kept[..count], spare, bounds.Max, -Vector2.UnitX);
        count = Cut(spare[..count], kept, bounds.Max, -Vector2.UnitY);
        CutToShape(kept[..count], shape, default, default);
    }

    /// <summary>Each of four cuts adds one corner at most; twice that allows for rounding on a polygon that is all but flat.</summary>
    private static int Room(int corners) => corners + 8;

    private static Vector2 Inwards(Vector2 from, Vector2 to) => new(from.Y - to.Y, to.X - from.X);

    /// <summary>Keeps the side of a line that a direction points to.</summary>
    private static int Cut(ReadOnlySpan<Vertex> polygon, Span<Vertex> kept, Vector2 onLine, Vector2 inwards)
    {
        var count = 0;
        for (var i = 0; i < polygon.Length && count + 2 <= kept.Length; i++)
        {
            ref readonly var from = ref polygon[i];
            ref readonly var to = ref polygon[i + 1 == polygon.Length ? 0 : i + 1];
            var (here, there) = (Vector2.Dot(from.Position - onLine, inwards), Vector2.Dot(to.Position - onLine, inwards));
            if (here >= 0) kept[count++] = from;
            if (here * there < 0) kept[count++] = Vertex.Lerp(from, to, here / (here - there));
        }
        return count;
    }

    private void CutToShape(ReadOnlySpan<Vertex> polygon, MaskShape? shape, in MaskShape.Layer inner, in MaskShape.Layer outer)
    {
        if (polygon.Length < 3) return;
        if (shape is null)
        {
            Emit(polygon, inner, outer);
            return;
        }

        Span<Vertex> kept = stackalloc Vertex[Room(polygon.Length)];
        Span<Vertex> spare = stackalloc Vertex[kept.Length];
        foreach (ref readonly var piece in shape.Pieces)
        {
            if (!piece.Bounds.Overlaps(bounds)) continue;
            var count = Cut(polygon, spare, piece.A, Inwards(piece.A, piece.B));
            count = Cut(spare[..count], kept, piece.B, Inwards(piece.B, piece.C));
            count = Cut(kept[..count], spare, piece.C, Inwards(piece.C, piece.D));
            count = Cut(spare[..count], kept, piece.D, Inwards(piece.D, piece.A));
            if (inner.Page is null) CutToShape(kept[..count], shape.Outer, piece.Layer, default);
            else CutToShape(kept[..count], shape.Outer, inner, outer.Page is null ? piece.Layer : outer);
        }
    }

    private void Emit(ReadOnlySpan<Vertex> polygon, in MaskShape.Layer inner, MaskShape.Layer outer)
    {
        if (inner.Page is not null && outer.Page is null) outer = new(Atlas.White.Page, new() { Translation = Atlas.White.UvOf(default) });
        for (var i = 1; i + 1 < polygon.Length; i += 2)
        {
            var quad = target.AddQuad(page, hasLook, inner.Page, outer.Page);
            quad[0] = polygon[0];
            quad[1] = polygon[i];
            quad[2] = polygon[i + 1];
            quad[3] = polygon[Math.Min(i + 2, polygon.Length - 1)];
            if (inner.Page is null) continue;

            var uvs = target.LastMaskUvs();
            for (var k = 0; k < 4; k++)
            {
                var second = Vector2.Transform(quad[k].Position, outer.CanvasToUv);
                uvs[k] = new(Vector2.Transform(quad[k].Position, inner.CanvasToUv), second.X, second.Y);
            }
        }
    }
}
