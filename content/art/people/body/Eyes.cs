namespace Tessaroon.Art;

/// <summary>Eyes: one pair of ovals with lids in many moods.</summary>
public static class Eyes
{
    public static void Open(PeoplePen p) => Pair(p, 1, 0, 0);
    public static void Wide(PeoplePen p) => Pair(p, 1.16f, 0, 0);
    public static void Keen(PeoplePen p) => Pair(p, 1, 0.34f, 12);
    public static void Sly(PeoplePen p) => Pair(p, 1, 0.46f, 2);
    public static void Kind(PeoplePen p) => Pair(p, 1, 0.3f, -12);

    public static void Lashes(PeoplePen p)
    {
        p.Line("M-20,-6 L-29,-11 M-23,1 L-32,-2", 3.5f);
        Pair(p, 1.1f, 0, 0);
    }

    public static void Happy(PeoplePen p) => p.Line("M-23,6 C-20,-8 -3,-8 0,6 M21,6 C24,-7 37,-7 40,5", 5);

    public static void Wink(PeoplePen p)
    {
        Eye(p, -11, 2, 12.5f, 15, 0, 0);
        p.Line("M21,3 C26,9 35,8 40,2", 5);
    }

    public static void Asleep(PeoplePen p)
    {
        Rings(p);
        p.Line("M-24,1 C-20,12 -3,12 1,1 M20,1 C23,11 37,11 40,0", 5);
    }

    /// <summary>One eye closed, the other half open.</summary>
    public static void Peeking(PeoplePen p)
    {
        Rings(p);
        p.Line("M20,1 C23,11 37,11 40,0", 5);
        Eye(p, -11, 2, 13, 14, 0.44f, -5);
    }

    public static void Drowsy(PeoplePen p)
    {
        Rings(p);
        Pair(p, 1, 0.56f, -4);
    }

    private static void Rings(PeoplePen p)
    {
        var tired = Palette.Mix(p.Who.Skin, Palette.Dark, 0.4f);
        p.Dot(-11, 7, 17, 15, tired);
        p.Dot(31, 7, 13, 14, tired);
    }

    private static void Pair(PeoplePen p, float size, float lid, float slant)
    {
        Eye(p, -11, 2, 12.5f * size, 15 * size, lid, slant);
        Eye(p, 31, 2, 10 * size, 14.5f * size, lid, -slant);
    }

    /// <summary>The lid hides its share of the eye from above; slanted lids make the mood.</summary>
    private static void Eye(PeoplePen p, float x, float y, float rx, float ry, float lid, float slant)
    {
        var ball = p.Round(x, y, rx, ry);
        var edge = SKMatrix.CreateRotationDegrees(slant).PostConcat(SKMatrix.CreateTranslation(x, y - ry + 2 * ry * lid));
        var open = Shapes.Drawn(path => path.AddRect(new(-99, lid > 0 ? 0 : -99, 99, 99)));
        open.Transform(edge);
        p.Inside(open, () =>
        {
            p.Inside(ball, () =>
            {
                p.Dot(x, y, rx, ry, SKColors.White);
                p.Dot(x, y - ry, rx * 1.2f, ry * 0.7f, SKColor.Parse("#D9CFE3"));
                p.Dot(x + 2, y + 1.5f, rx * 0.74f, ry * 0.72f, p.Who.EyeDye);
                p.Dot(x + 2, y + 1.5f, rx * 0.48f, ry * 0.48f, Palette.Plum);
                p.Dot(x - 1.5f, y - 3, rx * 0.27f, ry * 0.25f, SKColors.White);
            });
            p.Line(ball, 2.2f);
        });

        var lash = lid > 0 ? Shapes.Line(-rx, 0, rx, 0) : Shapes.Drawn(path => path.AddArc(ball.Bounds, 195, 150));
        if (lid > 0) lash.Transform(edge);
        p.Line(lash, 5);
    }
}
