using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>A picture as code: its size in canvas units and how it is painted. It is named after the field that holds it.</summary>
public sealed record Drawing(int Width, int Height, Action<Pen> Paint, [CallerMemberName] string Name = "")
{
    /// <summary>A picture that stretches by nine-slice: its margins keep their size, the middle grows.</summary>
    public Drawing(int width, int height, SKRectI margins, Action<Pen> paint, [CallerMemberName] string name = "")
        : this(width, height, paint, name) => Margins = margins;

    public Drawing(int width, int height, int margin, Action<Pen> paint, [CallerMemberName] string name = "")
        : this(width, height, new SKRectI(margin, margin, margin, margin), paint, name)
    {
    }

    public SKRectI Margins { get; init; }

    /// <summary>Pixels to a canvas unit. Two keep a picture sharp on large screens.</summary>
    public float Density { get; init; } = 2;

    /// <summary>The point by which the picture is placed, from its upper left corner.</summary>
    public SKPoint Base { get; init; } = new(Width / 2f, Height / 2f);

    /// <summary>The same point as the engine counts: from 0 to 1, from the lower left corner.</summary>
    public SKPoint Pivot => new(Base.X / Width, 1 - Base.Y / Height);

    public SKSizeI Pixels => new((int)MathF.Ceiling(Width * Density), (int)MathF.Ceiling(Height * Density));

    /// <summary>A drawing that is painted around its base point and stays within the frame.</summary>
    public static Drawing Around(SKRectI frame, Action<Pen> paint, [CallerMemberName] string name = "") =>
        new(frame.Width, frame.Height, pen => pen.Place(-frame.Left, -frame.Top, () => paint(pen)), name)
        {
            Base = new(-frame.Left, -frame.Top),
        };

    public void Draw(SKCanvas canvas, float x = 0, float y = 0, float scale = 1)
    {
        var pen = new Pen(canvas);
        pen.Place(x, y, () => Paint(pen), scale);
    }
}
