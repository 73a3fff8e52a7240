namespace Tessaroon.Art;

/// <summary>Things that lie on the war table, made like any piece of the city.</summary>
public static class WarSnacks
{
    private static readonly SKColor China = SKColor.Parse("#F4F0E6");

    /// <summary>Where both sides meet: crossed swords on a stone in the river.</summary>
    public static void Crossing(Site site)
    {
        site.Round(0, 0, 0, 46, 12, WallFinish.Stones(Palette.Stone, 9), 0, 0, WallFinish.Plain(Palette.Light(Palette.Stone, 0.3f)));
        var card = site.Card(0, 0, 12, 80, 56);
        foreach (var way in (float[])[-1, 1])
        {
            card.Board(40 - way * 24, 52, 40 + way * 12, 10, Palette.Light(Palette.Stone, 0.6f), 10);
            card.Board(40 + way * 3, 8, 40 + way * 20, 20, Palette.Gold, 7);
            card.Board(40 + way * 12, 13, 40 + way * 20, 3, Palette.DarkWood, 7);
        }
    }

    public static void Mug(Site site)
    {
        site.Body.Rod(Shapes.Svg("M34,-46 C72,-56 72,-8 32,-12"), Palette.Orange, 12, 3);
        site.Round(0, 0, 0, 24, 36, WallFinish.Plain(Palette.Orange), 0, 0, WallFinish.Plain(Palette.DarkWood));
        site.Smoke(Iso.At(0, 0, 38), 0.9f);
    }

    /// <summary>A plate with bread and egg.</summary>
    public static void Plate(Site site)
    {
        site.Round(0, 0, 0, 50, 5, WallFinish.Plain(China), 0, 0, WallFinish.Plain(China));
        site.Body.Shaded(Iso.Lay(Shapes.Smooth(new(-30, -6), new(-12, -28), new(16, -26), new(30, -2), new(14, 26), new(-14, 24)), 6),
            SKColors.White, 3);
        site.Body.Ball(Iso.At(0, -2, 9), 15, Palette.Gold);
    }

    public static void Candle(Site site)
    {
        site.Round(0, 0, 0, 30, 6, WallFinish.Plain(Palette.Gold), 0, 0, WallFinish.Plain(Palette.Gold));
        site.Round(0, 0, 6, 11, 22, WallFinish.Plain(Palette.Cream), 0, 0, WallFinish.Plain(Palette.Cream));
        site.Body.Flame(Iso.At(0, 0, 29), 0.9f);
        site.Air.Gleam(Iso.At(0, 0, 36), 130, Palette.Glow, 150);
    }

    public static void Coins(Site site)
    {
        foreach (var (x, y, height) in ((float, float, int)[])[(-18, -10, 4), (16, -14, 2), (2, 20, 1)])
        {
            for (var i = 0; i < height; i++)
                site.Round(x, y, i * 5, 15, 5, WallFinish.Plain(Palette.Gold), 0, 0, WallFinish.Plain(Palette.Gold));
        }
    }
}
