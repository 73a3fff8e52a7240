namespace Tessaroon.Art;

/// <summary>Who lives in the empty corners of a map.</summary>
public static class MapSea
{
    /// <summary>A whale that went to bed. The base point is on the water line below its middle.</summary>
    public static void Whale(Ink ink, float x, float y, Mood mood)
    {
        ink.Canvas.Save();
        ink.Canvas.Translate(x, y);
        var skin = Ink.Mix(mood.Sea, CityColours.Night, 0.45f);
        ink.Fill(Flat.Oval(new(4, 6), 150, 30), mood.Shallow.WithAlpha(170));
        ink.Solid(SKPath.ParseSvgPathData(
            "M84,2 C104,-20 108,-44 100,-66 C84,-74 70,-88 72,-104 C92,-106 106,-96 112,-84 C120,-98 136,-106 154,-100 C152,-80 138,-68 124,-64 C130,-36 126,-14 116,4Z"), skin, 8);
        using var body = SKPath.ParseSvgPathData("M-124,4 C-136,-60 -92,-98 -34,-96 C30,-94 62,-50 84,4Z");
        ink.Solid(body, skin, 8);
        ink.Fill(SKPath.ParseSvgPathData("M-119,2 C-112,-24 -60,-22 -18,2Z"), Ink.Light(skin, 0.6f));
        ink.Line(SKPath.ParseSvgPathData("M-92,-42 C-86,-32 -74,-32 -68,-42"), 8);
        using var cap = SKPath.ParseSvgPathData("M-108,-70 C-104,-128 -50,-150 6,-134 C28,-126 34,-104 30,-88 C18,-104 -4,-108 -14,-98 C-44,-100 -78,-94 -108,-70Z");
        ink.Fill(cap, CityColours.Violet);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(cap, antialias: true);
        ink.Line(SKPath.ParseSvgPathData("M-78,-60 C-80,-100 -66,-124 -44,-150 M-34,-80 C-32,-110 -20,-126 0,-150"), 15, CityColours.Gold);
        ink.Canvas.Restore();
        ink.Line(cap, 8);
        ink.Line(SKPath.ParseSvgPathData("M-108,-68 C-80,-92 -46,-100 -12,-97"), 26);
        ink.Line(SKPath.ParseSvgPathData("M-108,-68 C-80,-92 -46,-100 -12,-97"), 14, CityColours.Cream);
        ink.Ball(new(32, -82), 15, CityColours.Cream);
        ink.Line(SKPath.ParseSvgPathData("M-160,8 C-140,-4 -120,16 -98,6 C-60,-6 -40,16 0,6 C40,-6 60,16 98,6 C118,-2 134,12 156,4"), 10, SKColors.White);
        ink.Canvas.Restore();
    }

    /// <summary>A compass as old maps have it, around its middle.</summary>
    public static void Compass(Ink ink, float x, float y, float size)
    {
        SKPoint At(float degrees, float far)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new(x + sin * far * size, y - cos * far * size);
        }
        ink.Solid(Flat.Round(x, y, 0.74f * size), CityColours.Wood, 9);
        ink.Solid(Flat.Round(x, y, 0.58f * size), CityColours.Parchment, 6);
        for (var way = 0; way < 360; way += 90)
        {
            var colour = way == 0 ? CityColours.Red : CityColours.Cream;
            ink.Solid(Ink.Polygon(new(x, y), At(way - 45, 0.2f), At(way, 1)), Ink.Light(colour, 0.2f), 7);
            ink.Solid(Ink.Polygon(new(x, y), At(way + 45, 0.2f), At(way, 1)), Ink.Shade(colour, 0.22f), 7);
        }
        ink.Ball(new(x, y), 0.11f * size, CityColours.Gold);
    }

    /// <summary>The sheet that the map is painted on shows along its torn edge.</summary>
    public static void Paper(Ink ink, float width, float height)
    {
        var chance = new Random(14);
        var points = new List<SKPoint>();
        void Side(SKPoint from, SKPoint to)
        {
            for (var i = 0; i < 14; i++)
                points.Add(new(from.X + (to.X - from.X) * i / 14 + 13 * chance.NextSingle(), from.Y + (to.Y - from.Y) * i / 14 + 13 * chance.NextSingle()));
        }
        var (l, t, r, b) = (30f, 30f, width - 42, height - 42);
        Side(new(l, t), new(r, t));
        Side(new(r, t), new(r, b));
        Side(new(r, b), new(l, b));
        Side(new(l, b), new(l, t));
        using var window = Flat.Smooth([.. points]);
        using var frame = new SKPath(window) { FillType = SKPathFillType.InverseWinding };
        ink.Line(window, 30, SKColor.Parse("#B98545").WithAlpha(120));
        ink.Fill(frame, CityColours.Parchment);
        ink.Line(window, 9);
    }
}
