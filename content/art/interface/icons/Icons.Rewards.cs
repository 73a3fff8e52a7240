namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Star = new(pen =>
    {
        pen.Body(Shapes.Star(50, 54, 50, 26, softness: 9), Palette.Gold, depth: 8);
        pen.Shine(40, 40, 8, 4);
    });

    public static readonly Icon StarOff = new(pen =>
        pen.Body(Shapes.Star(50, 54, 50, 26, softness: 9), Palette.Slate, depth: 4));

    /// <summary>The ground for a discount or another short shout.</summary>
    public static readonly Icon Burst = new(pen =>
        pen.Body(Shapes.Star(50, 50, 48, 39, 12, 3), Palette.Red, depth: 6));

    /// <summary>The ground for a player's level.</summary>
    public static readonly Icon LevelBadge = new(pen =>
        pen.Body(Shapes.Star(50, 50, 47, 39, 8, 8), Palette.Blue, depth: 8));

    public static readonly Icon Crown = new(pen =>
    {
        pen.Body(Shapes.Soft(5, "M17 84L11 32L31 50L50 16L69 50L89 32L83 84Z"), Palette.Gold, depth: 8);
        pen.Body(Shapes.Rect(11, 74, 78, 18, 7), Palette.Orange, depth: 4);
        foreach (var (x, y) in new[] { (12, 29), (50, 14), (88, 29) }) pen.Body(Shapes.Oval(x, y, 8), Palette.Red, outline: 4, depth: 3);
    });

    public static readonly Icon Trophy = new(pen =>
    {
        pen.Body(Shapes.Rope(9, "M26 20H10C8 42 18 52 34 52M74 20H90C92 42 82 52 66 52"), Palette.Orange, depth: 3);
        pen.Body(Shapes.Soft(3, "M43 52H57V78H43Z"), Palette.Orange, depth: 4);
        pen.Body("M22 8H78C80 42 70 62 50 62S20 42 22 8Z", Palette.Gold, depth: 9);
        pen.Body(Shapes.Rect(24, 76, 52, 18, 6), Palette.Wood, depth: 5);
        pen.Body(Shapes.Star(50, 32, 14, 7, softness: 2), SKColors.White, outline: 3, depth: 0);
    });

    public static readonly Icon Medal = new(pen =>
    {
        pen.Body(Shapes.Soft(3, "M74 4H98L68 50H46Z"), Palette.Blue, depth: 5);
        pen.Body(Shapes.Soft(3, "M26 4H2L32 50H54Z"), Palette.Red, depth: 5);
        pen.Body(Shapes.Oval(50, 64, 31), Palette.Gold, depth: 8);
        pen.Body(Shapes.Star(50, 65, 18, 9, softness: 3), Palette.Light(Palette.Gold, 0.6f), outline: 3, depth: 3);
    });

    public static readonly Icon Artifact = new(pen =>
    {
        pen.Body(Shapes.Oval(50, 15, 11).Without(Shapes.Oval(50, 15, 4)), Palette.Orange, depth: 3);
        pen.Body(Shapes.Star(50, 57, 40, 29, 8, 6), Palette.Gold, depth: 7);
        pen.Body(Shapes.Oval(50, 57, 20), Palette.Violet, depth: 8);
        pen.Shine(43, 49, 7, 4);
    });

    public static readonly Icon Ticket = new(pen =>
    {
        var ticket = Shapes.Rect(7, 24, 86, 52, 7).Without(Shapes.Oval(7, 50, 9)).Without(Shapes.Oval(93, 50, 9)).Turn(-14);
        pen.Body(ticket, Palette.Orange, () => pen.Line("M66 16L84 88", 4, Palette.Cream));
        pen.Body(Shapes.Star(42, 52, 17, 8, softness: 3), Palette.Cream, outline: 3, depth: 3);
    });

    public static readonly Icon Box = new(pen =>
    {
        pen.Body(Shapes.Rect(8, 12, 84, 80, 7), Palette.Wood, () =>
        {
            pen.Fill("M0 0H100V32H0Z", Palette.Light(Palette.Wood, 0.2f));
            pen.Seam("M0 52H100M0 72H100");
        });
        pen.Body(Shapes.Rope(13, "M22 82L78 40"), Palette.Light(Palette.Wood, 0.35f), outline: 4, depth: 4);
        pen.Body(Shapes.Rect(5, 8, 90, 22, 6), Palette.Light(Palette.Wood, 0.35f), depth: 5);
        pen.Body(Shapes.Rect(5, 76, 90, 18, 6), Palette.Light(Palette.Wood, 0.35f), depth: 5);
    });

    public static readonly Icon Gift = new(pen =>
    {
        pen.Body(Shapes.Rect(13, 44, 74, 50, 8), Palette.Red, () => pen.Fill("M41 0H59V100H41Z", Palette.Gold));
        pen.Body(Shapes.Rect(6, 30, 88, 24, 7), Palette.Light(Palette.Red, 0.25f), () =>
            pen.Fill("M41 0H59V100H41Z", Palette.Gold), depth: 5);
        pen.Body("M48 30C20 32 12 20 20 10C30 0 46 10 48 30Z", Palette.Gold, depth: 5);
        pen.Body("M52 30C80 32 88 20 80 10C70 0 54 10 52 30Z", Palette.Gold, depth: 5);
        pen.Body(Shapes.Oval(50, 28, 9), Palette.Orange, outline: 4, depth: 3);
    });

    /// <summary>A level that is still ahead.</summary>
    public static readonly Icon LevelOff = new(pen => pen.Body(Shapes.Star(50, 50, 47, 41, 8, 8), Palette.Slate, depth: 8));

    /// <summary>A rank that is reached, and one still to come.</summary>
    public static readonly Icon Rank = new(pen => Stripe(pen, Palette.Gold, 8)), RankOff = new(pen => Stripe(pen, Palette.Slate, 4));

    /// <summary>The badges of the first three in a ranking.</summary>
    public static readonly Icon
        First = new(pen => Rosette(pen, Palette.Gold)),
        Second = new(pen => Rosette(pen, SKColor.Parse("#B8C4D6"))),
        Third = new(pen => Rosette(pen, SKColor.Parse("#D98B4F")));

    private static void Stripe(Pen pen, SKColor colour, float depth) =>
        pen.Body(Shapes.Soft(5, "M50 14L92 52V84L50 48L8 84V52Z"), colour, depth: depth);

    private static void Rosette(Pen pen, SKColor colour) => pen.Body(Shapes.Star(50, 50, 48, 39, 10, 7), colour, depth: 7.5f);
}
