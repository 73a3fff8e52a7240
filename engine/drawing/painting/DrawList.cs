using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>Finished geometry from back to front: quads of four vertices each, in batches. A triangle repeats its last vertex.</summary>
public sealed class DrawList
{
    private readonly List<Batch> batches = [];
    private Vertex[] vertices = new Vertex[64];
    private Vector4[] maskUvs = [];
    private int count;
    private Batch open;

    public ArraySegment<Vertex> Vertices => new(vertices, 0, count);
    public ReadOnlySpan<Batch> Batches => CollectionsMarshal.AsSpan(batches);

    /// <summary>The page that the next quad can use without starting a batch.</summary>
    internal TexturePage? OpenPage => open.Page;

    /// <summary>For each vertex of a masked batch, its place in the inner mask (X, Y) and in the outer one (Z, W).</summary>
    public ReadOnlySpan<Vector4> MaskUvs(in Batch batch) => maskUvs.AsSpan(batch.FirstVertex, batch.VertexCount);

    internal void Clear()
    {
        batches.Clear();
        count = 0;
        open = default;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal Span<Vertex> AddQuad(TexturePage page, bool hasLook, TexturePage? innerMask = null, TexturePage? outerMask = null)
    {
        if (page != open.Page || innerMask != open.InnerMask || outerMask != open.OuterMask) Open(page, innerMask, outerMask);
        if (hasLook) open.HasLooks = true;
        if (count == vertices.Length) Array.Resize(ref vertices, count * 2);
        count += 4;
        return vertices.AsSpan(count - 4, 4);
    }

    /// <summary>The places in the masks for the quad that was added last.</summary>
    internal Span<Vector4> LastMaskUvs()
    {
        if (maskUvs.Length < count) Array.Resize(ref maskUvs, vertices.Length);
        return maskUvs.AsSpan(count - 4, 4);
    }

    internal void Close()
    {
        if (count > open.FirstVertex) batches.Add(open with { VertexCount = count - open.FirstVertex });
        open = new() { FirstVertex = count };
    }

    private void Open(TexturePage page, TexturePage? innerMask, TexturePage? outerMask)
    {
        Close();
        open = new(page, innerMask, outerMask, count, 0, false);
    }
}
