namespace Tessaroon.Art;

/// <summary>A stranded ship that is a tavern.</summary>
public static class ShipPlace
{
    public static void Draw(Site site)
    {
        site.Shadow(new Block(0, 0, 100, 40, 50));
        var pen = site.Body;
        pen.Rod(new SKPoint(6, -60), new(16, -262), Palette.Wood, 11, 3);
        Sail(pen);
        site.Flag(11, 0, 152, 16, Palette.Red, 1.3f);

        using var hull = Shapes.Svg(
            "M-128,-96 C-116,-84 -100,-76 -78,-74 L70,-66 C96,-66 112,-84 136,-108 C138,-50 112,24 56,36 L-70,32 " +
            "C-112,18 -126,-40 -128,-96Z");
        pen.Shaded(hull, Palette.Wood, 4);
        pen.Inside(hull, () =>
        {
            foreach (var y in (float[])[-48, -22, 4])
            {
                pen.Line(Shapes.Lines(new(-140, y - 12), new(-70, y + 2), new(0, y + 5), new(70, y + 2), new(140, y - 16)),
                    4, Palette.Shade(Palette.Wood, 0.45f));
            }
            pen.Fill(Shapes.Svg("M-140,30 C-60,0 80,0 140,10 L140,60 L-140,60Z"), Palette.Plum.WithAlpha(70));
        });
        pen.Rod(Shapes.Svg("M-128,-98 C-116,-84 -100,-76 -78,-74 L70,-66 C96,-66 112,-84 136,-110"), Palette.Gold, 8, 3);

        var side = site.Card(0, 0, 0, 120, 80);
        side.Door(60, 22, 30, Palette.Blue);
        foreach (var middle in (float[])[22, 90])
            side.Window(middle, 12, 14, 15, Palette.Gold);
        side.Patch(32, 26, 15);
        site.Barrel(-8, 56, 9, 20);
        site.Crate(48, 26, 16);
    }

    private static void Sail(Pen pen)
    {
        pen.Rod(new SKPoint(-74, -212), new(92, -222), Palette.Wood, 8, 3);
        using var sail = Shapes.Svg("M-70,-208 L88,-218 C104,-170 100,-130 84,-92 C40,-106 -20,-104 -62,-86 C-50,-130 -54,-170 -70,-208Z");
        pen.Shaded(sail, Palette.Cream, 4);
        pen.Shaded(Shapes.Svg("M40,-140 L74,-146 L78,-112 L46,-108Z"), Palette.Blue, 3);
        pen.Line(Shapes.Svg("M-30,-176 L-6,-142 M-8,-178 L-28,-140"), 9, Palette.Red);
    }
}
