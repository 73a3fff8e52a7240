/*
 * Holds each emblem as a Finish that paints in sheet units, with v growing upwards. Furniture.Sign
 * passes such a finish to Carry, which places it on the card. The delegates keep no state, so one
 * emblem can serve many signs. Within an emblem, later shapes cover earlier ones.
 */
namespace Tessaroon.Art;

/// <summary>Bold little pictures for signs and banners, drawn on a sheet of 20 by 20.</summary>
public static class SignEmblems
{
    public static readonly Finish Crown = side => side.Solid(Shapes.Polygon(
        new(2, 4), new(18, 4), new(19, 16), new(13.5f, 10), new(10, 18), new(6.5f, 10), new(1, 16)), Palette.Gold, 2.4f);

    public static readonly Finish Sword = side =>
    {
        side.Board(4, 4, 16, 17, Palette.Light(Palette.Stone, 0.5f), 4.6f);
        // The guard crosses the blade at about (7, 7), which leaves the short lower end as the
        // grip.
        side.Board(4, 10.5f, 10.5f, 4, Palette.Gold, 3.6f);
    };

    public static readonly Finish Hammer = side =>
    {
        side.Board(5, 2, 12, 13, Palette.Light(Palette.Wood, 0.3f), 4);
        // Drawn second, so the thick head covers the upper end of the handle.
        side.Board(6, 16.5f, 16.5f, 10, Palette.Cream, 8.5f);
    };

    public static readonly Finish Pick = side =>
    {
        side.Board(5, 2, 13, 15, Palette.Light(Palette.Wood, 0.3f), 4);
        var head = Shapes.Drawn(path =>
        {
            path.MoveTo(3, 15);
            path.QuadTo(14, 19, 18, 6);
        });
        // The same open curve is stroked twice: 9.6 wide for the outline, then 5 wide in colour,
        // which leaves 2.3 of outline on each side.
        side.Line(head, 9.6f);
        side.Line(head, 5, side.Tone(Palette.Cream));
    };

    public static readonly Finish Apple = side =>
    {
        // The stem's foot at 13 lies under the dip of the apple at 14, so the fruit has to come
        // after it.
        side.Board(10, 13, 12, 18, Palette.DarkWood, 2.4f);
        var apple = Shapes.Drawn(path =>
        {
            path.MoveTo(10, 14);
            path.CubicTo(0, 19, 0, 1, 8, 2);
            path.QuadTo(10, 3, 12, 2);
            path.CubicTo(20, 1, 20, 19, 10, 14);
            path.Close();
        });
        side.Solid(apple, Palette.Red, 2.4f);
    };

    public static readonly Finish Heart = side =>
    {
        var heart = Shapes.Drawn(path =>
        {
            path.MoveTo(10, 1.5f);
            // The control points lie outside the sheet, but the curve itself only comes to about u
            // = 1.4.
            path.CubicTo(-6, 12, 4, 23, 10, 14.5f);
            path.CubicTo(16, 23, 26, 12, 10, 1.5f);
            path.Close();
        });
        side.Solid(heart, Palette.Green, 2.4f);
    };

    public static readonly Finish Flask = side =>
    {
        var glass = Shapes.Polygon(new(7.5f, 19), new(12.5f, 19), new(12.5f, 12), new(18, 2), new(2, 2), new(7.5f, 12));
        side.Solid(glass, Palette.Cream, 2.4f);
        // The liquid keeps just inside the slanted glass: at v = 8 the wall is at 14.7 and the
        // liquid ends at 14.4.
        side.Fill(Shapes.Polygon(new(14.4f, 8), new(16.6f, 3), new(3.4f, 3), new(5.6f, 8)), Palette.Green);
    };

    public static readonly Finish Book = side =>
    {
        side.Solid(Shapes.Polygon(new(1, 4), new(10, 2), new(19, 4), new(19, 17), new(10, 15), new(1, 17)), Palette.Cream, 2.4f);
        side.Line(Shapes.Line(10, 3, 10, 15), 2.4f);
    };

    public static readonly Finish Coin = side =>
    {
        side.Solid(Shapes.Oval(10, 10, 8.5f), Palette.Gold, 2.4f);
        side.Fill(Shapes.Oval(10, 10, 4.6f), Palette.Shade(Palette.Gold, 0.22f));
    };

    public static readonly Finish Paw = side =>
    {
        foreach (var (u, v) in ((float, float)[])[(3.2f, 11), (7.6f, 16), (12.6f, 16), (17, 11)])
            side.Fill(Shapes.Oval(u, v, 2.6f), Palette.Cream);
        // A corner radius of half the height makes the ends of the pad fully round.
        side.Fill(Shapes.Rect(4.6f, 2, 11, 9, 4.5f), Palette.Cream);
    };

    public static readonly Finish Eye = side =>
    {
        var eye = Shapes.Drawn(path =>
        {
            path.MoveTo(0, 10);
            // A quadratic curve goes half way to its control point, so the lids reach 16 and 4,
            // which leaves room for the pupil from 6 to 14.
            path.QuadTo(10, 22, 20, 10);
            path.QuadTo(10, -2, 0, 10);
            path.Close();
        });
        side.Solid(eye, Palette.Cream, 2.4f);
        side.Fill(Shapes.Oval(10, 10, 4), Palette.Plum);
    };

    public static readonly Finish Ingot = side => side.Solid(
        Shapes.Polygon(new(1, 4), new(19, 4), new(15.5f, 15), new(4.5f, 15)), Palette.Light(Palette.Slate, 0.45f), 2.4f);

    public static readonly Finish Mug = side =>
    {
        // The ring comes first, so the mug's body hides its inner part and only a handle shows.
        side.Line(Shapes.Oval(15, 8.5f, 3.6f), 7);
        side.Line(Shapes.Oval(15, 8.5f, 3.6f), 3, Palette.Gold);
        side.Solid(Shapes.Rect(3, 1.5f, 11.5f, 14, 2), Palette.Gold, 2.6f);
        side.Solid(Shapes.Rect(2, 13, 13.5f, 5.5f, 2.7f), Palette.Cream, 2.6f);
    };
}
