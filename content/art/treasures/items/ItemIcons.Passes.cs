/*
 * Draws keys, tickets and runes. Keys and tickets each take one drawing in which the level picks
 * shapes and colours, with the parts laid out around zero and then tilted by Place. Runes follow
 * the Element values instead: each gets the same stone, with its sign and colour looked up by
 * element.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>Keys of wood, copper, silver and gold, and a magic one.</summary>
    public static readonly Icon[] Keys = Family((pen, level) =>
    {
        var metal = level switch
        {
            1 => Palette.Wood, 2 => Copper, 3 => SKColor.Parse("#DCE8F4"), 4 => Palette.Gold, _ => SKColor.Parse("#B48CF5"),
        };
        // Only levels above 2 show a gem, so the last arm matters for level 5 alone among the
        // gem-bearing keys with no arm of their own.
        var gem = level switch { 3 => Palette.Red, 4 => Teal, _ => Palette.Gold };
        Halo(pen, level);
        pen.Place(50, 50, () =>
        {
            // Shank and bit are united before painting, so no outline runs between them.
            pen.Body(Shapes.Rect(-7, -8, 14, 58, 5)
                .And(Shapes.Soft(3, "M0 22H25V34H17V38H25V50H0Z")), metal, depth: 4);
            var bow = level switch
            {
                < 3 => Shapes.Oval(0, -24, 24),
                3 => Shapes.Oval(-14, -20, 15).And(Shapes.Oval(14, -20, 15)).And(Shapes.Oval(0, -36, 15)).And(Shapes.Oval(0, -22, 14)),
                4 => Shapes.Soft(5, "M0 -54L14 -40L32 -42L26 -24L32 -6L0 -2L-32 -6L-26 -24L-32 -42L-14 -40Z"),
                _ => Shapes.Star(0, -26, 33, 22, 8, 4),
            };
            // Only the plain rings are pierced. From level 3 the bow stays whole, because a gem of
            // radius 11 is set at the same centre.
            pen.Body(level < 3 ? bow.Without(Shapes.Oval(0, -24, 10)) : bow, metal, depth: 6);
            if (level > 2) pen.Body(Shapes.Oval(0, -24, 11), gem, outline: 4, depth: 5);
            if (level > 2) pen.Dot(-4, -28, 3, SKColors.White);
            // The collar comes after bow and shank to cover the place where they meet.
            pen.Body(Shapes.Rect(-13, 1, 26, 10, 4), Palette.Light(metal, 0.3f), outline: 4, depth: 3);
        }, 0.89f, 38);
        if (level > 2) pen.Twinkle(18, 78, 9);
        if (level > 3) pen.Twinkle(86, 60, 10);
    });

    /// <summary>Admission to the arena, the fair, the harbour, the night watch and the palace.</summary>
    public static readonly Icon[] Tickets = Family((pen, level) =>
    {
        var colour = level == 1 ? Palette.Parchment : Accent(level);
        Halo(pen, level);
        // The darker slip must be painted first to lie behind. It gets neither tear lines nor
        // emblem.
        Slip(Palette.Shade(colour, 0.25f), 8, false);
        Slip(colour, -14, true);
        if (level > 3) pen.Twinkle(86, 18, 10);

        void Slip(SKColor tone, float degrees, bool front) => pen.Place(50, 52, () =>
        {
            // The notches are centred at 45, one unit beyond the ticket's edge at 44, so with
            // radius 10 they cut 9 deep.
            var slip = Shapes.Rect(-44, -28, 88, 56, 8).Without(Shapes.Oval(-45, 0, 10)).Without(Shapes.Oval(45, 0, 10));
            pen.Body(slip, tone, () =>
            {
                if (front) pen.Line("M-27 -30V30M27 -30V30", 4, Palette.Light(colour, 0.55f));
            }, depth: 6);
            // Called inside Place so that the emblem, drawn around zero, tilts with the ticket.
            // The widest, the crown, reaches 22 and stays within the tear lines at 27.
            if (front) Emblem();
        }, 0.98f, degrees);

        void Emblem()
        {
            switch (level)
            {
                case 1: pen.Body(Shapes.Rope(9, "M-12 -12L12 12M12 -12L-12 12"), Palette.Red, outline: 4, depth: 2); break;
                case 2: pen.Body(Shapes.Star(0, 1, 18, 9, softness: 3), Palette.Cream, outline: 4, depth: 3); break;
                case 3: pen.Body("M0 -18C6 -8 15 -2 15 6C15 14 8 18 0 18S-15 14 -15 6C-15 -2 -6 -8 0 -18Z",
                    Palette.Cream, outline: 4, depth: 3); break;
                case 4: pen.Body("M6 -18C-8 -20 -18 -10 -17 2C-16 14 -4 20 6 17C11 16 15 12 17 8C8 11 -1 7 -2 -3C-2 -10 1 -15 6 -18Z",
                    Palette.Gold, outline: 4, depth: 3); break;
                // Catches level 5 and any other level without a case.
                default: pen.Body(Shapes.Soft(2, "M-18 14L-22 -12L-9 -3L0 -18L9 -3L22 -12L18 14Z"),
                    Palette.Gold, outline: 4, depth: 3); break;
            }
        }
    });

    /// <summary>Carved signs, in the order of the elements.</summary>
    public static readonly Icon[] Runes = [.. Enum.GetValues<Element>().Select(element => new Icon(pen =>
    {
        // A new Element value adds a rune by itself, so it needs a colour in Palette and a path in
        // ElementSign. Its name also becomes part of the icon's name.
        var colour = Palette.Of(element);
        var sign = Shapes.Svg(ElementSign.Path(element));
        // Scales first and moves second, so 10,0 becomes 62.5,51. The reverse order would scale
        // the shift too and push the sign off centre. Transform changes the path itself, which the
        // calls below then use.
        sign.Transform(SKMatrix.CreateScale(1.25f, 1.25f).PostConcat(SKMatrix.CreateTranslation(50, 51)));
        pen.Body(Shapes.Soft(10, "M32 4L72 8L92 36L86 76L58 96L20 88L6 54L12 20Z"), SKColor.Parse("#8A8796"), () =>
        {
            pen.Fill("M0 0H80L54 16L24 28L10 60L0 60Z", SKColor.Parse("#AFABB6"));
            pen.Seam("M80 22L74 32L80 38M22 78L28 70");
        }, depth: 7);
        pen.Glow(50, 52, 38, colour, 230);
        // Three layers over the glow: the wide stroke leaves a rim of 3.5 around the coloured one,
        // and the light fill then covers the inner half of that.
        pen.Line(sign, 12);
        pen.Line(sign, 5, colour);
        pen.Fill(sign, Palette.Light(colour, 0.3f));
    }, "Rune" + element))];
}
