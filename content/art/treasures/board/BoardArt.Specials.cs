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
        for (var i = 0; i < 3; i++) arrows = arrows.And(arrow.Turn(90, 60, 60));
        pen.Body(Shapes.Soft(4, arrows), Palette.Gold, outline: Edge, depth: 8);
        pen.Body(Shapes.Oval(60, 60, 28), Palette.Blue, outline: Edge, depth: 7);
        pen.Body(Shapes.Star(60, 61, 18, 9, softness: 2), SKColors.White, outline: 4, depth: 2);
    });

    /// <summary>Clears everything around it. It does not mean it personally.</summary>
    public static readonly Drawing Bomb = new(Size, Size, pen =>
    {
        pen.Body(Shapes.Rope(8, "M78 32C82 14 94 12 100 20"), Palette.Wood, outline: 5, depth: 2);
        pen.Body(Shapes.Star(98, 21, 18, 9, 8, 2), Palette.Orange, outline: 5, depth: 2);
        pen.Dot(98, 21, 6, SKColor.Parse("#FFF1A0"));
        pen.Body(Shapes.Rect(60, 18, 32, 24, 6).Turn(28, 76, 30), Palette.Slate, outline: Edge, depth: 5);
        pen.Body(Shapes.Oval(54, 68, 48), SKColor.Parse("#4A5078"), outline: Edge, depth: 13);
        pen.Shine(30, 42, 12, 7);
        foreach (var x in new[] { 38, 72 })
        {
            pen.Dot(x, 64, 11, SKColors.White);
            pen.Dot(x + 1, 66, 5.5f);
        }

        pen.Line("M26 52L44 56M84 52L66 56", 6);
        pen.Body("M34 82C46 88 64 88 76 82C74 100 64 104 55 104S36 100 34 82Z", SKColors.White, () =>
            pen.Seam("M55 80V110M42 80V110M68 80V110", 3.5f), outline: 4, depth: 0);
    });

    /// <summary>Goes with every element, and clears all tokens of the one it is swapped with.</summary>
    public static readonly Drawing Wild = new(Size, Size, pen =>
    {
        pen.Glow(60, 60, 60, SKColors.White, 170);
        foreach (var element in Enum.GetValues<Element>())
        {
            pen.Place(60, 60, () => pen.Body("M0 0C-34 -14 -34 -54 2 -57C26 -54 30 -26 0 0Z", Palette.Of(element), outline: Edge, depth: 7),
                degrees: (int)element * 72);
        }
        pen.Body(Shapes.Oval(60, 60, 20), Palette.Cream, outline: Edge, depth: 5);
        pen.Body(Shapes.Star(60, 61, 13, 6.5f, softness: 2), Palette.Gold, outline: 3.5f, depth: 3);
    });
}
