namespace Tessaroon.Art;

/// <summary>A ring of standing stones.</summary>
public static class StonesPlace
{
    private static readonly SKColor Moss = SKColor.Parse("#A3A0B4");

    public static void Draw(Site site)
    {
        site.Ground.Fill(Iso.Lay(Shapes.Oval(0, 0, 50)), Palette.Violet.WithAlpha(70));
        Arch(site, -36, -22, -8, -44);
        Stone(site, 34, -36, 62);
        site.Crystal(0, 0, 0, 40, Palette.Violet);
        Stone(site, -46, 18, 56);
        Stone(site, 46, 6, 52);
        Stone(site, -16, 46, 38);
        Stone(site, 26, 42, 44);
    }

    private static void Stone(Site site, float x, float y, float height)
    {
        var stone = new Block(x, y, 19, 17, height, 0, 2.4f);
        var (left, _, _) = site.Box(stone, WallFinish.Plain(Moss));
        left.Line(Shapes.Lines(new(9, height * 0.44f), new(6, height * 0.58f), new(11, height * 0.68f)), 4, Palette.Violet);
    }

    private static void Arch(Site site, float x1, float y1, float x2, float y2)
    {
        Stone(site, x2, y2, 66);
        Stone(site, x1, y1, 66);
        var (a, b) = (Iso.At(x1, y1, 72), Iso.At(x2, y2, 72));
        site.Body.Rod(new SKPoint(a.X - 8, a.Y), new(b.X + 8, b.Y), Palette.Light(Moss, 0.15f), 24, 3);
    }
}
