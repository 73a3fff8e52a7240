using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// A finished drawing whose base point, the middle of its plot, is the canvas origin. Its layers are apart, so that a
/// city can lay all shadows before the first wall.
/// </summary>
public sealed record CityPiece(SKPicture Ground, SKPicture Shadow, SKPicture Body, SKPicture Air, IReadOnlyList<Plume> Plumes)
{
    /// <summary>In the city a piece stands at 0.7 of its size, and the camera enlarges that by 2.4 at most.</summary>
    public const float CityDensity = 1.7f;

    /// <summary>Room for any building on a transparent picture; its base point is at (170, 340).</summary>
    public static readonly SKRectI Frame = new(-170, -340, 210, 90);

    private static readonly SKImageFilter Outline = Stamps(2.4f, Palette.Plum);
    private static readonly SKImageFilter Glow = Stamps(8, Palette.Light(Palette.Gold, 0.45f));

    public static CityPiece Of(Action<Site> draw)
    {
        using var site = new Site();
        draw(site);
        return site.Complete();
    }

    /// <summary>The piece alone on a transparent picture, placed by its base point.</summary>
    public static Drawing Drawing(Action<Site> draw, SKRectI? frame = null, [CallerMemberName] string name = "") =>
        Art.Drawing.Around(frame ?? Frame, pen => Of(draw).Draw(pen.Canvas), name);

    public void Draw(SKCanvas canvas)
    {
        DrawGround(canvas);
        new Pen(canvas).Faded(0.275f, () => DrawShadow(canvas));
        DrawBody(canvas);
    }

    /// <summary>Draws it with its base point at the given place.</summary>
    public void Draw(SKCanvas canvas, float x, float y, float size) => new Pen(canvas).Place(x, y, () => Draw(canvas), size);

    public void DrawGround(SKCanvas canvas) => canvas.DrawPicture(Ground);

    /// <summary>Full plum: the caller decides how strong it is, once for all shadows.</summary>
    public void DrawShadow(SKCanvas canvas) => canvas.DrawPicture(Shadow);

    public void DrawBody(SKCanvas canvas)
    {
        using (var outlined = new SKPaint { ImageFilter = Outline })
            canvas.SaveLayer(Frame, outlined);
        canvas.DrawPicture(Body);
        canvas.Restore();
        canvas.DrawPicture(Air);
        foreach (var plume in Plumes)
            Vapours.Paint(new Pen(canvas), plume);
    }

    /// <summary>Only a golden band around all that stands, to be laid over the piece when it is chosen.</summary>
    public void DrawHalo(SKCanvas canvas)
    {
        using var glow = new SKPaint { ImageFilter = Glow };
        using var hole = new SKPaint { ImageFilter = Outline, BlendMode = SKBlendMode.DstOut };
        foreach (var paint in (SKPaint[])[glow, hole])
        {
            canvas.SaveLayer(Frame, paint);
            canvas.DrawPicture(Body);
            canvas.Restore();
        }
    }

    /// <summary>How far all that stands reaches to either side, in bands from the top of the frame down.</summary>
    public IEnumerable<(int Left, int Right)> Silhouette(int band)
    {
        using var bitmap = new SKBitmap(Frame.Width / band, Frame.Height / band);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(1f / band);
        canvas.Translate(-Frame.Left, -Frame.Top);
        canvas.DrawPicture(Body);
        for (var y = 0; y < bitmap.Height; y++)
        {
            var solid = Enumerable.Range(0, bitmap.Width).Where(x => bitmap.GetPixel(x, y).Alpha > 64).ToList();
            yield return solid is [] ? (0, 0) : (Frame.Left + solid[0] * band, Frame.Left + (solid[^1] + 1) * band);
        }
    }

    /// <summary>Copies all around give the whole silhouette one bold outline, whatever it is made of.</summary>
    private static SKImageFilter Stamps(float radius, SKColor colour)
    {
        var flat = SKImageFilter.CreateColorFilter(SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn));
        return SKImageFilter.CreateMerge([.. Enumerable.Range(0, 16)
            .Select(i => SKImageFilter.CreateOffset(
                radius * MathF.Cos(i * MathF.PI / 8), radius * MathF.Sin(i * MathF.PI / 8), flat)),
            SKImageFilter.CreateOffset(0, 0)]);
    }
}
