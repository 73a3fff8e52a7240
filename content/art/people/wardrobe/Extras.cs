namespace Tessaroon.Art;

/// <summary>What is worn in front of everything else on a head.</summary>
public static class Extras
{
    public static void Glasses(PeoplePen p)
    {
        Lens(p, -11, 18.5f);
        Lens(p, 31, 15.5f);
        p.Line("M8,-1 C10,-5 14,-5 16,-1 M-30,-1 L-44,-4", 5);
    }

    public static void Earring(PeoplePen p)
    {
        p.Line(p.Round(-42, 27, 5, 6), 6);
        p.Line(p.Round(-42, 27, 5, 6), 3, Palette.Gold);
    }

    /// <summary>A snore bubble at the nose.</summary>
    public static void Bubble(PeoplePen p)
    {
        p.Dot(42, 27, 14, 14, SKColor.Parse("#BDE9F7").WithAlpha(190));
        p.Line(p.Round(42, 27, 14, 14), 3.4f);
        p.Dot(37, 21, 4, 4, SKColors.White);
    }

    private static void Lens(PeoplePen p, float x, float radius)
    {
        var rim = p.Round(x, 2, radius, 18);
        p.Inside(rim, () => p.Line($"M{x - 16},12 L{x + 2},-16", 6, SKColors.White.WithAlpha(120)));
        p.Line(rim, 8.5f);
        p.Line(rim, 3.8f, Palette.Gold);
    }
}
