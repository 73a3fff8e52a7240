namespace Tessaroon.Art;

/// <summary>The table on which alliances make war: a painted map on old wood, and a river with two bridges between the sides.</summary>
[PictureSet("war")]
internal static class WarTable
{
    private const int HalfWidth = 540, HalfHeight = 1188, Overhang = 30, BoardWidth = 120, BoardLength = 480;

    /// <summary>To either side of the middle: between two columns of camps, so that nobody stands before a bridge.</summary>
    private const float Bridge = 252, BridgeHalf = 108;

    /// <summary>Its base point is the middle of the river.</summary>
    public static readonly Drawing Table = Drawing.Around(
        new(-HalfWidth - Overhang, -HalfHeight - Overhang, HalfWidth + Overhang, HalfHeight + Overhang),
        pen => pen.Place(-HalfWidth, -HalfHeight, () => Draw(pen))) with { Density = 1.25f };

    /// <summary>The wood around it, which fits to itself on all sides.</summary>
    public static readonly Drawing Boards = new(2 * BoardWidth, BoardLength, PaintBoards) { Density = 1 };

    /// <summary>Hides a part of the other side's land until the war begins.</summary>
    public static readonly Drawing Clouds = Drawing.Around(new(-540, -200, 540, 200), pen => CloudArt.Bank(
        pen, Moods.Meadow.Cloud, (-290, 6, 1.5f), (30, -4, 1.7f), (300, 10, 1.5f), (10, 60, 1.5f), (-150, 86, 1.6f), (170, 90, 1.6f)))
        with { Density = 1 };

    /// <summary>Light around the pad of the camp that is picked.</summary>
    public static readonly Drawing Chosen = Drawing.Around(new(-130, -72, 130, 84), pen =>
    {
        pen.Line(Shapes.Oval(0, 4, 108, 56), 24);
        pen.Line(Shapes.Oval(0, 4, 108, 56), 13, Palette.Gold);
    });

    private static readonly SKColor Wood = SKColor.Parse("#8A5236"), Cool = SKColor.Parse("#A9CFA0"), Warm = SKColor.Parse("#E3B777");

    private static void Draw(Pen pen)
    {
        using var sheet = Sheet();
        using (var shadow = new SKPath(sheet))
        {
            shadow.Offset(10, 20);
            pen.SoftShadow(shadow, 14, 150);
        }
        pen.Line(sheet, 14);
        pen.Fill(sheet, Palette.Parchment);
        pen.Line(sheet, 6, Palette.Light(Palette.Parchment, 0.7f));
        pen.Inside(sheet, () => Lands(pen));
        Things(pen);
    }

    private static void PaintBoards(Pen pen)
    {
        foreach (var board in Enumerable.Range(0, 2))
        {
            var x = board * BoardWidth;
            var tone = board == 0 ? Wood : Palette.Light(Wood, 0.08f);
            pen.Fill(Shapes.Rect(x, 0, BoardWidth, BoardLength), tone);
            foreach (var (at, width) in ((float, float)[])[(26, 5), (64, 8), (94, 4)])
                pen.Fill(Shapes.Rect(x + at, 0, width, BoardLength), Palette.Shade(tone, 0.09f));
            pen.Fill(Shapes.Rect(x, 0, 6, BoardLength), Palette.Shade(Wood, 0.5f));
        }
    }

    /// <summary>The two bridges, and what lies on the table beside the map.</summary>
    private static void Things(Pen pen)
    {
        foreach (var side in (float[])[-1, 1]) Planks(pen, HalfWidth + side * Bridge);
        Put(pen, 540, 1218, 1.12f, WarSnacks.Crossing);
        Put(pen, 120, 92, 1.1f, WarSnacks.Candle);
        Put(pen, 946, 96, 1.05f, WarSnacks.Coins);
        Put(pen, 930, 2310, 1.25f, WarSnacks.Mug);
        Put(pen, 160, 2316, 1.25f, WarSnacks.Plate);
    }

    private static void Planks(Pen pen, float x)
    {
        const float Half = 44, Step = 24;
        pen.Fill(Shapes.Rect(x - Half + 8, HalfHeight - BridgeHalf + 26, 2 * Half, 2 * BridgeHalf - 20), Palette.Plum.WithAlpha(70));
        for (var y = HalfHeight - BridgeHalf; y <= HalfHeight + BridgeHalf; y += Step)
            pen.Rod(new SKPoint(x - Half, y), new(x + Half, y), Palette.Plank, 19, 4);
        foreach (var rail in (float[])[x - Half, x + Half])
            pen.Rod(new SKPoint(rail, HalfHeight - BridgeHalf - 12), new(rail, HalfHeight + BridgeHalf + 12), Palette.Wood, 12, 4);
    }

    private static void Put(Pen pen, float x, float y, float size, Action<Site> draw) => CityPiece.Of(draw).Draw(pen.Canvas, x, y, size);

    private static SKPath Sheet() =>
        Shapes.Smooth(new(34, 150), new(300, 128), new(560, 142), new(820, 124), new(1044, 150), new(1054, 600), new(1042, 1100),
        new(1056, 1600), new(1046, 2226), new(800, 2250), new(520, 2234),
        new(260, 2252), new(32, 2226), new(24, 1600), new(38, 1100), new(26, 600));

    /// <summary>The land of both sides, cut by the river.</summary>
    private static void Lands(Pen pen)
    {
        using var theirs = Shapes.Smooth(new(70, 186), new(540, 172), new(1010, 186),
            new(1016, 700), new(1010, 1072), new(880, 1098), new(640, 1070),
            new(420, 1100), new(200, 1072), new(70, 1094), new(62, 700));
        using var ours = Shapes.Smooth(new(70, 1274), new(200, 1252), new(420, 1280),
            new(640, 1250), new(880, 1276), new(1010, 1246), new(1018, 1700),
            new(1010, 2190), new(540, 2204), new(70, 2190), new(62, 1700));
        pen.Shaded(Shapes.Rect(-20, 1050, 1120, 250), Palette.Water, 8);
        foreach (var (x, y, w) in ((float, float, float)[])[(150, 1178, 34),
            (360, 1196, 28), (700, 1162, 34), (930, 1186, 28), (540, 1176, 22)])
        {
            pen.Line(Shapes.Lines(new(x - w, y), new(x - w / 3, y - 8), new(x + w / 3, y + 2), new(x + w, y - 6)),
                7, Palette.Light(Palette.Water, 0.5f));
        }
        Plain(pen, theirs, Warm, 3);
        Plain(pen, ours, Cool, 4);
    }

    private static void Plain(Pen pen, SKPath land, SKColor tone, int seed)
    {
        pen.Sink(land, 20, Palette.Plum, outline: 9);
        pen.Sink(land, 20, Palette.Shade(tone, 0.36f), outline: 0.1f);
        pen.Line(land, 9);
        pen.Fill(land, tone);
        pen.Inside(land, () =>
        {
            var chance = new Random(seed);
            for (var i = 0; i < 26; i++)
            {
                var r = 60 + 110 * chance.NextSingle();
                var p = new SKPoint(land.Bounds.Left + land.Bounds.Width * chance.NextSingle(),
                    land.Bounds.Top + land.Bounds.Height * chance.NextSingle());
                pen.Fill(Shapes.Oval(p, r, r / 2), (i % 2 == 0 ? Palette.Light(tone, 0.3f) : Palette.Shade(tone, 0.1f)).WithAlpha(110));
            }
            var taken = WarSeats.All.Select(seat => seat + new SKPoint(HalfWidth, HalfHeight)).ToList();
            for (var i = 0; i < 400; i++)
            {
                var p = new SKPoint(1080 * chance.NextSingle(), land.Bounds.Top + land.Bounds.Height * chance.NextSingle());
                if (taken.Any(other => MathF.Abs(other.X - p.X) < 100 && p.Y - other.Y is < 74 and > -50))
                    continue;
                taken.Add(p);
                Mark(pen, p.X, p.Y, i % 3, Palette.Shade(tone, 0.2f));
            }
            pen.Line(land, 16, Palette.Light(tone, 0.45f));
        });
    }

    /// <summary>Hills, woods and grass as a quick brush sets them.</summary>
    private static void Mark(Pen pen, float x, float y, int kind, SKColor colour) => pen.Line(kind switch
    {
        0 => Shapes.Lines(new(x - 22, y), new(x - 6, y - 22), new(x + 4, y - 8), new(x + 12, y - 18), new(x + 26, y)),
        1 => Shapes.Lines(new(x, y + 10), new(x, y - 4), new(x - 10, y - 4), new(x, y - 24), new(x + 10, y - 4), new(x, y - 4)),
        _ => Shapes.Lines(new(x - 12, y - 8), new(x - 3, y), new(x, y - 13), new(x + 3, y), new(x + 12, y - 8)),
    }, 5, colour);
}
