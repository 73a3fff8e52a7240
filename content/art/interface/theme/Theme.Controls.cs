using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

public static partial class Theme
{
    /// <summary>Tabs stand on a window's paper: the open one covers its upper edge, the others hide behind it.</summary>
    public static readonly Drawing TabOn = Tab(UiColour.Cream, 0), TabOff = Tab(Ink.Light(UiColour.Dusk, 0.12f), 12);

    public static readonly Drawing ToggleOn = Toggle(UiColour.Green, 92), ToggleOff = Toggle(UiColour.Stone, 40);

    public static readonly Drawing CheckOff = new(84, 84, 36, pen => Slot(pen, 84, 84, 24, Ink.Light(UiColour.Cream, 0.6f)));

    public static readonly Drawing CheckOn = new(84, 84, 36, pen =>
    {
        Slot(pen, 84, 84, 24, Ink.Light(UiColour.Cream, 0.6f));
        Icons.Check.Draw(pen.Canvas, 10, 8, 66);
    });

    public static readonly Drawing Field = new(120, 100, 40, pen => Slot(pen, 120, 100, 28, Ink.Light(UiColour.Cream, 0.75f)));

    /// <summary>Holds a fill, inset by 7; with a knob on top it is a slider.</summary>
    public static readonly Drawing Track = new(100, 48, 22, pen => Slot(pen, 100, 48, 22, UiColour.Night));

    public static readonly Drawing
        FillGreen = Fill(UiColour.Green), FillBlue = Fill(UiColour.Blue),
        FillOrange = Fill(UiColour.Orange), FillRed = Fill(UiColour.Red);

    public static readonly Drawing Knob = new(84, 84, 40, pen => pen.Body(UiShape.Oval(42, 42, 37), UiColour.Cream, depth: 8));

    private static Drawing Tab(SKColor colour, float top, [CallerMemberName] string name = "") =>
        new(140, 110, new SKRectI(44, 44, 44, 20), pen => pen.Body(UiShape.Round(4, 4 + top, 132, 150, 28), colour, outline: 5, depth: 6), name);

    private static Drawing Toggle(SKColor colour, float knob, [CallerMemberName] string name = "") => new(132, 80, 39, pen =>
    {
        Slot(pen, 132, 80, 38, colour);
        pen.Body(UiShape.Oval(knob, 40, 32), UiColour.Cream, depth: 7);
    }, name);

    private static Drawing Fill(SKColor colour, [CallerMemberName] string name = "") => new(60, 36, 17, pen =>
    {
        var bar = UiShape.Round(0, 0, 60, 36, 17);
        var gloss = UiShape.Round(10, 6, 40, 8, 4);
        pen.Ink.FillShaded(bar, colour, new(0, 0), new(0, 36));
        pen.Ink.Fill(gloss, Ink.WarmWhite.WithAlpha(130));
    }, name);

    private static void Slot(UiPen pen, float width, float height, float radius, SKColor colour) =>
        Recess(pen, UiShape.Round(4, 4, width - 8, height - 8, radius - 2), colour, Ink.Shade(colour, 0.22f), Ink.Plum);
}
