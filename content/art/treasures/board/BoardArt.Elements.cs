/*
 * Draws the five element tokens. Each is painted from back to front, bodies with their markings
 * first and the face after them, so a changed order hides parts. Eyes and Grin paint features that
 * several tokens share, around a point that the token passes in. ElementBadges takes the same five
 * drawings under other names, so a change here shows on those badges too.
 */
namespace Tessaroon.Art;

public static partial class BoardArt
{
    private const float Edge = 6;

    public static readonly Drawing Ember = new(Size, Size, pen =>
    {
        var colour = Palette.Fire;
        pen.Body(
            "M60 115C28 115 9 96 10 70C11 52 24 44 24 24C36 28 42 36 44 44C54 34 58 20 54 4C80 14 88 28 88 42C94 38 96 32 96 26" +
            "C108 40 112 56 110 72C108 98 90 115 60 115Z", colour, () =>
        {
            pen.Fill(
                "M60 118C38 118 26 104 28 86C29 74 38 70 42 60C50 64 54 68 56 74C64 66 68 58 66 48C84 58 94 74 92 90C90 106 78 118 60 118Z",
                Palette.Orange);
            pen.Fill("M60 120C46 120 40 112 42 102C46 88 74 88 78 102C80 112 74 120 60 120Z", Palette.Gold);
        }, Edge, 9);
        Eyes(pen, 60, 80);
        pen.Line("M36 64L48 69M84 64L72 69", 5.5f);
        Grin(pen, 60, 95);
    });

    public static readonly Drawing Drop = new(Size, Size, pen =>
    {
        // The wave spans the full 120, wider than the drop, and relies on Body to keep it inside
        // the shape.
        pen.Body("M60 4C70 26 106 44 106 76C106 101 86 116 60 116S14 101 14 76C14 44 50 26 60 4Z", Palette.Tide, () =>
            pen.Fill("M0 92C24 78 40 104 62 92S100 80 120 92V120H0Z", Palette.Shade(Palette.Tide, 0.2f)), Edge, 11);
        pen.Shine(32, 64, 6, 15, 24);
        Eyes(pen, 62, 72);
        pen.Line("M52 88C56 96 68 96 72 88", 5);
    });

    public static readonly Drawing Sprout = new(Size, Size, pen =>
    {
        // The stem comes first so that the leaf covers its upper end.
        pen.Body(Shapes.Rope(11, "M12 110C20 102 26 94 32 88"), Palette.DarkWood, outline: Edge, depth: 3);
        pen.Body("M30 98C-4 60 26 8 112 8C118 72 84 118 30 98Z", Palette.Nature, () =>
        {
            pen.Fill("M30 98C54 92 96 60 112 8C124 90 84 124 30 98Z", Palette.Shade(Palette.Nature, 0.18f));
            pen.Line("M26 94C54 80 88 48 104 20", 6, Palette.Light(Palette.Nature, 0.5f));
        }, Edge, 10);
        Eyes(pen, 66, 56);
        pen.Line("M57 72C62 79 72 79 76 72", 5);
    });

    public static readonly Drawing Sunny = new(Size, Size, pen =>
    {
        pen.Body(Shapes.Star(60, 60, 58, 41, 8, 7), Palette.Orange, outline: Edge, depth: 6);
        // The disc's radius of 36 is less than the star's inner 41, which leaves an orange rim
        // around the face.
        pen.Body(Shapes.Oval(60, 60, 36), Palette.Radiance, outline: 5, depth: 8);
        pen.Shine(42, 42, 9, 5);
        pen.Line("M42 58C45 50 52 50 55 58M65 58C68 50 75 50 78 58", 5.5f);
        Grin(pen, 60, 70);
    });

    public static readonly Drawing Moony = new(Size, Size, pen =>
    {
        pen.Body("M76 6C38 -2 8 24 8 61C8 96 38 120 74 113C92 109 104 99 110 86C82 90 60 76 58 54C56 34 62 18 76 6Z", Palette.Dark, () =>
        {
            pen.Dot(28, 40, 8, Palette.Shade(Palette.Dark, 0.2f));
            pen.Dot(70, 100, 7, Palette.Shade(Palette.Dark, 0.2f));
        }, Edge, 10);
        pen.Line("M20 66C23 73 30 73 33 66M42 74C45 81 52 81 55 74", 5.5f);
        pen.Body(Shapes.Oval(36, 88, 5, 6), Palette.Shade(Palette.Dark, 0.7f), outline: 0, depth: 0);
        pen.Body(Shapes.Star(90, 44, 25, 12, softness: 4), Palette.Gold, outline: Edge, depth: 5);
    });

    private static void Eyes(Pen pen, float x, float y)
    {
        // Both glints sit 2 to the left of and 3 above their eye's middle, not mirrored, so the
        // light comes from one side: for x 60 the eyes are at 45 and 75, the glints at 43 and 73.
        foreach (var side in new[] { -1, 1 })
        {
            pen.Fill(Shapes.Oval(x + side * 15, y, 8, 9.5f), Palette.Plum);
            pen.Dot(x + side * 15 - 2, y - 3, 3, SKColors.White);
        }
    }

    /// <summary>
    /// The teeth are a strip slightly wider than the mouth and count on Body to trim them to its
    /// shape.
    /// </summary>
    private static void Grin(Pen pen, float x, float y) => pen.Place(x, y, () =>
        pen.Body("M-11 -3H11C11 8 5 12 0 12S-11 8 -11 -3Z", Palette.Throat, () =>
            pen.Fill("M-12 -4H12V1H-12Z", SKColors.White), outline: 3.5f, depth: 0));
}
