namespace Tessaroon.Art;

/// <summary>What hangs on a back. The origin is the neck; Rear lies over the torso when seen from behind.</summary>
public static class Capes
{
    public static readonly Piece Cape = new(p =>
        Drape(p, "M-20,-4 C-40,10 -60,60 -62,92 C-48,86 -40,98 -28,90 C-14,98 10,88 30,94 C40,60 30,10 22,-4Z"));

    public static readonly Piece Ragged = new(p =>
        Drape(p, "M-20,-4 C-40,10 -62,50 -70,86 L-54,78 L-46,96 L-34,82 L-20,98 L-8,84 L8,96 L20,82 L34,90 C40,60 30,10 22,-4Z"));

    public static readonly Piece Quiver = new(p =>
    {
        p.Line("M-42,-8 L-62,-44 M-52,-2 L-76,-34", 6);
        p.Solid("M-58,-32 L-70,-40 L-68,-56 L-54,-48Z M-72,-20 L-84,-28 L-84,-44 L-70,-38Z", p.Who.Trim, 4, 2);
        p.Solid("M-58,2 L-32,-16 L4,40 L-22,54Z", Palette.Wood, 4.5f, 5);
        p.Line("M-52,11 L-26,-7", 5, p.Who.Trim);
    });

    public static readonly Piece Pack = new(p =>
    {
        p.Solid("M-52,4 C-50,-14 30,-16 34,4 L36,52 C20,62 -40,62 -54,52Z", Palette.Wood);
        p.Solid("M-60,-12 C-62,-24 -46,-26 -40,-24 L34,-24 C44,-22 44,-8 36,-6 L-48,-4 C-56,-4 -60,-6 -60,-12Z", p.Who.Trim);
    });

    private static void Drape(PeoplePen p, string path)
    {
        p.Solid(path, p.Who.Trim, 4.5f, 8);
        p.Line("M-24,24 C-34,44 -40,60 -42,76 M2,30 C2,50 0,66 -2,78", 3, Palette.Shade(p.Who.Trim, 0.4f));
    }
}
