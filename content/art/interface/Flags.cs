/*
 * Draws flags as rounded cloths of one size. Cloth fills the ground and paints the pattern on it,
 * so a flag gives only what differs from its ground.
 */
namespace Tessaroon.Art;

/// <summary>The flags of the languages on offer, each under the language's name.</summary>
[PictureSet("countryicon")]
public static class Flags
{
    public static readonly Icon English = new(pen => Cloth(pen, Palette.Blue, () =>
    {
        const string Saltire = "M6 20L94 80M94 20L6 80";
        const string Cross = "M50 20V80M6 50H94";
        pen.Line(Saltire, 12, Palette.Cream);
        pen.Line(Saltire, 4, Palette.Red);
        // After the saltire, to cover its crossing. The wider cream line leaves a rim beside the
        // red, here (20 - 11) / 2 = 4.5.
        pen.Line(Cross, 20, Palette.Cream);
        pen.Line(Cross, 11, Palette.Red);
    }));

    public static readonly Icon German = new(pen => Cloth(pen, Palette.Red, () =>
    {
        pen.Fill("M0 20H100V40H0Z", Palette.Plum);
        pen.Fill("M0 60H100V80H0Z", Palette.Gold);
    }));

    /// <summary>For players who speak any language.</summary>
    public static readonly Drawing World = Icons.Language.Drawing with { Name = "World" };

    private static void Cloth(Pen pen, SKColor ground, Action pattern) =>
        pen.Body(Shapes.Rect(6, 20, 88, 60, 10), ground, pattern, depth: 0);
}
