namespace Tessaroon.Art;

/// <summary>What only the battle screen shows, such as the board under the tokens and the blanket over beaten fighters.</summary>
[PictureSet("fight")]
public static class FightPieces
{
    private const int Cell = 138, Rim = 16, Margin = 4;

    public static readonly Drawing Board = new((7 * Cell) + (2 * (Rim + Margin)), (5 * Cell) + (2 * (Rim + Margin)), pen =>
    {
        const float width = (7 * Cell) + (2 * Rim), height = (5 * Cell) + (2 * Rim);
        pen.Body(Shapes.Rect(Margin, Margin, width, height, 30), Palette.Wood, outline: 6);
        var floor = Shapes.Rect(Margin + 12, Margin + 12, width - 24, height - 24, 20);
        pen.Fill(floor, Palette.Night);
        pen.Line(floor, 4);
        for (var cell = 0; cell < 35; cell++)
        {
            var (x, y) = (Margin + Rim + (cell % 7 * Cell), Margin + Rim + (cell / 7 * Cell));
            pen.Fill(Shapes.Rect(x + 3, y + 3, Cell - 6, Cell - 6, 20), Palette.Light(Palette.Dusk, cell % 2 * 0.08f));
        }
    }) { Density = 1 };

    /// <summary>Lies over the board's rim while it is the player's move.</summary>
    public static readonly Drawing LitRim = new(140, 140, 60, pen =>
    {
        var rim = Shapes.Rect(22, 22, 96, 96, 25);
        for (var width = 42; width > 12; width -= 6) pen.Line(rim, width, Palette.Gold.WithAlpha(26));
        pen.Line(rim, 9, Palette.Gold);
        pen.Line(rim, 3, Palette.WarmWhite);
    });

    /// <summary>A streak of light, which is stretched along a row or a column.</summary>
    public static readonly Drawing Beam = new(240, 100, new SKRectI(60, 0, 60, 0), pen =>
    {
        pen.Fill(Shapes.Rect(2, 2, 236, 96, 48), Palette.Orange.WithAlpha(110));
        pen.Fill(Shapes.Rect(14, 18, 212, 64, 32), Palette.Gold);
        pen.Fill(Shapes.Rect(28, 34, 184, 32, 16), SKColors.White);
    });

    /// <summary>White, to be tinted.</summary>
    public static readonly Drawing Glow = new(100, 100, pen => pen.Glow(50, 50, 50, SKColors.White, 255));

    /// <summary>What the sign of an element lies on.</summary>
    public static readonly Drawing Disc = new(60, 60, pen => pen.Body(Shapes.Oval(30, 30, 27), Palette.Cream, outline: 4, depth: 3));

    public static readonly Drawing Pow = new(180, 180, pen =>
    {
        pen.Body(Shapes.Star(90, 90, 82, 48, 9, 2), Palette.Orange, depth: 4);
        pen.Fill(Shapes.Star(90, 90, 60, 34, 9, 2), Palette.Gold);
        pen.Fill(Shapes.Star(90, 90, 38, 22, 9, 2), SKColors.White);
    });

    public static readonly Drawing Blanket = new(170, 104, pen =>
    {
        var quilt = Shapes.Soft(6, "M14 92C4 60 10 20 34 10C70 4 96 20 122 24C150 26 164 56 160 94Z");
        pen.Body(quilt, Palette.Blue, () =>
        {
            foreach (var (x, y) in ((int, int)[])[(72, 36), (108, 48), (138, 66), (66, 72), (100, 80)]) pen.Dot(x, y, 7, Palette.Cream);
        });
        pen.Body(Shapes.Soft(5, "M14 92C4 60 10 20 32 10L50 9C34 30 32 64 40 93Z"), Palette.Cream, depth: 4);
    }) { Base = new(85, 92) };
}
