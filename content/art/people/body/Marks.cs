namespace Tessaroon.Art;

/// <summary>What is on the skin and under the eyes: freckles, scars, soot, paint.</summary>
public static class Marks
{
    public static void Freckles(PeoplePen p)
    {
        foreach (var (x, y) in new[] { (-22f, 21f), (-14f, 25f), (-8f, 20f), (36f, 22f), (42f, 18f) })
        {
            p.Dot(x, y, 2.4f, 2.2f, Palette.Mix(p.Who.Skin, SKColor.Parse("#B4502E"), 0.55f));
        }
    }

    public static void Soot(PeoplePen p) =>
        p.Fill("M-38,18 C-34,12 -24,14 -18,20 C-12,22 -14,30 -22,28 C-28,34 -40,28 -38,18Z", Palette.Plum.WithAlpha(110));

    public static void Paint(PeoplePen p) => p.Line("M-30,17 L-14,21 M-28,26 L-14,28 M36,21 L46,17 M36,28 L45,25", 5, p.Who.Trim);

    public static void Mask(PeoplePen p)
    {
        p.Solid("M-50,-8 C-30,-14 30,-14 50,-10 L49,14 C40,22 28,20 20,14 C12,20 -8,24 -24,18 L-49,12Z", p.Who.Trim, 3.5f, 4);
    }

    public static void Stitches(PeoplePen p) =>
        p.Line("M-30,-24 L-10,-30 M-27,-30 L-24,-20 M-20,-33 L-17,-23 M-14,-35 L-11,-25", 3.4f, Palette.Shade(p.Who.Skin, 0.6f));
}
