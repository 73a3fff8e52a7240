namespace Tessaroon.Art;

/// <summary>
/// The title: the city at sunrise, its heroes, and neighbours who would rather have breakfast. A wide window cuts off most of the
/// sky, and the lower fifth is calm enough for a loading bar and a button.
/// </summary>
[PictureSet("title")]
public static class TitlePicture
{
    public const int Width = 1080, Height = 2376;

    private static readonly SKPoint Sun = new(540, 860);
    private static readonly SKColor Gold = SKColor.Parse("#FFE9A3"), Coral = SKColor.Parse("#F98F6F"), Dawn = SKColor.Parse("#8A63B8");

    /// <summary>Everything but the logo, which the title screen lays on the sky.</summary>
    public static readonly Drawing Scene = new(Width, Height, pen => Draw(pen, hasHeroes: true)) { Density = 1 };

    /// <summary>The same street while the heroes are still asleep.</summary>
    internal static readonly Drawing BeforeBreakfast = new(Width, Height, pen => Draw(pen, hasHeroes: false)) { Density = 1 };

    private static void Draw(Pen pen, bool hasHeroes)
    {
        Sky(pen);
        Hills(pen);
        TitleCity.Draw(pen);
        Meadow(pen);
        TitleCity.Palisade(pen, 1262);
        TitleGarden.Near(pen);
        TitleCast.DrawGuests(pen.Canvas);
        if (hasHeroes)
        {
            Smell(pen);
            TitleCast.DrawHeroes(pen.Canvas);
        }

        TitleGarden.Front(pen);
    }

    private static void Sky(Pen pen)
    {
        pen.Fade(new(0, 0, Width, 1150), SKColor.Parse("#3B4A94"), SKColor.Parse("#6A5AB0"), Dawn, Coral, SKColor.Parse("#FFB45E"), Gold);
        pen.Beams(Sun, 1500, Gold.WithAlpha(120), 18);
        pen.Gleam(Sun, 620, Gold, 230);
        pen.Fill(Shapes.Oval(Sun.X, Sun.Y, 235), SKColor.Parse("#FFF6CF"));
        CloudArt.Soft(pen, 170, 330, 1.5f, SKColor.Parse("#F7A6A0"), SKColor.Parse("#9A6CBC"));
        CloudArt.Soft(pen, 900, 210, 1.2f, SKColor.Parse("#E99BB0"), SKColor.Parse("#7D62B4"), 1);
        CloudArt.Soft(pen, 960, 470, 1.3f, SKColor.Parse("#FFC08E"), SKColor.Parse("#D07CA6"), 2);
        CloudArt.Soft(pen, 60, 560, 1.1f, SKColor.Parse("#FFC08E"), SKColor.Parse("#D07CA6"), 1);
        CloudArt.Soft(pen, 470, 120, 0.8f, SKColor.Parse("#B88BC8"), SKColor.Parse("#6A5AB0"), 1);
    }

    private static void Hills(Pen pen)
    {
        using var far = Backdrops.Ridge(-40, 1120, 1300, 880, 780, 850, 760, 830, 770, 860, 800, 890);
        pen.Distant(far, SKColor.Parse("#C97BA0"), SKColor.Parse("#F5A97A"), 260);
        using var near = Backdrops.Ridge(-40, 1120, 1300, 930, 880, 840, 830, 850, 880, 940);
        pen.Distant(near, SKColor.Parse("#B9C866"), Palette.Grass, 240);
        pen.Fill(Shapes.Polygon(new(500, 1090), new(580, 1090), new(630, 1270), new(450, 1270)), SKColor.Parse("#EFCB88"));
    }

    private static void Meadow(Pen pen)
    {
        using var ground = Backdrops.Ridge(-40, 1120, Height, 1200, 1190, 1200);
        pen.Distant(ground, SKColor.Parse("#C6DE5E"), SKColor.Parse("#1F6350"), 1080);
        using var road = Shapes.Svg(
            "M478,1186 C462,1380 330,1500 236,1700 C150,1880 150,2100 60,2400 L1020,2400 C930,2100 930,1880 844,1700 " +
            "C750,1500 618,1380 602,1186Z");
        pen.Line(road, 22, SKColor.Parse("#3F7A3C").WithAlpha(110));
        pen.Distant(road, SKColor.Parse("#F8D596"), SKColor.Parse("#7A4A48"), 1080);
    }

    /// <summary>The smell of breakfast, which rises from the pan.</summary>
    private static void Smell(Pen pen) => pen.Place(404, 1430, () =>
    {
        pen.Canvas.Scale(-1.5f, 1.5f);
        CityPiece.Of(site => site.Smoke(default)).Draw(pen.Canvas);
    });
}
