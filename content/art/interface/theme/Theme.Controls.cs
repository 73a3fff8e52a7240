using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

public static partial class Theme
{
    /// <summary>Tabs stand on a window's paper: the open one covers its upper edge, the others hide behind it.</summary>
    public static readonly Drawing TabOn = Tab(Palette.Cream, 0), TabOff = Tab(Palette.Light(Palette.Dusk, 0.12f), 12);

    public static readonly Drawing ToggleOn = Toggle(Palette.Green, 92), ToggleOff = Toggle(Palette.Stone, 40);

    public static readonly Drawing CheckOff = new(84, 84, 36, pen => Slot(pen, 84, 84, 24, Palette.Light(Palette.Cream, 0.6f)));

    public static readonly Drawing CheckOn = new(84, 84, 36, pen =>
    {
        Slot(pen, 84, 84, 24, Palette.Light(Palette.Cream, 0.6f));
        Icons.Check.Draw(pen.Canvas, 10, 8, 66);
    });

    public static readonly Drawing Field = new(120, 100, 40, pen => Slot(pen, 120, 100, 28, Palette.Light(Palette.Cream, 0.75f)));

    /// <summary>Holds a fill, inset by 7; with a knob on top it is a slider.</summary>
    public static readonly Drawing Track = new(100, 48, 22, pen => Slot(pen, 100, 48, 22, Palette.Night));

    public static readonly Drawing
        FillGreen = Fill(Palette.Green), FillBlue = Fill(Palette.Blue),
        FillOrange = Fill(Palette.Orange), FillRed = Fill(Palette.Red);

    public static readonly Drawing Knob = new(84, 84, 40, pen => pen.Body(Shapes.Oval(42, 42, 37), Palette.Cream, depth: 8));

    private static Drawing Tab(SKColor colour, float top, [CallerMemberName] string name = "") =>
        new(140, 110, new SKRectI(44, 44, 44, 20), pen =>
            pen.Body(Shapes.Rect(4, 4 + top, 132, 150, 28), colour, outline: 5, depth: 6), name);

    private static Drawing Toggle(SKColor colour, float knob, [CallerMemberName] string name = "") => new(132, 80, 39, pen =>
    {
        Slot(pen, 132, 80, 38, colour);
        pen.Body(Shapes.Oval(knob, 40, 32), Palette.Cream, depth: 7);
    }, name);

    private static Drawing Fill(SKColor colour, [CallerMemberName] string name = "") => new(60, 36, 17, pen =>
    {
        var bar = Shapes.Rect(0, 0, 60, 36, 17);
        var gloss = Shapes.Rect(10, 6, 40, 8, 4);
        pen.FillShaded(bar, colour, new(0, 0), new(0, 36));
        pen.Fill(gloss, Palette.WarmWhite.WithAlpha(130));
    }, name);

    private static void Slot(Pen pen, float width, float height, float radius, SKColor colour) =>
        Recess(pen, Shapes.Rect(4, 4, width - 8, height - 8, radius - 2), colour, Palette.Shade(colour, 0.22f), Palette.Plum);
}
