namespace Tessaroon.Art;

/// <summary>Hair, in the units of the head (see <see cref="Faces"/>).</summary>
public static class Hairs
{
    private const string
        Cap = "M-46,6 C-57,-18 -52,-52 -10,-57 C26,-61 55,-42 50,-5 C48,-14 44,-20 38,-24 C24,-18 2,-21 -12,-31 " +
        "C-16,-21 -24,-15 -33,-13 C-32,-5 -33,1 -36,7 C-39,3 -43,3 -46,6Z",
        // Open at the lock beside the ear, which each style ends at its own length.
        Parting = "C-58,-18 -50,-56 -6,-58 C34,-60 57,-36 51,4 C49,-8 45,-18 34,-26 C26,-32 16,-36 8,-42 " +
        "C2,-30 -14,-18 -33,-13 C-34,-2 -35,6 ",
        Parted = "M-47,14 " + Parting + "-37,14 C-40,9 -44,9 -47,14Z",
        Gloss = "M-38,-28 C-34,-42 -24,-48 -12,-50 C-22,-42 -28,-36 -30,-26 C-32,-22 -39,-22 -38,-28Z";

    public static readonly Piece Bald = new(p => { }, Rear: p => { });

    public static readonly Piece Short = new(p =>
    {
        Solid(p, Cap);
        Shine(p);
    });

    public static readonly Piece Spiky = new(p =>
    {
        Solid(p, "M-46,10 L-62,2 L-54,-10 L-70,-24 L-54,-32 L-62,-54 L-40,-52 L-36,-76 L-14,-62 L4,-84 L16,-62 L42,-74 L42,-52 L64,-46 " +
        "L53,-28 L62,-12 L50,-4 L42,-24 L30,-10 L22,-26 L6,-12 L0,-28 L-16,-12 L-20,-26 L-34,-12 L-36,8Z");
        Shine(p);
    });

    public static readonly Piece Curly = new(
        p =>
        {
            p.Puffs(p.Who.HairDye, 4.5f, (-46, -8, 13), (-44, -28, 16), (-28, -42, 18), (-8, -48, 18), (14, -50, 18),
                (34, -42, 17), (46, -26, 13), (-24, -28, 12), (-4, -32, 12), (16, -33, 11), (34, -30, 10));
            p.Line("M-40,-34 C-34,-40 -28,-36 -30,-30 M-10,-50 C-4,-56 4,-50 0,-44 M24,-46 C30,-50 36,-44 32,-40",
                3, Palette.Shade(p.Who.HairDye, 0.4f));
        },
        p => p.Puffs(p.Who.HairDye, 4.5f, (-50, 6, 18), (-54, -18, 20), (-42, -42, 22),
            (-18, -58, 22), (10, -62, 22), (36, -52, 20), (52, -32, 18), (56, -8, 14), (0, -20, 50)),
        p => p.Puffs(p.Who.HairDye, 4.5f, (-50, 6, 18), (-54, -18, 20), (-42, -42, 22),
            (-18, -58, 22), (10, -62, 22), (36, -52, 20), (52, -32, 18), (54, -4, 16), (0, -10, 48)));

    public static readonly Piece Bun = new(
        p =>
        {
            Solid(p, Parted);
            p.Line("M8,-42 C0,-50 -10,-54 -20,-54", 3, Palette.Shade(p.Who.HairDye, 0.45f));
            Shine(p);
        },
        p =>
        {
            p.Oval(-16, -66, 22, 19, p.Who.HairDye);
            p.Line("M-28,-70 C-20,-78 -8,-76 -4,-68", 3, Palette.Shade(p.Who.HairDye, 0.4f));
        },
        p =>
        {
            p.Oval(-4, -66, 22, 19, p.Who.HairDye);
            Nape(p);
        });

    public static readonly Piece Bob = new(
        p =>
        {
            Solid(p, "M-52,38 C-64,-22 -50,-58 -2,-60 C42,-60 61,-32 54,10 C51,-2 48,-12 42,-20 C22,-10 -8,-12 -26,-24 " +
            "C-34,-8 -32,16 -34,36 C-40,42 -48,43 -52,38Z");
            Shine(p);
        },
        p => Solid(p, "M-54,40 C-62,-20 -40,-56 0,-56 C44,-56 64,-20 58,30 C56,42 44,46 36,42 L-40,46Z"),
        p =>
        {
            Solid(p, "M-54,42 C-66,-20 -46,-60 0,-60 C46,-60 66,-20 54,42 C40,52 -40,52 -54,42Z");
            Strands(p);
        });

    public static readonly Piece Long = new(
        p =>
        {
            Solid(p, "M-50,44 " + Parting + "-36,42 C-40,50 -46,50 -50,44Z");
            Shine(p);
        },
        p => Solid(p, "M-56,70 C-70,0 -50,-56 0,-56 C50,-56 66,-10 60,60 C52,74 44,70 40,76 C30,66 -30,70 -40,84 C-46,80 -54,80 -56,70Z"),
        p =>
        {
            Solid(p, "M-52,70 C-66,0 -50,-60 0,-60 C50,-60 66,0 54,70 C44,82 36,74 26,84 C12,74 -4,86 -18,76 C-30,86 -46,80 -52,70Z");
            Strands(p);
        });

    public static readonly Piece Braid = new(
        p =>
        {
            foreach (var (x, y, r) in new[] { (-44f, 84f, 8f), (-47f, 72f, 10f), (-48f, 56f, 12f), (-48f, 38f, 13f) })
            {
                p.Oval(x, y, r, r * 0.95f, p.Who.HairDye, 4, 3);
            }
            p.Solid("M-50,88 L-38,88 L-40,104 L-45,98 L-50,103Z", p.Who.HairDye, 4, 3);
            p.Line("M-51,88 L-38,88", 5, p.Who.Trim);
            Solid(p, "M-54,30 " + Parting + "-38,28 C-42,34 -50,36 -54,30Z");
            Shine(p);
        },
        Rear: p =>
        {
            Nape(p);
            foreach (var (y, r) in new[] { (40f, 13f), (56f, 12f), (71f, 10f), (84f, 8f) })
            {
                p.Oval(0, y, r, r, p.Who.HairDye, 4, 3);
            }
        });

    public static readonly Piece Pigtails = new(
        p =>
        {
            p.Solid("M-48,6 C-66,4 -80,20 -78,42 C-74,50 -70,46 -66,52 C-56,44 -46,30 -46,16Z", p.Who.HairDye);
            p.Oval(-49, 7, 7, 7, p.Who.Trim, 3.5f, 3);
            Solid(p, Parted);
            Shine(p);
        },
        p => p.Solid("M50,4 C64,2 76,16 74,36 C70,44 66,40 62,46 C54,40 46,26 46,14Z", p.Who.HairDye),
        p =>
        {
            p.Solid("M-48,6 C-66,4 -76,20 -74,42 C-66,50 -46,30 -46,16Z M50,4 C66,2 78,16 76,38 C68,46 46,26 46,14Z", p.Who.HairDye);
            Nape(p);
        });

    /// <summary>A bald crown with wild hair at the sides.</summary>
    public static readonly Piece Storm = new(
        p =>
        {
            Solid(p, "M-36,12 L-44,26 L-54,18 L-70,26 L-66,10 L-82,4 L-68,-8 L-78,-24 L-60,-24 L-58,-42 L-44,-32 C-36,-24 -34,-8 -36,12Z");
            p.Line("M-60,12 C-54,8 -48,8 -44,10 M-62,-8 C-54,-10 -48,-8 -44,-4", 3, Palette.Shade(p.Who.HairDye, 0.4f));
        },
        p => p.Solid("M40,16 L56,24 L58,12 L74,12 L66,-2 L76,-14 L62,-18 L62,-34 L48,-28Z", p.Who.HairDye),
        p => Solid(p,
            "M-46,24 L-62,22 L-60,10 L-76,2 L-64,-8 L-70,-22 L-52,-20 C-30,-4 30,-4 52,-20 L70,-22 L64,-8 L76,2 L60,10 L62,22 L46,24 " +
            "C30,36 -30,36 -46,24Z"));

    public static readonly Piece Curlers = new(
        p =>
        {
            Solid(p, Cap);
            foreach (var (x, y, turn) in new[] { (-40f, -38f, -38f), (-16f, -56f, -14f), (14f, -58f, 8f), (40f, -42f, 34f) })
            {
                p.Place(x, y, () =>
                {
                    p.Solid("M-14,-11 L14,-11 C18,-6 18,6 14,11 L-14,11 C-18,6 -18,-6 -14,-11Z", Palette.Pink, 4, 4);
                    p.Line("M-5,-10 L-5,10 M5,-10 L5,10", 3, Palette.Shade(Palette.Pink, 0.35f));
                }, degrees: turn);
            }
        },
        Rear: p =>
        {
            Nape(p);
            p.Oval(-22, -56, 16, 11, Palette.Pink);
            p.Oval(18, -56, 16, 11, Palette.Pink);
            p.Oval(-2, -34, 17, 11, Palette.Pink);
        });

    /// <summary>Three single hairs.</summary>
    public static readonly Piece Tuft = new(SingleHairs, Rear: SingleHairs);

    /// <summary>Hair as seen from behind, for every style that says nothing else.</summary>
    public static void Nape(PeoplePen p)
    {
        Solid(p, "M-46,26 C-60,-18 -50,-58 0,-58 C50,-58 60,-18 48,26 C40,34 34,28 26,36 C14,32 4,40 -8,34 C-20,40 -34,36 -46,26Z");
        Strands(p);
    }

    private static void SingleHairs(PeoplePen p) =>
        p.Cord("M-6,-48 C-10,-58 -16,-62 -24,-62 M0,-48 C0,-60 4,-66 10,-70 M6,-48 C12,-56 18,-58 26,-56", 4, p.Who.HairDye);

    private static void Strands(PeoplePen p) =>
        p.Line("M-4,-44 C-26,-38 -34,-18 -32,8 M4,-44 C26,-36 34,-16 32,10 M0,-30 C-4,-10 -4,4 -2,18",
            3.4f, Palette.Shade(p.Who.HairDye, 0.4f));

    private static void Solid(PeoplePen p, string path) => p.Solid(path, p.Who.HairDye, 4.5f, 5);

    private static void Shine(PeoplePen p) => p.Fill(Gloss, Palette.Light(p.Who.HairDye, 0.5f));
}
