namespace Tessaroon.Art;

/// <summary>A huge oven.</summary>
public static class OvenPlace
{
    private static readonly SKColor Clay = SKColor.Parse("#E08A5A"), Crust = SKColor.Parse("#E5A24C");

    public static void Draw(Site site)
    {
        site.Round(0, 0, 0, 48, 10, WallFinish.Stones(Palette.Stone, 8), 0, 0, WallFinish.Plain(Palette.Light(Palette.Stone, 0.3f)));
        site.Chimney(-16, -16, 36, 62, 1.2f, 18);
        site.Dome(0, 0, 10, 42, 52, Clay, Palette.Gold, 5);
        var mouth = site.Card(16, 26, 6, 46, 40);
        mouth.Mouth(23, 36, 28, Palette.Orange, Palette.Light(Palette.Stone, 0.3f));
        site.Air.Gleam(Iso.At(20, 30, 16), 70, Palette.Orange, 120);
        Loaf(site, 50, 20);
        Loaf(site, 36, 48);
        site.Barrel(-30, 44, 9, 20);
    }

    private static void Loaf(Site site, float x, float y)
    {
        site.Shadow(Solids.Circle(x, y, 8), 8);
        var p = Iso.At(x, y, 5);
        site.Body.Shaded(Shapes.Oval(p, 25, 15), Crust, 3);
        foreach (var dx in (float[])[-10, 0, 10])
            site.Body.Line(Shapes.Line(p.X + dx - 3, p.Y + 4, p.X + dx + 4, p.Y - 7), 4.5f, Palette.Cream);
    }
}
