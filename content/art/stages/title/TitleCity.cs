namespace Tessaroon.Art;

/// <summary>The city on its hill and the palisade in front of it, for the title picture.</summary>
public static class TitleCity
{
    static readonly (float X, float Y, float Size, Action<Site> Draw)[] Houses =
    [
        (300, 930, 0.92f, s => CollegeArt.Draw(s, 3)),
        (770, 985, 0.86f, s => WatchtowerArt.Draw(s, 3)),
        (128, 985, 0.9f, s => HouseArt.Draw(s, 3)),
        (960, 990, 0.9f, s => AlchemyArt.Draw(s, 3)),
        (540, 1040, 1.18f, s => StrongholdArt.Draw(s, 3)),
        (330, 1070, 0.9f, s => ForgeArt.Draw(s, 3)),
        (770, 1095, 0.9f, s => FoodStoreArt.Draw(s, 3)),
        (20, 1100, 0.9f, s => HouseArt.Draw(s, 2, 1)),
        (180, 1120, 0.9f, s => HouseArt.Draw(s, 2, 2)),
        (900, 1120, 0.9f, s => HouseArt.Draw(s, 2)),
        (1060, 1100, 0.9f, s => FarmArt.Draw(s, 3)),
    ];

    public static void Draw(Ink ink)
    {
        var canvas = ink.Canvas;
        foreach (var (x, y, size, draw) in Houses)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(size);
            CityPiece.Of(draw).Draw(canvas);
            canvas.Restore();
        }
    }

    /// <summary>Pointed logs from edge to edge, with an open gate in the middle.</summary>
    public static void Palisade(Ink ink, float foot)
    {
        for (var i = 0; i < 36; i++)
        {
            var x = 15 + i * 30f;
            if (MathF.Abs(x - 540) > 92)
                Log(ink, x, foot - MathF.Abs(x - 540) * 0.05f, 112 + i * 7 % 4 * 5, 30, i % 2 == 0 ? 0 : 0.13f);
        }
        foreach (var side in (float[])[-1, 1])
        {
            ink.Rod(new SKPoint(540 + side * 125, foot - 46), new(540 + side * 580, foot - 66), CityColours.DarkWood, 13, 4);
            Log(ink, 540 + side * 104, foot + 4, 178, 44, 0.05f);
            Lamp(ink, 540 + side * 104, foot - 96);
        }
        ink.Rod(SKPath.ParseSvgPathData(FormattableString.Invariant($"M412,{foot - 136} Q540,{foot - 168} 668,{foot - 136}")), CityColours.Plank, 22, 5);
        Sign(ink, new(540, foot - 140));
    }

    static void Lamp(Ink ink, float x, float y)
    {
        ink.Glow(new(x, y), 90, CityColours.Glow, 190);
        ink.Solid(Flat.Rect(x - 15, y - 20, 30, 42, 9), Ink.Light(CityColours.Glow, 0.4f), 5);
        ink.Solid(Ink.Polygon(new(x - 24, y - 18), new(x, y - 42), new(x + 24, y - 18)), CityColours.Slate, 5);
    }

    /// <summary>The sign of the city: a sun, or an egg. It depends on who looks.</summary>
    static void Sign(Ink ink, SKPoint at)
    {
        ink.Solid(Flat.Round(at.X, at.Y, 46), CityColours.Blue, 6);
        ink.Fill(UiShape.Star(at.X, at.Y, 38, 27, 9, 12), SKColors.White);
        ink.Ball(at, 17, CityColours.Gold);
    }

    static void Log(Ink ink, float x, float foot, float height, float width, float light)
    {
        var (w, top) = (width / 2, foot - height);
        using var log = Ink.Polygon(new(x - w, foot), new(x - w, top + w), new(x, top - w * 0.4f), new(x + w, top + w), new(x + w, foot));
        ink.Solid(log, Ink.Light(CityColours.Wood, light), 5);
        ink.Line(Flat.Line(x - w * 0.45f, top + w * 1.3f, x - w * 0.45f, foot - 14), 4, Ink.Light(CityColours.Wood, 0.4f));
    }
}
