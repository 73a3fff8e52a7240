namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Star = new(pen =>
    {
        pen.Body(UiShape.Star(50, 54, 50, 26, softness: 9), UiColour.Gold, depth: 8);
        pen.Shine(40, 40, 8, 4);
    });

    public static readonly Icon StarOff = new(pen =>
        pen.Body(UiShape.Star(50, 54, 50, 26, softness: 9), UiColour.Slate, depth: 4));

    /// <summary>The ground for a discount or another short shout.</summary>
    public static readonly Icon Burst = new(pen =>
        pen.Body(UiShape.Star(50, 50, 48, 39, 12, 3), UiColour.Red, depth: 6));

    /// <summary>The ground for a player's level.</summary>
    public static readonly Icon LevelBadge = new(pen =>
        pen.Body(UiShape.Star(50, 50, 47, 39, 8, 8), UiColour.Blue, depth: 8));

    public static readonly Icon Crown = new(pen =>
    {
        pen.Body(UiShape.Soft(5, "M17 84L11 32L31 50L50 16L69 50L89 32L83 84Z"), UiColour.Gold, depth: 8);
        pen.Body(UiShape.Round(11, 74, 78, 18, 7), UiColour.Orange, depth: 4);
        foreach (var (x, y) in new[] { (12, 29), (50, 14), (88, 29) }) pen.Body(UiShape.Oval(x, y, 8), UiColour.Red, outline: 4, depth: 3);
    });

    public static readonly Icon Trophy = new(pen =>
    {
        pen.Body(UiShape.Rope(9, "M26 20H10C8 42 18 52 34 52M74 20H90C92 42 82 52 66 52"), UiColour.Orange, depth: 3);
        pen.Body(UiShape.Soft(3, "M43 52H57V78H43Z"), UiColour.Orange, depth: 4);
        pen.Body("M22 8H78C80 42 70 62 50 62S20 42 22 8Z", UiColour.Gold, depth: 9);
        pen.Body(UiShape.Round(24, 76, 52, 18, 6), UiColour.Wood, depth: 5);
        pen.Body(UiShape.Star(50, 32, 14, 7, softness: 2), SKColors.White, outline: 3, depth: 0);
    });

    public static readonly Icon Medal = new(pen =>
    {
        pen.Body(UiShape.Soft(3, "M74 4H98L68 50H46Z"), UiColour.Blue, depth: 5);
        pen.Body(UiShape.Soft(3, "M26 4H2L32 50H54Z"), UiColour.Red, depth: 5);
        pen.Body(UiShape.Oval(50, 64, 31), UiColour.Gold, depth: 8);
        pen.Body(UiShape.Star(50, 65, 18, 9, softness: 3), Ink.Light(UiColour.Gold, 0.6f), outline: 3, depth: 3);
    });

    public static readonly Icon Artifact = new(pen =>
    {
        pen.Body(UiShape.Oval(50, 15, 11).Without(UiShape.Oval(50, 15, 4)), UiColour.Orange, depth: 3);
        pen.Body(UiShape.Star(50, 57, 40, 29, 8, 6), UiColour.Gold, depth: 7);
        pen.Body(UiShape.Oval(50, 57, 20), UiColour.Violet, depth: 8);
        pen.Shine(43, 49, 7, 4);
    });

    public static readonly Icon Ticket = new(pen =>
    {
        var ticket = UiShape.Round(7, 24, 86, 52, 7).Without(UiShape.Oval(7, 50, 9)).Without(UiShape.Oval(93, 50, 9)).Turn(-14);
        pen.Body(ticket, UiColour.Orange, () => pen.Stroke("M66 16L84 88", 4, UiColour.Cream));
        pen.Body(UiShape.Star(42, 52, 17, 8, softness: 3), UiColour.Cream, outline: 3, depth: 3);
    });

    public static readonly Icon Box = new(pen =>
    {
        pen.Body(UiShape.Round(8, 12, 84, 80, 7), UiColour.Wood, () =>
        {
            pen.Patch("M0 0H100V32H0Z", Ink.Light(UiColour.Wood, 0.2f));
            pen.Seam("M0 52H100M0 72H100");
        });
        pen.Body(UiShape.Rope(13, "M22 82L78 40"), Ink.Light(UiColour.Wood, 0.35f), outline: 4, depth: 4);
        pen.Body(UiShape.Round(5, 8, 90, 22, 6), Ink.Light(UiColour.Wood, 0.35f), depth: 5);
        pen.Body(UiShape.Round(5, 76, 90, 18, 6), Ink.Light(UiColour.Wood, 0.35f), depth: 5);
    });

    public static readonly Icon Gift = new(pen =>
    {
        pen.Body(UiShape.Round(13, 44, 74, 50, 8), UiColour.Red, () => pen.Patch("M41 0H59V100H41Z", UiColour.Gold));
        pen.Body(UiShape.Round(6, 30, 88, 24, 7), Ink.Light(UiColour.Red, 0.25f), () => pen.Patch("M41 0H59V100H41Z", UiColour.Gold), depth: 5);
        pen.Body("M48 30C20 32 12 20 20 10C30 0 46 10 48 30Z", UiColour.Gold, depth: 5);
        pen.Body("M52 30C80 32 88 20 80 10C70 0 54 10 52 30Z", UiColour.Gold, depth: 5);
        pen.Body(UiShape.Oval(50, 28, 9), UiColour.Orange, outline: 4, depth: 3);
    });

    /// <summary>A level that is still ahead.</summary>
    public static readonly Icon LevelOff = new(pen => pen.Body(UiShape.Star(50, 50, 47, 41, 8, 8), UiColour.Slate, depth: 8));

    /// <summary>A rank that is reached, and one still to come.</summary>
    public static readonly Icon Rank = new(pen => Stripe(pen, UiColour.Gold, 8)), RankOff = new(pen => Stripe(pen, UiColour.Slate, 4));

    /// <summary>The badges of the first three in a ranking.</summary>
    public static readonly Icon
        First = new(pen => Rosette(pen, UiColour.Gold)),
        Second = new(pen => Rosette(pen, SKColor.Parse("#B8C4D6"))),
        Third = new(pen => Rosette(pen, SKColor.Parse("#D98B4F")));

    private static void Stripe(UiPen pen, SKColor colour, float depth) =>
        pen.Body(UiShape.Soft(5, "M50 14L92 52V84L50 48L8 84V52Z"), colour, depth: depth);

    private static void Rosette(UiPen pen, SKColor colour) => pen.Body(UiShape.Star(50, 50, 48, 39, 10, 7), colour, depth: 7.5f);
}
