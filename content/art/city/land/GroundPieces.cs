using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>What the city's ground is put together from: a tile of grass, strips that repeat sideways, and things that lie flat.</summary>
[PictureSet("ground")]
public static class GroundPieces
{
    private const int Tile = 600, Strip = 320;

    private static readonly SKColor Lawn = SKColor.Parse("#A3BF48");

    public static readonly Drawing Grass = new(Tile, Tile, pen =>
    {
        pen.Canvas.DrawColor(Lawn);
        var sunny = Palette.Mix(Lawn, Palette.Straw, 0.6f).WithAlpha(80);
        var dull = Palette.Shade(Lawn, 0.14f).WithAlpha(80);
        Around(pen, 16, (i, size) => pen.Fill(Shapes.Oval(0, 0, 45 + 70 * size, 22 + 35 * size), i % 2 == 0 ? sunny : dull));
        Around(pen, 60, (_, _) => pen.Line("M-6 -5 L-1 0 L1 -8 L2 0 L7 -4", 2.8f, Palette.Shade(Lawn, 0.2f)));
    }) { Density = 1.6f };

    public static readonly Drawing StreetEdge = new(Strip, 56, pen =>
    {
        pen.Fill(Band(4, 52, 2), Palette.Shade(Lawn, 0.24f));
        pen.Fill(Band(8, 48, 1.5f), Palette.Shade(Palette.Earth, 0.16f));
    });

    public static readonly Drawing Street = new(Strip, 56, pen =>
    {
        pen.Fill(Band(11, 45, 1), Palette.Light(Palette.Earth, 0.2f));
        pen.Fill(Band(21, 35, 2), Palette.Light(Palette.Earth, 0.32f));
        var chance = new Random(3);
        for (var x = 10f; x < Strip - 8; x += 16 + 26 * chance.NextSingle())
            pen.Dot(x, 17 + 22 * chance.NextSingle(), 2.6f + 2 * chance.NextSingle(), Palette.Shade(Palette.Earth, 0.1f));
    });

    public static readonly Drawing Rails = new(Strip, 48, pen =>
    {
        pen.Fill(Band(5, 43, 2), Palette.Shade(Palette.Earth, 0.16f));
        for (var x = 16; x < Strip; x += 32) pen.Rod(new(x, 8), new(x, 40), Palette.Wood, 11, 2.5f);
        foreach (var y in (float[])[15, 33]) pen.Rod(new(-8, y), new(Strip + 8, y), Palette.Light(Palette.Steel, 0.2f), 4, 2.5f);
    });

    public static readonly Drawing Shallows = new(Strip, 64, pen =>
    {
        pen.Fill(Band(6, 70, 4), Palette.Light(Palette.Water, 0.2f));
        pen.Fill(Band(32, 70, 3), Palette.Light(Palette.Water, 0.42f));
        pen.Fill(Band(50, 70, 2), Palette.Milk);
    });

    public static readonly Drawing Cliff = new(Strip, 32, pen =>
    {
        pen.Fill(Band(2, 40, 0), Palette.Plum);
        pen.Fill(Band(7, 40, 0), Palette.Shade(Land.Bank, 0.35f));
        pen.Fill(Band(14, 40, 2), Land.Bank);
    });

    public static readonly Drawing Turf = new(Strip, 24, pen =>
    {
        pen.Fill(Band(2, 14, 0), Palette.Plum);
        pen.Fill(Band(9, 22, 0.6f), Palette.Light(Lawn, 0.35f));
    });

    public static readonly Drawing BlightRim = Fade(
        [(0, Blight.Dead), (0.2f, Blight.Dead), (0.55f, Blight.Dead.WithAlpha(110)), (1, Blight.Dead.WithAlpha(0))]);

    public static readonly Drawing
        Daisies = Blooms(Palette.Cream),
        Buttercups = Blooms(Palette.Gold),
        Clover = Blooms(SKColor.Parse("#F49AB0")),
        Wave = Flat(96, 24, pen => pen.Line("M-40 0 Q-20 -9 0 0 Q20 9 40 0", 5, Palette.Light(Palette.Water, 0.55f))),
        Glint = Flat(48, 48, pen => pen.Twinkle(0, 0, 14, Palette.Milk)),
        Crack = Flat(140, 72, pen => Blight.Crack(pen, new(-28, -14), 48)),
        Puddle = Flat(80, 44, pen => Blight.Puddle(pen, default, 30)),
        Stain = Flat(168, 84, pen => pen.Fill(Shapes.Oval(0, 0, 80, 40), Palette.Shade(Blight.Dead, 0.16f).WithAlpha(110))),
        Mist = CityPiece.Drawing(site => site.Fog(300, SKColor.Parse("#D9C8F0")), new(-190, -75, 190, 75)) with { Density = 0.5f },
        Square = CityPiece.Drawing(site => site.Yard(3, 122), new(-170, -90, 170, 90));

    /// <summary>A gradient from the top down.</summary>
    internal static Drawing Fade((float At, SKColor Colour)[] stops, [CallerMemberName] string name = "") => new(8, 128, pen =>
        pen.Fill(Shapes.Rect(0, 0, 8, 128), SKShader.CreateLinearGradient(
            new(0, 0), new(0, 128), [.. stops.Select(stop => stop.Colour)], [.. stops.Select(stop => stop.At)], SKShaderTileMode.Clamp)),
        name);

    private static Drawing Flat(int width, int height, Action<Pen> paint, [CallerMemberName] string name = "") =>
        Drawing.Around(new(-width / 2, -height / 2, width / 2, height / 2), paint, name);

    private static Drawing Blooms(SKColor colour, [CallerMemberName] string name = "") => Flat(48, 32, pen =>
    {
        foreach (var (x, y) in ((float, float)[])[(0, -6), (13, 1), (-11, 3), (3, 9)])
        {
            pen.Fill(Shapes.Oval(x, y + 2, 4.6f, 3.6f), Palette.Shade(Lawn, 0.24f));
            pen.Fill(Shapes.Oval(x, y, 4.2f, 3.4f), colour);
        }
    }, name);

    /// <summary>A stripe with wavy edges that meet themselves when the strip repeats.</summary>
    private static SKPath Band(float top, float bottom, float wobble)
    {
        SKPoint Edge(int step, float y) =>
            new(step * 4, y + wobble * (MathF.Sin(step * MathF.Tau / 40 + y) + 0.5f * MathF.Sin(step * MathF.Tau / 16 + y * 2)) / 1.5f);
        var steps = Enumerable.Range(-1, Strip / 4 + 3);
        return Shapes.Polygon([.. steps.Select(step => Edge(step, top)), .. steps.Reverse().Select(step => Edge(step, bottom))]);
    }

    /// <summary>Draws at places of chance, and again beyond each edge, so that tiles meet without a seam.</summary>
    private static void Around(Pen pen, int count, Action<int, float> draw)
    {
        var chance = new Random(count);
        for (var i = 0; i < count; i++)
        {
            var x = Tile * chance.NextSingle();
            var y = Tile * (i + chance.NextSingle()) / count;
            var size = chance.NextSingle();
            for (var copy = 0; copy < 9; copy++) pen.Place(x + (copy % 3 - 1) * Tile, y + (copy / 3 - 1) * Tile, () => draw(i, size));
        }
    }
}
