/*
 * Draws each medal from its rank alone: Draw works out metal, ribbon and number of marks, then
 * paints ribbons, disc and marks in that order. Three marks are shown as a star on a star-shaped
 * medal, so Chevrons is called for one or two.
 */
namespace Tessaroon.Art;

/// <summary>The emblems of the ten medal ranks: wood, then copper, silver and gold with one to three marks.</summary>
[PictureSet("raids")]
public static class MedalEmblems
{
    /// <summary>
    /// Ten is 1 for wood plus 3 metals times 3 marks. A higher number needs another grade, or Draw
    /// reads past the end of Grades.
    /// </summary>
    private const int Ranks = 10, MarksPerMetal = 3;

    private static readonly (SKColor Metal, SKColor Ribbon)[] Grades =
        [(Palette.Copper, Palette.Green), (Palette.Steel, Palette.Blue), (Palette.Gold, Palette.Violet)];

    public static readonly Icon[] All = [.. Enumerable.Range(1, Ranks).Select(rank => new Icon(pen => Draw(pen, rank), $"Medal{rank}"))];

    private static void Draw(Pen pen, int rank)
    {
        // Rank 6 gives (6 - 2) / 3 = 1, steel, and 4 % 3 + 1 = 2 marks.
        var (metal, ribbon) = rank == 1 ? (Palette.Wood, Palette.Slate) : Grades[(rank - 2) / MarksPerMetal];
        var marks = rank == 1 ? 0 : ((rank - 2) % MarksPerMetal) + 1;

        pen.Twice(50, () => pen.Body(Shapes.Soft(2, "M2 60L28 52L40 88L26 85L18 97Z"), ribbon, outline: 4, depth: 4));
        pen.Body(marks == MarksPerMetal ? Shapes.Star(50, 44, 44, 34, 10, 4) : Shapes.Oval(50, 44, 38), metal, depth: 8);
        pen.Body(Shapes.Oval(50, 44, 27), Palette.Shade(metal, 0.35f), outline: 3, depth: 0);

        var light = Palette.Light(metal, 0.75f);
        if (marks == MarksPerMetal) pen.Body(Shapes.Star(50, 45, 25, 12, softness: 3), light, outline: 3, depth: 3);
        else if (marks == 0) pen.Body(Shapes.Oval(50, 44, 9), light, outline: 3, depth: 3);
        else Chevrons(pen, marks, light);
    }

    private static void Chevrons(Pen pen, int count, SKColor colour)
    {
        for (var index = 0; index < count; index++)
        {
            // Keeps the group centred on 44: one mark lies at 44, two at 36 and 52.
            pen.Place(50, 52 + (16 * index) - (8 * count), () => pen.Line("M-14 6L0 -6L14 6", 9, colour));
        }
    }
}
