/*
 * Stacks a stone base, a narrow tower and a wider clock head, then pulls a nightcap over the top.
 * Each part takes its height from the one below, and the cap is drawn freehand at a point just
 * above the head, so it must follow when the head changes.
 */
namespace Tessaroon.Art;

/// <summary>A clock tower with a nightcap.</summary>
public static class ClockPlace
{
    private static readonly SKColor Cap = SKColor.Parse("#4B7FE0");

    public static void Draw(Site site)
    {
        var stones = WallFinish.Stones(Palette.Parchment, 10);
        site.Box(new Block(0, 0, 78, 74, 9), WallFinish.Stones(Palette.Stone, 8));
        var tower = new Block(0, 0, 56, 52, 58, 9, 2);
        var (left, right) = site.Walls(tower, stones);
        left.Door(28, 22, 32, Palette.Blue);
        right.Window(26, 16, 13, 20);
        // The tower ends at 9 + 58 = 67 and the head starts at 62, so they overlap by 5; the head
        // also juts out by 5 on each side.
        var head = new Block(0, 0, 66, 62, 52, 62);
        var (face, side) = site.Walls(head, WallFinish.Timber(Palette.Cream, Palette.Wood, 1));
        // The middles are half of the wall widths, 66 and 62.
        Dial(face, 33);
        Dial(side, 31);
        Nightcap(site.Body, Iso.At(0, 0, 118));
        site.Bush(-34, 44, 1.1f);
        site.Lamp(44, 30, 24);
    }

    private static void Dial(Surface wall, float middle)
    {
        wall.Solid(Shapes.Oval(middle, 23, 20), Palette.Gold);
        wall.Solid(Shapes.Oval(middle, 23, 15.5f), Palette.Cream);
        wall.Line(Shapes.Lines(new(middle - 6, 29), new(middle, 23), new(middle, 11)), 5.5f);
    }

    private static void Nightcap(Pen pen, SKPoint at)
    {
        pen.Place(at, () =>
        {
            using var cap =
                Shapes.Svg("M-84,4 C-70,-70 -30,-110 30,-104 C80,-98 116,-60 120,-6 C108,-26 98,-36 84,-34 L84,4 C50,50 -50,50 -84,4Z");
            pen.Shaded(cap, Cap, 4);
            pen.Inside(cap, () =>
            {
                pen.Line(Shapes.Svg("M-40,40 C-40,-20 -14,-70 16,-110 M24,50 C24,-10 40,-60 60,-104"), 17, Palette.Cream);
            });
            // The stripes have covered the inner half of the outline, so it is drawn again.
            pen.Line(cap, 4);
            // The brim hides the lower edge of the cap, and the ball its hanging tip.
            using var brim = Shapes.Svg("M-92,-6 C-50,38 50,38 92,-6 L92,14 C50,62 -50,62 -92,14Z");
            pen.Shaded(brim, Palette.Cream, 4);
            pen.Ball(new(120, 2), 15, Palette.Cream);
        });
    }
}
