namespace Tessaroon.Art;

/// <summary>Standing stones around something that hums.</summary>
public static class StonesPlace
{
    static readonly SKColor Moss = SKColor.Parse("#A3A0B4");

    public static void Draw(Site site)
    {
        site.Ground.Fill(Iso.Lay(Flat.Round(0, 0, 50)), CityColours.Violet.WithAlpha(70));
        Arch(site, -36, -22, -8, -44);
        Stone(site, 34, -36, 62);
        site.Crystal(0, 0, 0, 40, CityColours.Violet);
        Stone(site, -46, 18, 56);
        Stone(site, 46, 6, 52);
        Stone(site, -16, 46, 38);
        Stone(site, 26, 42, 44);
    }

    static void Stone(Site site, float x, float y, float height)
    {
        var stone = new Block(x, y, 19, 17, height, 0, 2.4f);
        var (left, _, _) = site.Box(stone, WallFinish.Plain(Moss));
        left.Line(Flat.Lines(new(9, height * 0.44f), new(6, height * 0.58f), new(11, height * 0.68f)), 4, CityColours.Violet);
    }

    static void Arch(Site site, float x1, float y1, float x2, float y2)
    {
        Stone(site, x2, y2, 66);
        Stone(site, x1, y1, 66);
        var (a, b) = (Iso.At(x1, y1, 72), Iso.At(x2, y2, 72));
        site.Body.Rod(new SKPoint(a.X - 8, a.Y), new(b.X + 8, b.Y), Ink.Light(Moss, 0.15f), 24, 3);
    }
}
