namespace Tessaroon.Art;

/// <summary>
/// The title: the city at sunrise, its heroes, and neighbours who would rather have breakfast. Nothing that matters lies
/// outside the middle 1440, and the lower fifth is calm enough for a loading bar and a button.
/// </summary>
public static class TitlePicture
{
    public const int Width = 1080, Height = 2376;

    static readonly SKPoint Sun = new(540, 860);
    static readonly SKColor Gold = SKColor.Parse("#FFE9A3"), Coral = SKColor.Parse("#F98F6F"), Dawn = SKColor.Parse("#8A63B8");

    /// <summary>Everything but the logo, whose base point belongs at (540, 700), at 0.95 of its size.</summary>
    public static readonly Drawing Scene = new(Width, Height, pen => Draw(pen.Canvas)) { Density = 1 };

    static void Draw(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        Sky(ink);
        Hills(ink);
        TitleCity.Draw(ink);
        Meadow(ink);
        TitleCity.Palisade(ink, 1262);
        TitleGarden.Near(ink);
        TitleCast.DrawGuests(canvas);
        Smell(canvas);
        TitleCast.DrawHeroes(canvas);
        TitleGarden.Front(ink);
    }

    static void Sky(Ink ink)
    {
        ink.Fade(new(0, 0, Width, 1150), SKColor.Parse("#3B4A94"), SKColor.Parse("#6A5AB0"), Dawn, Coral, SKColor.Parse("#FFB45E"), Gold);
        ink.Beams(Sun, 1500, Gold.WithAlpha(120), 18);
        ink.Glow(Sun, 620, Gold, 230);
        ink.Fill(Flat.Round(Sun.X, Sun.Y, 235), SKColor.Parse("#FFF6CF"));
        CloudArt.Soft(ink, 170, 330, 1.5f, SKColor.Parse("#F7A6A0"), SKColor.Parse("#9A6CBC"));
        CloudArt.Soft(ink, 900, 210, 1.2f, SKColor.Parse("#E99BB0"), SKColor.Parse("#7D62B4"), 1);
        CloudArt.Soft(ink, 960, 470, 1.3f, SKColor.Parse("#FFC08E"), SKColor.Parse("#D07CA6"), 2);
        CloudArt.Soft(ink, 60, 560, 1.1f, SKColor.Parse("#FFC08E"), SKColor.Parse("#D07CA6"), 1);
        CloudArt.Soft(ink, 470, 120, 0.8f, SKColor.Parse("#B88BC8"), SKColor.Parse("#6A5AB0"), 1);
    }

    static void Hills(Ink ink)
    {
        using var far = Backdrops.Ridge(-40, 1120, 1300, 880, 780, 850, 760, 830, 770, 860, 800, 890);
        ink.Distant(far, SKColor.Parse("#C97BA0"), SKColor.Parse("#F5A97A"), 260);
        using var near = Backdrops.Ridge(-40, 1120, 1300, 930, 880, 840, 830, 850, 880, 940);
        ink.Distant(near, SKColor.Parse("#B9C866"), CityColours.Grass, 240);
        ink.Fill(Ink.Polygon(new(500, 1090), new(580, 1090), new(630, 1270), new(450, 1270)), SKColor.Parse("#EFCB88"));
    }

    static void Meadow(Ink ink)
    {
        using var ground = Backdrops.Ridge(-40, 1120, Height, 1200, 1190, 1200);
        ink.Distant(ground, SKColor.Parse("#C6DE5E"), SKColor.Parse("#1F6350"), 1080);
        using var road = SKPath.ParseSvgPathData(
            "M478,1186 C462,1380 330,1500 236,1700 C150,1880 150,2100 60,2400 L1020,2400 C930,2100 930,1880 844,1700 C750,1500 618,1380 602,1186Z");
        ink.Line(road, 22, SKColor.Parse("#3F7A3C").WithAlpha(110));
        ink.Distant(road, SKColor.Parse("#F8D596"), SKColor.Parse("#7A4A48"), 1080);
    }

    /// <summary>What wakes the neighbours: it rises from the pan.</summary>
    static void Smell(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(404, 1430);
        canvas.Scale(-1.5f, 1.5f);
        CityPiece.Of(site => site.Smoke(default)).Draw(canvas);
        canvas.Restore();
    }
}
