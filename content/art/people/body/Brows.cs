namespace Tessaroon.Art;

/// <summary>Eyebrows: thick strokes that carry the mood.</summary>
public static class Brows
{
    public static void Calm(PeoplePen p) => Pair(p, -17, -17, -6, 6, 6);
    public static void Stern(PeoplePen p) => Pair(p, -12, -12, 16, -16, 8);
    public static void Bushy(PeoplePen p) => Pair(p, -15, -15, 6, -8, 12);
    public static void Raised(PeoplePen p) => Pair(p, -13, -22, 8, 4, 7);
    public static void Worried(PeoplePen p) => Pair(p, -17, -17, -18, 18, 6);
    public static void Thin(PeoplePen p) => Pair(p, -18, -18, -8, 8, 4);
    public static void None(PeoplePen _) { }

    private static void Pair(PeoplePen p, float near, float far, float tiltNear, float tiltFar, float thick)
    {
        var colour = Palette.Shade(p.Who.HairDye, 0.45f);
        p.Place(-11, near, () => p.Line("M-10,1 C-4,-2 4,-2 10,0", thick, colour), degrees: tiltNear);
        p.Place(30, far, () => p.Line("M-7,0 C-2,-2 3,-2 8,1", thick, colour), degrees: tiltFar);
    }
}
