namespace Tessaroon.Art;

/// <summary>The classes of the Training Camp: dark figures of its heroes before the colour of the class.</summary>
public static class ClassPictures
{
    private const int Width = 212, Height = 300;

    [PictureSet("trainicon")]
    public static IEnumerable<Drawing> All =>
    [
        Of(1, "Gorm"),
        Of(2, "Tomas", "Pia"),
        Of(3, "Quillon", "Zizi", "Senna"),
        Of(4, "Vesna", "Mirel", "Tarko"),
    ];

    /// <param name="names">The first stands in front.</param>
    private static Drawing Of(int quality, params string[] names) => new(Width, Height, pen =>
    {
        var frame = Shapes.Rect(4, 4, Width - 8, Height - 8, 28);
        var colour = Palette.Quality(quality);
        pen.Fill(frame, colour);
        pen.Inside(frame, () =>
        {
            pen.Sunburst(Width / 2, 130, colour);
            foreach (var (place, name) in names.Index().Reverse())
            {
                var figure = new Figure(Heroes.Named(name));
                var x = (Width / 2) + place switch { 0 => 0, 1 => -62, _ => 62 };
                var (y, size, depth) = place == 0 ? (318, 0.92f, 0.72f) : (250, 0.74f, 0.46f);
                pen.Place(x, y, () => Silhouette(pen, figure, Palette.Shade(colour, depth)), size);
            }
        });
        pen.Line(frame);
    }, $"Class{quality}");

    private static void Silhouette(Pen pen, Figure figure, SKColor colour)
    {
        using var filter = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = filter };
        pen.Canvas.SaveLayer(paint);
        figure.Draw(pen.Canvas, Moves.Idle.At(0));
        pen.Canvas.Restore();
    }
}
