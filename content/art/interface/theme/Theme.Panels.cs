namespace Tessaroon.Art;

public static partial class Theme
{
    private static readonly SKColor Crease = SKColor.Parse("#B08E6B");

    /// <summary>Groups what belongs together on a window's paper.</summary>
    public static readonly Drawing Parchment = new(160, 160, 56, pen =>
        Recess(pen, UiShape.Round(3, 3, 154, 154, 30), UiColour.Parchment, Ink.Shade(UiColour.Parchment, 0.16f), Crease));

    public static readonly Drawing Row = new(150, 120, 48, pen =>
    {
        var lip = UiShape.Round(3, 8, 144, 109, 26);
        var face = UiShape.Round(3, 3, 144, 106, 26);
        pen.Ink.Fill(lip, Crease);
        pen.Ink.Fill(face, Ink.Light(UiColour.Cream, 0.7f));
        pen.Ink.Line(face, 4, Crease);
    });

    /// <summary>A dark sheet for the one thing that is chosen.</summary>
    public static readonly Drawing Plate = new(160, 160, 60, pen =>
        pen.Body(UiShape.Round(4, 4, 152, 152, 36), UiColour.Dusk, outline: 6, depth: 7));

    /// <summary>Dark glass for everything that lies straight on the city.</summary>
    public static readonly Drawing Glass = new(120, 76, 36, pen =>
    {
        var bar = UiShape.Round(3, 3, 114, 70, 34);
        pen.Ink.Fill(bar, SKColor.Parse("#2B2446").WithAlpha(225));
        pen.Ink.Line(bar, 5);
    });

    /// <summary>The bar at the foot of the screen.</summary>
    public static readonly Drawing Dock = new(160, 210, new SKRectI(40, 60, 40, 60), pen =>
    {
        var bar = UiShape.Round(-40, 5, 240, 300, 0);
        pen.Ink.FillShaded(bar, UiColour.Dusk, new(0, 0), new(0, 320));
        pen.Stroke("M-40 14H200", 6, Ink.Light(UiColour.Dusk, 0.35f));
        pen.Stroke("M-40 6H200", 7);
    });

    private static void Recess(UiPen pen, SKPath path, SKColor colour, SKColor shadow, SKColor edge)
    {
        pen.Canvas.Save();
        pen.Canvas.ClipPath(path, antialias: true);
        pen.Ink.Fill(path, shadow);
        pen.Place(0, 8, () => pen.Ink.Fill(path, colour));
        pen.Canvas.Restore();
        pen.Ink.Line(path, edge == Ink.Plum ? 5 : 4, edge);
    }
}
