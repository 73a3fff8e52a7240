namespace Tessaroon.Art;

/// <summary>Beards and moustaches. Whole beards leave the mouth to be drawn on them.</summary>
public static class Beards
{
    public static void Full(PeoplePen p) => p.Solid(
        "M-46,10 C-40,22 -32,24 -24,20 C-14,18 -6,22 4,24 C14,20 26,20 34,22 C42,22 47,18 50,8 C56,34 46,62 14,68 C-20,68 -46,44 -46,10Z",
        p.Who.HairDye, 4);

    public static void Fork(PeoplePen p)
    {
        p.Solid("M-46,10 C-40,22 -32,24 -24,20 C-14,18 -6,22 4,24 C14,20 26,20 34,22 C42,22 47,18 50,8 C54,30 50,46 42,56 L38,82 L24,66 " +
        "L10,88 L0,66 L-14,74 L-18,56 C-36,46 -46,30 -46,10Z", p.Who.HairDye, 4);
        p.Line("M16,52 L12,70 M34,50 L35,64 M-6,50 L-9,60", 3, Palette.Shade(p.Who.HairDye, 0.4f));
    }

    public static void Chin(PeoplePen p) => p.Solid("M4,40 C10,36 22,36 28,40 C30,52 22,64 16,66 C9,62 2,52 4,40Z", p.Who.HairDye, 3.5f, 4);

    public static void Stubble(PeoplePen p) => p.Inside(p.Shape(p.Who.Face), () => p.Fill(
        "M-50,12 C-36,24 -20,20 0,22 C14,20 30,20 52,14 L52,70 L-50,70Z", Palette.Shade(p.Who.HairDye, 0.2f).WithAlpha(80)));

    public static void Walrus(PeoplePen p) => p.Solid(
        "M17,24 C8,18 -8,22 -14,38 C-4,42 8,41 17,34 C25,40 36,39 44,33 C40,21 26,18 17,24Z", p.Who.HairDye, 3.5f, 4);

    public static void Curl(PeoplePen p) => p.Solid(
        "M17,25 C8,19 -6,24 -12,32 C-18,35 -25,32 -24,23 C-33,30 -27,45 -13,44 C-2,43 9,39 17,33 C25,39 35,42 44,38 C55,33 54,22 47,17 " +
        "C49,26 43,31 38,29 C32,21 25,19 17,25Z", p.Who.HairDye, 3.5f, 4);
}
