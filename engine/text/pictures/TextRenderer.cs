using System.Buffers;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>Turns layouts into pictures. Each thread has its own.</summary>
internal sealed class TextRenderer
{
    /// <summary>An outline falls by a share of its width, and its letters grow by a share of their size: both give weight.</summary>
    private const float Fall = 0.35f, Swell = 0.025f;

    /// <summary>Pixels by which smoothing thickens light letters. That would close them in a small window: there they grow less.</summary>
    private const float Bleed = 0.9f;

    private const float UnderlineGap = 0.12f, UnderlineWidth = 0.07f;

    [ThreadStatic] private static TextRenderer? ofThread;

    private readonly SKFont font = new() { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
    private readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    private readonly SKTextBlobBuilder builder = new();
    private readonly List<(GlyphRun Run, SKTextBlob Blob, SKRect Underline)> pieces = [];

    /// <summary>Stroking a glyph is the slow part, and the 2 MB that are kept unasked do not hold one page of Chinese.</summary>
    static TextRenderer() => SKGraphics.SetFontCacheLimit(32 << 20);

    /// <summary>The picture, and where it lies among the pixels of the whole layout; none if nothing shows within the window.</summary>
    public static (Sprite? Sprite, SKRectI Place) Render(TextLayout layout, TextInk ink, SKRectI window)
    {
        var renderer = ofThread ??= new();
        try
        {
            var place = SKRectI.Intersect(renderer.Gather(layout, ink, window), window);
            return (place.Width > 0 && place.Height > 0 ? renderer.Draw(layout, ink, place) : null, place);
        }
        finally
        {
            foreach (var piece in renderer.pieces) piece.Blob.Dispose();
            renderer.pieces.Clear();
        }
    }

    private SKRectI Gather(TextLayout layout, TextInk ink, SKRectI window)
    {
        var bounds = SKRect.Empty;
        foreach (var run in layout.Runs)
        {
            var line = layout.Lines[run.Line];
            var lettering = run.Lettering;
            if (lettering.Picture is not null) continue;
            if ((line.Bottom + line.Size) * ink.Density < window.Top || (line.Top - line.Size) * ink.Density > window.Bottom) continue;

            // Right-to-left glyphs are stored in the order seen, so the visible ones may be the last.
            var count = run.Characters.Count(character => character < ink.Visible);
            if (count == 0) continue;
            var first = run.Characters[0] < ink.Visible ? 0 : run.Glyphs.Length - count;
            font.Typeface = run.Font.Typeface;
            font.Size = lettering.Size;
            var glyphs = run.Glyphs.AsSpan(first, count);
            var places = run.Places.AsSpan(first, count);
            builder.AddPositionedRun(glyphs, font, places);

            var right = first + count < run.Places.Length ? run.Places[first + count].X : run.Right;
            var underline = SKRect.Create(places[0].X, lettering.Size * UnderlineGap, right - places[0].X, lettering.Size * UnderlineWidth);
            pieces.Add((run, builder.Build()!, underline));

            var inked = InkOf(glyphs, places, lettering.Underlined ? underline : SKRect.Empty);
            if (inked.IsEmpty) continue;
            var rim = lettering.Outline > 0 ? Math.Max(lettering.Outline, lettering.Size * Swell) / 2 : 0;
            inked = new(inked.Left - rim, inked.Top - rim, inked.Right + rim, inked.Bottom + rim + lettering.Outline * Fall);
            inked.Offset(line.Left, line.Baseline);
            bounds = Joined(bounds, inked);
        }

        if (bounds.IsEmpty) return SKRectI.Empty;
        return SKRectI.Inflate(SKRectI.Ceiling(SKMatrix.CreateScale(ink.Density, ink.Density).MapRect(bounds), outwards: true), 1, 1);
    }

    private SKRect InkOf(ReadOnlySpan<ushort> glyphs, ReadOnlySpan<SKPoint> places, SKRect inked)
    {
        var boxes = glyphs.Length <= 128 ? stackalloc SKRect[glyphs.Length] : new SKRect[glyphs.Length];
        font.GetGlyphWidths(glyphs, default, boxes);
        for (var i = 0; i < boxes.Length; i++)
        {
            if (boxes[i].IsEmpty) continue;
            boxes[i].Offset(places[i]);
            inked = Joined(inked, boxes[i]);
        }
        return inked;
    }

    private static SKRect Joined(SKRect sofar, SKRect more) => sofar.IsEmpty ? more : SKRect.Union(sofar, more);

    private unsafe Sprite Draw(TextLayout layout, TextInk ink, SKRectI place)
    {
        var length = place.Width * place.Height * 4;
        var pixels = ArrayPool<byte>.Shared.Rent(length);
        pixels.AsSpan(0, length).Clear();
        fixed (byte* start = pixels)
        {
            // Letters are drawn fastest in this order of colours, so only the result is turned to ours.
            var format = new SKImageInfo(place.Width, place.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(format, (nint)start);
            var canvas = surface.Canvas;
            canvas.Translate(-place.Left, -place.Top);
            canvas.Scale(ink.Density);
            foreach (var piece in CollectionsMarshal.AsSpan(pieces)) DrawOutline(canvas, piece, layout.Lines[piece.Run.Line], ink);
            foreach (var piece in CollectionsMarshal.AsSpan(pieces)) DrawFace(canvas, piece, layout.Lines[piece.Run.Line], ink);
            SKSwizzle.SwapRedBlue((nint)start, place.Width * place.Height);
        }

        var sprite = Sprite.ForAtlasOnly("text", place.Width, place.Height, pixels, ink.Density);
        ArrayPool<byte>.Shared.Return(pixels);
        return sprite;
    }

    private void DrawOutline(SKCanvas canvas, (GlyphRun Run, SKTextBlob Blob, SKRect Underline) piece, TextLine line, TextInk ink)
    {
        var lettering = piece.Run.Lettering;
        if (lettering.Outline <= 0 || piece.Run.Font.IsColoured) return;
        var colour = lettering.OutlineColour ?? ink.OutlineColour;

        // The two strokes lie on each other, which a see-through outline would show.
        var isSeeThrough = colour.A < 1;
        if (isSeeThrough)
        {
            paint.Color = ToSkia(colour);
            canvas.SaveLayer(paint);
        }
        Stroke(ToSkia(colour.WithAlpha(1)), lettering.Outline);
        DrawPiece(canvas, piece, line.Left, line.Baseline);
        DrawPiece(canvas, piece, line.Left, line.Baseline + lettering.Outline * Fall);
        if (isSeeThrough) canvas.Restore();
    }

    private void DrawFace(SKCanvas canvas, (GlyphRun Run, SKTextBlob Blob, SKRect Underline) piece, TextLine line, TextInk ink)
    {
        var lettering = piece.Run.Lettering;
        var isColoured = piece.Run.Font.IsColoured;
        var colour = lettering.Colour ?? ink.Colour;
        var swell = lettering.Size * Swell - Math.Max(Bleed / ink.Density - Bleed, 0);
        Stroke(ToSkia(colour), lettering.Outline > 0 && !isColoured ? Math.Max(swell, 0) : 0);
        using var blend = ink.Gradient is null || isColoured ? null : Blend(ink.Gradient, colour.WithAlpha(1), line);
        paint.Shader = blend;
        DrawPiece(canvas, piece, line.Left, line.Baseline);
        paint.Shader = null;
    }

    private void Stroke(SKColor colour, float width)
    {
        paint.Color = colour;
        paint.StrokeWidth = width;
        paint.Style = width > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
    }

    private void DrawPiece(SKCanvas canvas, (GlyphRun Run, SKTextBlob Blob, SKRect Underline) piece, float x, float y)
    {
        canvas.DrawText(piece.Blob, x, y, paint);
        if (!piece.Run.Lettering.Underlined) return;
        piece.Underline.Offset(x, y);
        canvas.DrawRect(piece.Underline, paint);
    }

    /// <summary>A picture of two by two pixels, smoothly enlarged until their middles lie on the corners of the line's capitals.</summary>
    private SKShader Blend(TextGradient gradient, Colour colour, TextLine line)
    {
        using var corners = new SKBitmap(2, 2);
        Colour[] colours = [gradient.TopLeft, gradient.TopRight, gradient.BottomLeft, gradient.BottomRight];
        corners.Pixels = Array.ConvertAll(colours, corner => ToSkia(corner * colour));
        var (width, height) = (Math.Max(line.Width, 1), line.Size * Fonts.CapitalHeight);
        var stretch = SKMatrix.CreateScaleTranslation(width, height, line.Left - width / 2, line.Baseline - height * 1.5f);
        return corners.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), stretch);
    }

    private static SKColor ToSkia(Colour colour) => (SKColor)new SKColorF(colour.R, colour.G, colour.B, colour.A);
}
