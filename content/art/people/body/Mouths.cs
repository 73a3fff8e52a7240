namespace Tessaroon.Art;

/// <summary>Mouths, from a quiet line to a laugh with a missing tooth.</summary>
public static class Mouths
{
    public static void Smile(PeoplePen p) => p.Line("M0,31 C6,38 20,39 28,30", 4);
    public static void Smirk(PeoplePen p) => p.Line("M4,34 C12,37 22,35 30,27 M28,24 L33,28", 4);
    public static void Stern(PeoplePen p) => p.Line("M3,35 C10,31 20,31 28,35", 4);

    public static void Grin(PeoplePen p) => Open(p, "M-2,28 C8,33 22,32 32,26 C32,39 22,44 14,44 C5,44 -2,38 -2,28Z", false);
    public static void Laugh(PeoplePen p) => Open(p, "M-6,26 C6,31 24,30 36,23 C38,40 26,50 14,50 C2,50 -6,40 -6,26Z", true);

    public static void Gap(PeoplePen p)
    {
        Grin(p);
        p.Fill("M12,31 L19,30 L19,37 L12,37Z", Palette.Throat);
    }

    public static void Lips(PeoplePen p)
    {
        p.Solid("M3,32 C8,27 12,28 15,30 C18,27 23,27 28,30 C24,38 8,40 3,32Z", SKColor.Parse("#D9485A"), 2.6f, 2);
        p.Line("M6,32 C12,34 20,34 26,31", 2.4f);
    }

    /// <summary>An open mouth with two teeth.</summary>
    public static void Groan(PeoplePen p)
    {
        var mouth = p.Shape("M-8,33 C2,25 26,24 36,32 C36,44 24,47 12,47 C0,47 -9,44 -8,33Z");
        p.Solid(mouth, Palette.Throat, 4);
        p.Inside(mouth, () =>
        {
            p.Dot(16, 47, 13, 7, Palette.Tongue);
            p.Fill("M0,24 L10,24 L9,37 L2,37Z M22,47 L21,37 L29,36 L31,47Z", Palette.Cream);
        });
        p.Line(mouth, 4);
    }

    public static void Drool(PeoplePen p)
    {
        Groan(p);
        p.Solid("M-3,42 C-8,42 -9,52 -5,56 C0,56 1,48 0,43Z", SKColor.Parse("#BFE8F2"), 2.6f, 2);
    }

    private static void Open(PeoplePen p, string path, bool tongue)
    {
        var mouth = p.Shape(path);
        p.Inside(mouth, () =>
        {
            p.Fill(path, Palette.Throat);
            if (tongue) p.Dot(16, 49, 13, 9, Palette.Tongue);
            p.Line("M-8,27 C6,33 24,32 38,24", 10, SKColors.White);
        });
        p.Line(mouth, 4);
    }
}
