namespace Tessaroon.Art;

/// <summary>An inn in a teapot.</summary>
public static class KettlePlace
{
    private static readonly SKColor Pot = SKColor.Parse("#3FB8A8");

    public static void Draw(Site site)
    {
        site.Shadow(Solids.Circle(0, 0, 44), 70);
        var pen = site.Body;
        pen.Rod(Shapes.Svg("M-70,-100 C-136,-112 -140,-26 -66,-30"), Palette.Shade(Pot, 0.12f), 18, 3.4f);
        using var spout = Shapes.Svg("M56,-22 C96,-30 92,-92 120,-118 L146,-104 C130,-70 128,-2 62,10Z");
        pen.Shaded(spout, Pot, 4);
        using var belly =
            Shapes.Svg("M-84,-58 C-84,-112 -40,-128 0,-128 C40,-128 84,-112 84,-58 C84,-10 54,24 0,26 C-54,24 -84,-10 -84,-58Z");
        pen.Shaded(belly, Pot, 4);
        pen.Inside(belly, () =>
        {
            pen.Line(Shapes.Svg("M-100,-80 C-40,-52 40,-52 100,-80"), 17, Palette.Cream);
            pen.Fill(Shapes.Oval(new(52, 4), 66, 34), Palette.Shade(Pot).WithAlpha(130));
            pen.Fill(Shapes.Oval(new(-52, -100), 20, 11), SKColors.White.WithAlpha(170));
        });
        pen.Line(belly, 4);
        pen.Shaded(Shapes.Svg("M-52,-122 C-46,-150 46,-150 52,-122 C30,-110 -30,-110 -52,-122Z"), Palette.Cream, 4);
        pen.Ball(new(0, -152), 12, Palette.Red);

        var front = site.Card(0, 0, 0, 100, 80);
        front.Door(44, 22, 30, Palette.Red);
        front.Window(68, 12, 12, 14);
        front.Window(20, 14, 11, 13);
        site.Smoke(new(134, -122), 1.25f);
        site.Lamp(-26, 46, 22);
        site.Bush(48, 34, 1.1f, null, Palette.Gold);
    }
}
