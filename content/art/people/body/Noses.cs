namespace Tessaroon.Art;

/// <summary>Noses: a warmer patch of skin with one soft light.</summary>
public static class Noses
{
    public static void Button(PeoplePen p) => Knob(p, "M11,20 C11,13 26,12 27,19 C27,27 12,28 11,20Z");
    public static void Big(PeoplePen p) => Knob(p, "M6,20 C6,11 14,8 20,8 C30,8 35,18 31,25 C26,32 6,31 6,20Z");
    public static void Hook(PeoplePen p) => Knob(p, "M12,6 C20,2 30,12 34,23 C35,30 28,31 24,28 C16,31 7,28 11,19Z");
    public static void Broad(PeoplePen p) => Knob(p, "M5,22 C6,16 13,11 19,11 C26,11 33,16 32,22 C31,28 6,29 5,22Z");

    private static void Knob(PeoplePen p, string path)
    {
        var colour = Palette.Mix(p.Who.Skin, SKColor.Parse("#E8604A"), 0.26f);
        p.Tones(p.Shape(path), colour, 4);
        p.Line(path, 2.6f, Palette.Mix(p.Who.Skin, Palette.Plum, 0.72f));
    }
}
