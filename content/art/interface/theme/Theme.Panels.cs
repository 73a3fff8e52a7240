namespace Tessaroon.Art;

public static partial class Theme
{
    private static readonly SKColor Crease = SKColor.Parse("#B08E6B");

    /// <summary>Groups what belongs together on a window's paper.</summary>
    /// <remarks>
    /// Between its margins lie only 4 pixels, as in the row. A wider middle has to shrink on a small panel; it then comes from a coarser
    /// mipmap than the margins, which shows as a notch in the edge.
    /// </remarks>
    public static readonly Drawing Parchment = new(116, 116, 56, pen =>
        Recess(pen, Shapes.Rect(3, 3, 110, 110, 30), Palette.Parchment, Palette.Shade(Palette.Parchment, 0.16f), Crease));

    public static readonly Drawing Row = new(100, 100, 48, pen =>
    {
        var lip = Shapes.Rect(3, 8, 94, 89, 26);
        var face = Shapes.Rect(3, 3, 94, 86, 26);
        pen.Fill(lip, Crease);
        pen.Fill(face, Palette.Light(Palette.Cream, 0.7f));
        pen.Line(face, 4, Crease);
    });

    /// <summary>A dark sheet for the one thing that is chosen.</summary>
    public static readonly Drawing Plate = new(160, 160, 60, pen =>
        pen.Body(Shapes.Rect(4, 4, 152, 152, 36), Palette.Dusk, outline: 6, depth: 7));

    /// <summary>Dark glass for everything that lies straight on the city.</summary>
    public static readonly Drawing Glass = new(120, 76, 36, pen =>
    {
        var bar = Shapes.Rect(3, 3, 114, 70, 34);
        pen.Fill(bar, SKColor.Parse("#2B2446").WithAlpha(225));
        pen.Line(bar, 5);
    });

    /// <summary>The bar at the foot of the screen.</summary>
    public static readonly Drawing Dock = new(160, 210, new SKRectI(40, 60, 40, 60), pen =>
    {
        var bar = Shapes.Rect(-40, 5, 240, 300, 0);
        pen.FillShaded(bar, Palette.Dusk, new(0, 0), new(0, 320));
        pen.Line("M-40 14H200", 6, Palette.Light(Palette.Dusk, 0.35f));
        pen.Line("M-40 6H200", 7);
    });

    private static void Recess(Pen pen, SKPath path, SKColor colour, SKColor shadow, SKColor edge)
    {
        pen.Inside(path, () =>
        {
            pen.Fill(path, shadow);
            pen.Place(0, 8, () => pen.Fill(path, colour));
        });
        pen.Line(path, edge == Palette.Plum ? 5 : 4, edge);
    }
}
