namespace Tessaroon.Art;

/// <summary>Soft headgear, in the units of the head. Wide enough at -24 to cover any hair above.</summary>
public static class Hats
{
    public static readonly Piece Headband = new(
        p =>
        {
            p.Solid("M-53,-18 C-30,-6 20,-6 53,-20 L52,-37 C24,-25 -26,-25 -53,-35Z", p.Who.Cloth, 4);
            p.Solid("M-50,-28 C-62,-40 -74,-36 -76,-26 L-66,-24 L-72,-12 C-62,-8 -54,-14 -50,-24Z", p.Who.Cloth, 4);
        });

    public static readonly Piece Cook = new(p =>
    {
        p.Puffs(Palette.Milk, 4.5f, (-34, -62, 24), (-14, -82, 25), (16, -86, 26), (42, -66, 22), (4, -60, 36));
        p.Line("M-18,-50 C-20,-58 -20,-64 -16,-70 M8,-50 C8,-58 10,-66 14,-72 M32,-50 C34,-56 36,-60 36,-64",
            3, Palette.Shade(Palette.Milk, 0.3f));
        p.Solid("M-52,-18 C-28,-6 26,-6 54,-20 L51,-48 C26,-36 -24,-36 -50,-46Z", Palette.Milk);
    });

    public static readonly Piece Goggles = new(
        p =>
        {
            Strap(p, Palette.DarkWood);
            foreach (var (x, rx) in new[] { (-12f, 19f), (28f, 16f) })
            {
                p.Oval(x, -30, rx, 17, Palette.Gold, 4.5f, 3);
                p.Oval(x, -30, rx - 6, 11, Palette.Water, 3, 4);
                p.Dot(x - 4, -34, 4, 3, SKColors.White);
            }
        },
        Rear: p => Strap(p, Palette.DarkWood));

    public static readonly Piece Souwester = new(
        p =>
        {
            p.Solid("M-48,-22 C-48,-66 -24,-80 4,-80 C34,-80 52,-62 52,-24Z", p.Who.Cloth);
            p.Line("M4,-78 C2,-60 2,-44 4,-28", 3, Palette.Shade(p.Who.Cloth, 0.4f));
            p.Solid("M-50,-28 C-26,-36 30,-38 54,-28 C66,-22 68,-12 58,-12 C30,-20 -14,-18 -44,-4 C-62,12 -78,14 -76,2 " +
            "C-70,-12 -62,-22 -50,-28Z", p.Who.Cloth);
        },
        Rear: p =>
        {
            p.Solid("M-50,-22 C-50,-66 -24,-80 2,-80 C34,-80 52,-62 52,-22Z", p.Who.Cloth);
            p.Solid("M-52,-28 C-26,-36 30,-36 54,-28 C72,-10 70,14 60,20 C30,32 -30,32 -60,20 C-70,12 -70,-12 -52,-28Z", p.Who.Cloth);
        });

    public static readonly Piece Scarf = new(p =>
    {
        var cloth = p.Shape("M-54,-6 C-62,-44 -40,-62 0,-62 C40,-62 58,-44 54,-14 C30,-28 -20,-28 -54,-6Z");
        p.Solid(cloth, p.Who.Cloth);
        p.Inside(cloth, () =>
        {
            foreach (var (x, y) in new[] { (-38f, -32f), (-16f, -48f), (-10f, -30f), (14f, -46f), (24f, -32f), (40f, -42f), (46f, -24f) })
            {
                p.Dot(x, y, 4.5f, 4.5f, Palette.Milk);
            }
        });
        p.Solid("M-54,-8 C-70,-16 -82,-6 -80,6 L-68,4 L-68,16 C-58,14 -52,4 -50,-4Z", p.Who.Cloth, 4);
    });

    /// <summary>An ice cream cone, upside down.</summary>
    public static readonly Piece Cornet = new(p =>
    {
        var wafer = SKColor.Parse("#EBA94F");
        var cone = p.Shape("M-36,-36 L-4,-108 C0,-113 8,-113 12,-108 L44,-38Z");
        p.Solid(cone, wafer);
        p.Inside(cone, () =>
            p.Line("M-50,-50 L30,-96 M-40,-30 L50,-84 M-10,-26 L60,-66 M-30,-100 L20,-20 M0,-110 L50,-30 M-50,-80 L-10,-20",
            3.4f, Palette.Shade(wafer, 0.35f)));
        p.Solid("M-54,-30 C-58,-50 -30,-56 -20,-50 C-8,-58 20,-58 28,-51 C40,-56 62,-48 58,-30 C56,-18 46,-18 44,-26 " +
        "C40,-18 32,-18 29,-25 C26,-10 14,-8 12,-22 C4,-14 -6,-16 -8,-23 C-14,-12 -26,-10 -28,-24 C-34,-8 -50,-10 -54,-30Z", p.Who.Trim);
        p.Line("M-40,-40 L-34,-44 M4,-44 L11,-43 M40,-42 L46,-38", 4.5f, p.Who.Cloth);
    });

    public static readonly Piece Nightcap = new(p =>
    {
        p.Solid("M-48,-26 C-48,-66 -20,-84 12,-84 C44,-84 70,-66 78,-34 C66,-36 56,-42 52,-28Z", p.Who.Cloth);
        p.Line("M-14,-80 C-22,-64 -26,-48 -26,-26 M18,-84 C22,-66 22,-46 20,-24", 8, p.Who.Trim);
        p.Solid("M-54,-14 C-26,-4 28,-4 56,-16 L55,-34 C26,-22 -24,-22 -54,-32Z", p.Who.Trim);
        p.Puffs(Palette.Milk, 4.5f, (78, -28, 9), (86, -20, 9), (76, -15, 9), (70, -22, 8));
    });

    public static readonly Piece SleepMask = new(
        p =>
        {
            Strap(p, p.Who.Trim);
            p.Solid("M-30,-30 C-20,-44 36,-46 46,-32 C50,-15 32,-6 22,-10 C16,-15 8,-15 2,-10 C-10,-4 -32,-10 -30,-30Z", p.Who.Trim, 4, 4);
            p.Line("M-18,-26 C-14,-18 -4,-18 0,-26 M18,-27 C22,-19 31,-19 35,-28", 3.6f);
        },
        Rear: p => Strap(p, p.Who.Trim));

    /// <summary>A cat that lies on the head.</summary>
    public static readonly Piece Cat = new(p =>
    {
        p.Solid("M44,-40 C70,-36 78,-58 66,-70 C60,-76 54,-68 58,-62 C62,-54 52,-50 40,-54Z", Palette.Orange);
        p.Solid("M-50,-22 C-60,-60 -20,-82 10,-80 C44,-78 66,-50 52,-24 C26,-12 -24,-10 -50,-22Z", Palette.Orange, 4.5f, 7);
        p.Line("M10,-78 L12,-64 M26,-75 L26,-62 M40,-67 L38,-56", 5, Palette.Shade(Palette.Orange, 0.35f));
        p.Solid("M-56,-38 L-58,-66 L-40,-57 C-34,-59 -28,-59 -22,-57 L-6,-66 L-6,-38 C-8,-18 -54,-18 -56,-38Z", Palette.Orange, 4.5f, 4);
        p.Line("M-46,-40 C-43,-35 -38,-35 -36,-40 M-26,-40 C-24,-35 -19,-35 -16,-40 M-34,-30 L-31,-28 L-28,-30", 3.6f);
    });

    public static readonly Piece Hood = new(
        p =>
        {
            p.Solid("M-48,46 C-70,0 -60,-56 -22,-66 C-10,-72 4,-80 20,-78 C16,-72 18,-68 24,-64 C52,-54 64,-20 56,24 " +
            "C54,10 50,-6 44,-16 C30,-30 -6,-34 -24,-24 C-38,-10 -38,20 -34,44 C-38,52 -44,52 -48,46Z", p.Who.Cloth);
            p.Line("M46,-20 C30,-36 -6,-40 -28,-28 C-42,-14 -43,18 -40,42", 5, p.Who.Trim);
        },
        p => p.Solid("M-50,50 C-64,0 -40,-50 6,-56 C48,-54 66,-10 58,36 C50,52 -36,60 -50,50Z", Palette.Shade(p.Who.Cloth, 0.4f)),
        p => p.Solid("M-50,46 C-66,-4 -52,-60 -12,-68 C-4,-78 10,-82 20,-78 C16,-72 20,-68 26,-64 C56,-52 62,0 52,46 C30,58 -30,58 -50,46Z",
            p.Who.Cloth));

    /// <summary>A bear that nods off on the wearer's head.</summary>
    public static readonly Piece Bear = new(
        p =>
        {
            p.Oval(-40, -62, 14, 14, p.Who.Trim);
            p.Oval(44, -62, 12, 13, p.Who.Trim);
            p.Solid("M-50,40 C-72,0 -64,-64 0,-74 C62,-70 70,-14 58,28 C56,8 52,-8 44,-16 C24,-26 -10,-26 -30,-14 C-38,0 -36,20 -34,36 " +
            "C-40,46 -46,46 -50,40Z", p.Who.Trim);
            p.Solid("M-10,-30 C-10,-46 32,-48 34,-32 C34,-18 -10,-16 -10,-30Z", Palette.Light(p.Who.Trim, 0.4f), 4, 4);
            p.Dot(14, -38, 8, 5, Palette.Plum);
            p.Line("M-24,-44 C-20,-40 -14,-40 -11,-44 M36,-46 C40,-42 44,-43 47,-47", 4);
            p.Solid("M-6,-24 L2,-22 L-3,-10Z M22,-22 L30,-24 L27,-11Z", Palette.Milk, 3, 2);
        },
        Rear: p =>
        {
            p.Oval(-42, -62, 13, 14, p.Who.Trim);
            p.Oval(42, -62, 13, 14, p.Who.Trim);
            p.Solid("M-52,50 C-72,0 -64,-66 0,-74 C64,-66 70,0 54,50 C30,66 -30,66 -52,50Z", p.Who.Trim);
        });

    public static readonly Piece Scout = new(p =>
    {
        p.Solid("M-36,-26 C-40,-58 -30,-80 -12,-76 C-4,-70 6,-70 14,-77 C32,-82 42,-58 42,-28Z", p.Who.Trousers);
        p.Line("M1,-71 C0,-62 0,-56 2,-50", 3);
        p.Solid("M-38,-30 C-16,-22 20,-22 43,-32 L42,-43 C20,-34 -16,-34 -38,-41Z", p.Who.Trim, 3.5f, 3);
        p.Solid("M-74,-16 C-62,-34 -40,-32 -36,-30 C-14,-20 20,-20 42,-31 C56,-34 72,-30 76,-20 C66,-8 30,-4 0,-4 C-34,-4 -66,-6 -74,-16Z",
            p.Who.Trousers);
    });

    public static readonly Piece Straw = new(p =>
    {
        var straw = SKColor.Parse("#F2CE6B");
        p.Solid("M-42,-26 C-44,-66 -20,-74 4,-74 C32,-74 48,-62 46,-28Z", straw);
        p.Solid("M-43,-28 C-16,-18 20,-18 46,-30 L46,-44 C20,-34 -18,-34 -43,-42Z", p.Who.Trim, 3.5f, 4);
        p.Solid("M-82,-12 C-70,-36 -46,-32 -42,-28 C-16,-18 20,-18 46,-29 C58,-36 80,-30 84,-14 C70,2 34,0 2,-2 C-34,0 -68,4 -82,-12Z",
            straw);
        p.Line("M-64,-16 C-40,-8 44,-8 66,-18", 3, Palette.Shade(straw, 0.3f));
    });

    public static readonly Piece Nurse = new(
        p =>
        {
            Cap(p);
            p.Solid("M4,-24 C-8,-32 -16,-38 -14,-47 C-11,-56 1,-55 4,-47 C7,-55 19,-56 22,-47 C24,-38 16,-32 4,-24Z", Palette.Red, 4, 4);
        },
        Rear: Cap);

    public static readonly Piece Flat = new(p =>
    {
        p.Solid("M-54,-16 C-68,-44 -40,-70 0,-70 C40,-70 66,-50 56,-24 C30,-14 -20,-10 -54,-16Z", p.Who.Trousers);
        p.Line("M0,-69 C-14,-56 -20,-38 -20,-16 M2,-69 C22,-56 32,-38 34,-20", 3, Palette.Shade(p.Who.Trousers, 0.45f));
        p.Solid("M-14,-18 C10,-22 40,-24 56,-26 C72,-20 76,-10 70,-6 C48,-12 14,-10 -12,-6Z", p.Who.Trousers);
        p.Oval(1, -70, 6, 5, p.Who.Trousers, 4, 2);
    });

    public static readonly Piece Tricorn = new(p =>
    {
        p.Solid("M-44,-26 C-42,-64 -20,-72 4,-72 C34,-72 48,-58 48,-28Z", p.Who.Cloth);
        p.Solid("M-72,-42 C-58,-50 -46,-44 -30,-34 C-14,-30 -2,-48 8,-58 C16,-46 32,-32 46,-36 C56,-46 66,-48 76,-44 C74,-20 50,-8 8,-8 " +
        "C-34,-8 -70,-18 -72,-42Z", p.Who.Cloth);
        p.Line("M-70,-40 C-58,-47 -46,-40 -30,-29 C-12,-26 0,-44 8,-52 C16,-40 32,-27 47,-31 C56,-41 66,-44 74,-42", 5, Palette.Gold);
    });

    public static readonly Piece Top = new(p =>
    {
        p.Solid("M-36,-26 C-38,-60 -42,-88 -46,-104 C-24,-96 30,-96 52,-106 C46,-88 42,-60 42,-28Z", p.Who.Cloth);
        p.Solid("M-37,-30 C-14,-20 20,-20 42,-32 L44,-50 C20,-40 -16,-40 -39,-48Z", p.Who.Trim, 3.5f, 4);
        p.Solid("M-70,-26 C-60,-36 -44,-32 -36,-28 C-14,-18 20,-18 42,-30 C54,-34 66,-36 74,-28 C66,-10 30,-6 2,-6 " +
        "C-30,-6 -62,-10 -70,-26Z", p.Who.Cloth);
    });

    public static readonly Piece Witch = new(p =>
    {
        p.Solid("M-40,-26 C-36,-56 -24,-84 -14,-104 C-16,-118 -36,-122 -48,-114 C-44,-134 -10,-140 10,-122 C24,-92 40,-60 46,-28Z",
            p.Who.Cloth);
        p.Line("M-10,-104 C0,-106 8,-106 16,-108", 3, Palette.Shade(p.Who.Cloth, 0.5f));
        p.Solid("M-41,-28 C-16,-18 20,-18 46,-30 L41,-48 C18,-38 -14,-38 -36,-46Z", p.Who.Trim, 3.5f, 4);
        p.Solid("M-4,-44 L18,-45 L19,-24 L-3,-23Z", Palette.Gold, 3.5f, 3);
        p.Solid("M-84,-14 C-72,-32 -52,-34 -42,-28 C-16,-18 20,-18 46,-30 C60,-36 80,-30 88,-16 C70,-2 34,-2 2,-4 C-34,-2 -68,0 -84,-14Z",
            p.Who.Cloth);
    });

    private static void Cap(PeoplePen p) =>
        p.Solid("M-46,-24 C-48,-54 -38,-70 -30,-72 C-8,-64 16,-64 36,-74 C48,-66 56,-48 52,-24 C22,-10 -20,-12 -46,-24Z", Palette.Milk);

    private static void Strap(PeoplePen p, SKColor colour) =>
        p.Solid("M-53,-20 C-30,-10 20,-10 52,-22 L51,-34 C24,-24 -26,-24 -53,-33Z", colour, 3.5f, 3);
}
