namespace Tessaroon.Art;

/// <summary>The city on its hill and the palisade in front of it, for the title picture.</summary>
public static class TitleCity
{
    private static readonly (float X, float Y, float Size, Action<Site> Draw)[] Houses =
    [
        (300, 930, 0.92f, s => CollegeArt.Draw(s, 3)),
        (770, 985, 0.86f, s => WatchtowerArt.Draw(s, 3)),
        (128, 985, 0.9f, s => HouseArt.Draw(s, 3)),
        (960, 990, 0.9f, s => AlchemyArt.Draw(s, 3)),
        (540, 1040, 1.18f, s => StrongholdArt.Draw(s, StrongholdArt.Steps)),
        (330, 1070, 0.9f, s => ForgeArt.Draw(s, 3)),
        (770, 1095, 0.9f, s => FoodStoreArt.Draw(s, 3)),
        (20, 1100, 0.9f, s => HouseArt.Draw(s, 2, 1)),
        (180, 1120, 0.9f, s => HouseArt.Draw(s, 2, 2)),
        (900, 1120, 0.9f, s => HouseArt.Draw(s, 2)),
        (1060, 1100, 0.9f, s => FarmArt.Draw(s, 3)),
    ];

    public static void Draw(Pen pen)
    {
        foreach (var (x, y, size, draw) in Houses)
            CityPiece.Of(draw).Draw(pen.Canvas, x, y, size);
    }

    /// <summary>Pointed logs from edge to edge, with an open gate in the middle.</summary>
    public static void Palisade(Pen pen, float foot)
    {
        for (var i = 0; i < 36; i++)
        {
            var x = 15 + i * 30f;
            if (MathF.Abs(x - 540) > 92)
                Log(pen, x, foot - MathF.Abs(x - 540) * 0.05f, 112 + i * 7 % 4 * 5, 30, i % 2 == 0 ? 0 : 0.13f);
        }
        foreach (var side in (float[])[-1, 1])
        {
            pen.Rod(new SKPoint(540 + side * 125, foot - 46), new(540 + side * 580, foot - 66), Palette.DarkWood, 13, 4);
            Log(pen, 540 + side * 104, foot + 4, 178, 44, 0.05f);
            Lamp(pen, 540 + side * 104, foot - 96);
        }
        pen.Rod(Shapes.Svg($"M412,{foot - 136} Q540,{foot - 168} 668,{foot - 136}"), Palette.Plank, 22, 5);
        Sign(pen, new(540, foot - 140));
    }

    private static void Lamp(Pen pen, float x, float y)
    {
        pen.Gleam(new(x, y), 90, Palette.Glow, 190);
        pen.Shaded(Shapes.Rect(x - 15, y - 20, 30, 42, 9), Palette.Light(Palette.Glow, 0.4f), 5);
        pen.Shaded(Shapes.Polygon(new(x - 24, y - 18), new(x, y - 42), new(x + 24, y - 18)), Palette.Slate, 5);
    }

    /// <summary>The sign of the city, a sun that looks like a fried egg.</summary>
    private static void Sign(Pen pen, SKPoint at)
    {
        pen.Shaded(Shapes.Oval(at.X, at.Y, 46), Palette.Blue, 6);
        pen.Fill(Shapes.Star(at.X, at.Y, 38, 27, 9, 12), SKColors.White);
        pen.Ball(at, 17, Palette.Gold);
    }

    private static void Log(Pen pen, float x, float foot, float height, float width, float light)
    {
        var w = width / 2;
        var top = foot - height;
        using var log = Shapes.Polygon(new(x - w, foot), new(x - w, top + w),
            new(x, top - w * 0.4f), new(x + w, top + w), new(x + w, foot));
        pen.Shaded(log, Palette.Light(Palette.Wood, light), 5);
        pen.Line(Shapes.Line(x - w * 0.45f, top + w * 1.3f, x - w * 0.45f, foot - 14), 4, Palette.Light(Palette.Wood, 0.4f));
    }
}
