using System.Runtime.CompilerServices;

namespace Tessaroon.Engine;

/// <summary>
/// What a <see cref="Graphic"/> draws with, in its own space. The brush adds tint, group alpha, material and masks, and drops
/// what cannot be seen. A null sprite is plain colour; one that is missing, disposed or still being decoded draws nothing.
/// </summary>
public sealed class Brush
{
    private readonly Clipper clipper = new();
    private DrawList target = null!;
    private Matrix3x2 objectMatrix, matrix;
    private Rect visible, clip;
    private MaskShape? shape;
    private float alpha;
    private Material material;

    internal Brush() { }

    /// <summary>All of a picture, as the part to draw. Parts are shares with y up, like pivots.</summary>
    public static Rect Whole => new(Vector2.Zero, Vector2.One);

    /// <summary>Multiplies what is drawn next. It starts as the graphic's colour; one that colours itself can change that.</summary>
    public Colour Tint { get; set; }

    /// <summary>Makes what is drawn next add light, on top of the graphic's material.</summary>
    public bool Additive { get; set; }

    /// <summary>Real pixels of the window to one unit of the space that is being drawn in.</summary>
    public float PixelsPerUnit => MathF.Sqrt(Math.Abs(matrix.GetDeterminant())) * Display.PixelsPerUnit;

    /// <summary>What is drawn next goes through this matrix into the object's space. It replaces the one given before.</summary>
    public void Place(in Matrix3x2 toLocal) => matrix = toLocal * objectMatrix;

    /// <summary>What is drawn next goes through this matrix straight into canvas space, wherever the object is.</summary>
    public void PlaceOnCanvas(in Matrix3x2 toCanvas) => matrix = toCanvas;

    /// <summary>False if an area is off the screen or masked away, so that the work for it can be spared.</summary>
    public bool Sees(Rect area) => area.Transformed(matrix).Overlaps(visible);

    /// <summary>The nearest point that lies on a corner of the window's real pixels, where a text is sharpest.</summary>
    public Vector2 Snap(Vector2 point)
    {
        if (matrix is not { M12: 0, M21: 0, M11: not 0, M22: not 0 }) return point;
        var pixel = Display.CanvasToScreen(Vector2.Transform(point, matrix)) * Display.PixelsPerUnit;
        return point + (Vector2.Round(pixel) - pixel) / (new Vector2(matrix.M11, matrix.M22) * Display.PixelsPerUnit);
    }

    public void Quad(Sprite? sprite, Rect area) => Quad(sprite, area, Whole);

    public void Quad(Sprite? sprite, Rect area, Rect part)
    {
        var ink = InkOf(Colour.White);
        Quad(sprite, area, part, ink, ink, ink, ink);
    }

    public void Quad(Sprite? sprite, Rect area, Colour colour) => Quad(sprite, area, Whole, colour);

    public void Quad(Sprite? sprite, Rect area, Rect part, Colour colour)
    {
        var ink = InkOf(colour);
        Quad(sprite, area, part, ink, ink, ink, ink);
    }

    public void Quad(Sprite? sprite, Rect area, Rect part, in CornerColours colours) =>
        Quad(sprite, area, part, InkOf(colours.BottomLeft), InkOf(colours.BottomRight), InkOf(colours.TopRight), InkOf(colours.TopLeft));

    /// <summary>Three indices into the points make a triangle, turning either way.</summary>
    public void Triangles(Sprite? sprite, ReadOnlySpan<BrushPoint> points, ReadOnlySpan<int> indices)
    {
        if (Locate(sprite) is not { } place) return;
        for (var i = 0; i + 2 < indices.Length; i += 3)
        {
            var a = ToVertex(points[indices[i]], place);
            var b = ToVertex(points[indices[i + 1]], place);
            var c = ToVertex(points[indices[i + 2]], place);
            var bounds = Around(a.Position, b.Position, c.Position, c.Position);
            if (bounds.Overlaps(visible)) Add(place.Page, bounds, a, b, c, c);
        }
    }

    /// <summary>Cuts what is drawn next to an area of the canvas, within the masks. Hand the answer back to <see cref="Widen"/>.</summary>
    internal (Rect Visible, Rect Clip) Narrow(Rect area)
    {
        var before = (visible, clip);
        visible = visible.Intersect(area);
        clip = clip.Intersect(area);
        return before;
    }

    internal void Widen((Rect Visible, Rect Clip) before) => (visible, clip) = before;

    internal void Enter(DrawList list, Rect screen, Rect clipArea, MaskShape? maskShape)
    {
        target = list;
        visible = screen.Intersect(clipArea);
        clip = clipArea;
        shape = maskShape;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal void Begin(in Matrix3x2 toCanvas, Colour tint, float opacity, in Material look)
    {
        // Row by row, as the transform computes it: this runs for every graphic in every frame.
        matrix = objectMatrix = Matrix3x2.Create(toCanvas.X, toCanvas.Y, toCanvas.Z);
        Tint = tint;
        alpha = opacity;
        material = look;
        Additive = false;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Rect Around(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => new(
        Vector2.MinNative(Vector2.MinNative(a, b), Vector2.MinNative(c, d)),
        Vector2.MaxNative(Vector2.MaxNative(a, b), Vector2.MaxNative(c, d)));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Quad(Sprite? sprite, Rect area, Rect part, Ink lowerLeft, Ink lowerRight, Ink upperRight, Ink upperLeft)
    {
        // Each corner is made of the same terms as its neighbour's in the next slice or tile, so no seam can open between them.
        var across = matrix.X;
        var up = matrix.Y;
        var (left, right) = (across * area.Min.X + matrix.Z, across * area.Max.X + matrix.Z);
        var (bottom, top) = (up * area.Min.Y, up * area.Max.Y);
        var bounds = Around(left + bottom, right + bottom, right + top, left + top);
        if (!bounds.Overlaps(visible) || Locate(sprite) is not { } place) return;

        var (from, to) = (place.UvOf(part.Min), place.UvOf(part.Max));
        Add(place.Page, bounds,
            new(left + bottom, from, lowerLeft.Colour, lowerLeft.Look),
            new(right + bottom, new(to.X, from.Y), lowerRight.Colour, lowerRight.Look),
            new(right + top, to, upperRight.Colour, upperRight.Look),
            new(left + top, new(from.X, to.Y), upperLeft.Colour, upperLeft.Look));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Add(TexturePage page, Rect bounds, Vertex a, Vertex b, Vertex c, Vertex d)
    {
        var hasLook = (a.Look | b.Look | c.Look | d.Look) != 0;
        if (shape is not null || !(Vector2.GreaterThanOrEqualAll(bounds.Min, clip.Min) && Vector2.LessThanOrEqualAll(bounds.Max, clip.Max)))
        {
            clipper.Add(target, page, hasLook, a, b, c, d, bounds, clip, shape);
            return;
        }

        var quad = target.AddQuad(page, hasLook);
        quad[0] = a;
        quad[1] = b;
        quad[2] = c;
        quad[3] = d;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private AtlasPlace? Locate(Sprite? sprite) => sprite is null ? target.OpenPage?.White ?? Atlas.White : sprite.Locate();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Ink InkOf(Colour colour)
    {
        var tinted = Unsafe.BitCast<Colour, Vector4>(colour) * Unsafe.BitCast<Colour, Vector4>(Tint);
        return Ink.Of(tinted * Vector4.One.WithElement(3, alpha), material, Additive);
    }

    private Vertex ToVertex(in BrushPoint point, AtlasPlace place)
    {
        var ink = InkOf(point.Colour);
        return new(Vector2.Transform(point.Position, matrix), place.UvOf(point.Uv), ink.Colour, ink.Look);
    }
}
