using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// A finished drawing whose base point, the middle of its plot, is the canvas origin. Its layers are apart, so that a
/// city can lay all shadows before the first wall.
/// </summary>
public sealed record CityPiece(SKPicture Ground, SKPicture Shadow, SKPicture Body, SKPicture Air)
{
    /// <summary>In the city a piece stands at 0.7 of its size, and the camera enlarges that by 2.4 at most.</summary>
    public const float CityDensity = 1.7f;

    /// <summary>Room for any building on a transparent picture; its base point is at (170, 340).</summary>
    public static readonly SKRectI Frame = new(-170, -340, 210, 90);

    private static readonly SKImageFilter Outline = Stamps(2.4f);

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
        new Pen(canvas).Faded(70, () => DrawShadow(canvas));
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
    }

    /// <summary>Dark copies all around give the whole silhouette one bold outline, whatever it is made of.</summary>
    private static SKImageFilter Stamps(float radius)
    {
        var dark = SKImageFilter.CreateColorFilter(SKColorFilter.CreateBlendMode(Palette.Plum, SKBlendMode.SrcIn));
        return SKImageFilter.CreateMerge([.. Enumerable.Range(0, 16)
            .Select(i => SKImageFilter.CreateOffset(
                radius * MathF.Cos(i * MathF.PI / 8), radius * MathF.Sin(i * MathF.PI / 8), dark)),
            SKImageFilter.CreateOffset(0, 0)]);
    }
}
