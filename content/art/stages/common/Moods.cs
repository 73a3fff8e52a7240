/*
 * Holds the colours and the planting rule of each land as ready Mood values. Maps and chapter
 * islands read the colours, and Mood.Plants calls the rule with the numbers 0 to 9 to get its
 * pieces. The rules choose by remainder, so any number from 0 up gives a plant.
 */
namespace Tessaroon.Art;

/// <summary>The four moods of the land. A new one is one more field and a place in <see cref="All"/>.</summary>
public static class Moods
{
    /// <summary>
    /// The five colours are passed by position as sea, shallow, bank, road and cloud; swapping two
    /// still compiles.
    /// </summary>
    public static readonly Mood
        Meadow = new("meadow", C("#4DB0CF"), C("#9FE0DC"), C("#A9713F"), C("#F2D49A"), C("#FFF6E2"),
            [C("#A9D05A"), C("#86BC50"), C("#E3C465"), C("#B7A6C9")], (site, kind) =>
            {
                if (kind % 5 < 2) site.Pine(0, 0, 1.5f);
                else if (kind % 5 < 4) site.Tree(0, 0, 1.4f, kind % 10 == 3 ? Palette.Orange : null);
                else site.Bush(0, 0, 1.5f, null, Palette.Gold);
            }),
        Desert = new("desert", C("#35AFAE"), C("#A5E6CF"), C("#A85C3C"), C("#FBE7B8"), C("#FFEFD2"),
            [C("#F2D080"), C("#EDB765"), C("#E39A5C"), C("#CF8070")], (site, kind) =>
            {
                if (kind % 5 < 2) site.Cactus(0, 0, 1.3f);
                else if (kind % 5 < 4) site.Palm(0, 0, 1.3f);
                else site.Rock(0, 0, 18, C("#D9925E"), 1.3f);
            }),
        Snow = new("snow", C("#4C8FC8"), C("#B4E1F2"), C("#7686AE"), C("#D9C7B4"), C("#F4FAFF"),
            [C("#F3F7F5"), C("#DCEBF2"), C("#C4DCEE"), C("#BDC2E4")], (site, kind) =>
            {
                // Kinds five apart differ in size, as 5 is odd: kind 0 gives 1.3 and kind 5 gives
                // 1.6.
                if (kind % 5 < 4) site.SnowPine(0, 0, 1.3f + 0.3f * (kind % 2));
                else site.Crystal(0, 0, 0, 22, C("#8FD3F2"));
            }),
        Blight = new("blight", C("#4A5C86"), C("#8FCB74"), C("#5C4468"), C("#C9B3A2"), C("#DCCBEA"),
            [C("#A893B8"), C("#9184AE"), C("#8E9C88"), C("#7E6A9E")], (site, kind) =>
            {
                if (kind % 5 < 3) RuinArt.DeadTree(site, 0, 0, 1.5f);
                else site.Toadstool(0, 0, 1.4f, kind % 5 == 3 ? Palette.Violet : C("#A6DB5A"));
            });

    /// <summary>
    /// Must stay below the moods, because static fields are set in the order of the text and would
    /// still be null here otherwise.
    /// </summary>
    public static readonly Mood[] All = [Meadow, Desert, Snow, Blight];

    private static SKColor C(string code) => SKColor.Parse(code);
}
