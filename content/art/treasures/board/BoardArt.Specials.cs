/*
 * Draws the two tokens that clear whole lines, with the arrows painted first and the middle piece
 * last, which hides where the arrows end.
 */
namespace Tessaroon.Art;

public static partial class BoardArt
{
    /// <summary>Clears a row; turned by 90 degrees, a column.</summary>
    public static readonly Drawing Line = new(Size, Size, pen =>
    {
        pen.Glow(60, 60, 60, Palette.Gold, 150);
        pen.Body(Shapes.Soft(6, "M3 60L38 16V104Z"), Palette.Gold, outline: Edge, depth: 7);
        pen.Body(Shapes.Soft(6, "M117 60L82 16V104Z"), Palette.Gold, outline: Edge, depth: 7);
        pen.Body(Shapes.Rect(35, 31, 50, 58, 9), Palette.Red, () => pen.Line("M34 104L60 16M62 104L88 16", 12, Palette.Cream), Edge, 10);
    });

    /// <summary>Clears a row and a column.</summary>
    public static readonly Drawing Cross = new(Size, Size, pen =>
    {
        pen.Glow(60, 60, 60, Palette.Gold, 150);
        var arrow = Shapes.Polygon(new(60, 3), new(86, 25), new(77, 25), new(77, 60), new(43, 60), new(43, 25), new(34, 25));
        var arrows = new SKPath(arrow);
        // The loop counts on Turn changing arrow itself, so that its three steps reach 90, 180 and
        // 270 degrees; arrows starts as a copy, which keeps the arrow that points up.
        for (var i = 0; i < 3; i++) arrows = arrows.And(arrow.Turn(90, 60, 60));
        pen.Body(Shapes.Soft(4, arrows), Palette.Gold, outline: Edge, depth: 8);
        pen.Body(Shapes.Oval(60, 60, 28), Palette.Blue, outline: Edge, depth: 7);
        pen.Body(Shapes.Star(60, 61, 18, 9, softness: 2), SKColors.White, outline: 4, depth: 2);
    });
}
