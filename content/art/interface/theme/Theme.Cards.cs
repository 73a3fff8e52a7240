namespace Tessaroon.Art;

public static partial class Theme
{
    /// <summary>Over a portrait, by quality: richer corners the rarer it is.</summary>
    public static readonly Drawing[] CardFrame = [.. Enumerable.Range(1, 5).Select(CreateFrame)];

    /// <summary>The square place of an item, by quality.</summary>
    public static readonly Drawing[] Cell = [.. Enumerable.Range(1, 5).Select(CreateCell)];

    /// <summary>Around the card or cell that is chosen.</summary>
    public static readonly Drawing Chosen = new(120, 120, 50, pen =>
    {
        var ring = Shapes.Rect(9, 9, 102, 102, 34);
        pen.Line(ring, 17);
        pen.Line(ring, 8, SKColors.White);
    });

    internal static Drawing Ring(SKColor colour, string name) => new(180, 180, 70, pen => PaintRing(pen, colour), name);

    internal static void PaintRing(Pen pen, SKColor colour) =>
        pen.Body(Shapes.Rect(5, 5, 170, 170, 44).Without(Shapes.Rect(19, 19, 142, 142, 32)), colour, outline: 5.5f, depth: 5);

    private static Drawing CreateFrame(int quality) => new(240, 320, new SKRectI(90, 90, 90, 110), pen =>
    {
        var colour = Palette.Quality(quality);
        var hole = Shapes.Rect(18, 18, 204, 228, 20);
        pen.Body(Shapes.Rect(4, 4, 232, 312, 34).Without(hole), Palette.Light(colour, 0.28f), () =>
        {
            pen.Fill("M0 246H240V320H0Z", Palette.Shade(quality == 5 ? Palette.Red : colour, 0.42f));
            if (quality >= 3) Corner("M0 0H72L0 72ZM240 0H168L240 72Z");
            if (quality >= 4) Corner("M0 320H54L0 266ZM240 320H186L240 266Z");
        }, depth: 5);

        void Corner(string data)
        {
            pen.Fill(data, Palette.Light(colour, 0.6f));
            pen.Seam(data, 4);
        }
    }, $"CardFrame{quality}");

    private static Drawing CreateCell(int quality) => new(140, 140, 46, pen =>
    {
        var colour = Palette.Quality(quality);
        pen.Body(Shapes.Rect(4, 4, 132, 132, 30), Palette.Light(colour, 0.25f), depth: 6);
        var floor = Shapes.Rect(15, 15, 110, 110, 20);
        Glow(pen, floor, colour, new(70, 60), 90);
    }, $"Cell{quality}");

    private static void Glow(Pen pen, SKPath path, SKColor colour, SKPoint middle, float reach)
    {
        pen.Fill(path, SKShader.CreateRadialGradient(middle, reach,
            [Palette.Light(colour, 0.62f), colour, Palette.Shade(colour, 0.14f)], SKShaderTileMode.Clamp));
    }
}
