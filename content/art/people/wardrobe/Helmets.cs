namespace Tessaroon.Art;

/// <summary>Hard headgear, in the units of the head.</summary>
public static class Helmets
{
    public static readonly Piece Knight = new(
        p =>
        {
            p.Solid("M-4,-66 C-20,-98 -58,-98 -72,-70 C-84,-52 -80,-30 -68,-18 C-68,-44 -52,-62 -20,-60Z", p.Who.Trim);
            p.Line("M-18,-68 C-34,-82 -56,-76 -66,-50", 3, Palette.Shade(p.Who.Trim, 0.4f));
            p.Solid("M-46,52 C-62,10 -62,-62 2,-66 C62,-64 62,-6 58,34 L44,48 C48,26 48,4 42,-10 C26,-18 -8,-18 -24,-10 " +
            "C-32,8 -30,34 -26,50Z", Palette.Steel);
            p.Solid("M-56,-14 C-56,-38 -46,-44 -30,-46 C0,-54 40,-54 56,-40 C68,-32 68,-22 60,-12 C34,-26 -10,-26 -38,-6 " +
            "C-48,0 -56,-4 -56,-14Z", Palette.Steel);
            p.Line("M-6,-36 L-8,-24 M12,-38 L12,-26 M30,-37 L32,-25", 4);
            p.Oval(-44, -18, 8, 8, Palette.Gold, 3.5f, 3);
        },
        p => p.Solid("M-46,50 C-60,10 -50,-40 6,-50 C56,-44 62,0 56,36 C46,56 -36,62 -46,50Z", Palette.Shade(Palette.Steel, 0.5f)),
        p =>
        {
            p.Solid("M-50,40 C-62,0 -58,-62 2,-66 C60,-62 62,0 52,40 C30,56 -30,56 -50,40Z", Palette.Steel);
            p.Line("M2,-64 L2,50", 4, Palette.Shade(Palette.Steel, 0.4f));
            p.Solid("M2,-66 C-14,-100 -50,-94 -58,-62 C-64,-34 -50,-18 -40,-10 C-44,-36 -28,-58 2,-60Z", p.Who.Trim);
        });

    public static readonly Piece Fire = new(
        p =>
        {
            FireShell(p);
            p.Solid("M-10,-52 C2,-48 16,-50 26,-54 C30,-36 20,-24 8,-16 C-4,-24 -12,-36 -10,-52Z", Palette.Gold, 4, 4);
        },
        Rear: FireShell);

    private static void FireShell(PeoplePen p)
    {
        p.Solid("M-50,-22 C-54,-62 -26,-78 4,-78 C36,-78 56,-60 54,-24Z", p.Who.Trim);
        p.Solid("M-6,-78 C0,-86 10,-86 14,-78 C18,-62 18,-44 18,-30 L-8,-30 C-8,-46 -8,-62 -6,-78Z", Palette.Light(p.Who.Trim, 0.1f), 4, 4);
        p.Solid("M-78,2 C-74,-20 -60,-30 -50,-26 C-20,-16 24,-16 54,-28 C64,-30 72,-24 70,-16 C50,-6 0,-8 -34,-6 C-52,-2 -66,16 -78,2Z",
            p.Who.Trim);
    }

    public static readonly Piece Welder = new(p =>
    {
        p.Solid("M-54,-24 C-40,-12 36,-12 55,-28 C62,-54 56,-82 44,-90 C16,-100 -28,-98 -46,-86 C-58,-72 -60,-42 -54,-24Z", p.Who.Trim);
        p.Fill("M-50,-28 L-40,-44 L-30,-30 L-18,-48 L-6,-28 L8,-48 L20,-28 L34,-46 L42,-30 L54,-44 L53,-29 C36,-13 -38,-13 -53,-25Z",
            Palette.Gold);
        p.Solid("M-28,-80 C-6,-86 22,-86 38,-82 L40,-58 C18,-54 -10,-54 -30,-57Z", Palette.Coal, 4.5f);
        p.Fill("M-18,-76 L-4,-78 L-11,-61 L-22,-61Z", Palette.Water);
        p.Oval(-52, -22, 9, 9, Palette.Steel, 4, 3);
    });

    public static readonly Piece Horned = new(p =>
    {
        p.Solid("M-44,-40 C-64,-40 -78,-56 -76,-82 C-66,-68 -56,-62 -40,-60Z M46,-44 C64,-46 76,-62 72,-86 C64,-72 56,-66 42,-62Z",
            Palette.Cream);
        p.Solid("M-52,-18 C-56,-60 -26,-74 2,-74 C34,-74 56,-58 54,-20 C26,-8 -24,-6 -52,-18Z", p.Who.Trim);
        p.Solid("M-53,-16 C-24,-4 26,-6 55,-18 L54,-32 C26,-20 -24,-18 -53,-30Z", Palette.Gold, 4, 4);
    });

    public static readonly Piece Crown = new(p =>
    {
        p.Solid("M-44,-24 L-54,-74 L-26,-54 L2,-88 L28,-56 L58,-76 L48,-26 C24,-14 -20,-14 -44,-24Z", Palette.Gold);
        p.Oval(3, -38, 9, 10, Palette.Red, 3.5f, 4);
        p.Oval(-27, -40, 6, 7, Palette.Water, 3, 3);
        p.Oval(32, -41, 6, 7, Palette.Water, 3, 3);
    });

    public static readonly Piece Lampshade = new(p =>
    {
        p.Line("M6,-84 L6,-98", 9);
        p.Line("M6,-84 L6,-98", 4, Palette.Gold);
        p.Solid("M-58,-16 C-50,-44 -40,-66 -30,-86 C-10,-92 20,-92 38,-86 C48,-66 58,-44 64,-18 C30,-4 -24,-4 -58,-16Z", Palette.Gold);
        p.Line("M-12,-86 C-18,-60 -22,-40 -24,-14 M22,-86 C28,-60 32,-40 34,-14", 3.4f, Palette.Shade(Palette.Gold, 0.35f));
        p.Line("M-57,-19 C-24,-7 30,-7 63,-21", 7, Palette.Red);
    });
}
