using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>One button colour in its three states. Pressed, the face sinks.</summary>
public static class ButtonFaces
{
    // As far as the engine's Selectable.Sink moves the text on it.
    private const int Travel = 8;

    private const int Width = 140, Height = 136, Margin = 48;

    public static Drawing[] Of(SKColor colour, [CallerMemberName] string name = "") =>
    [
        State(name, colour, 0, Palette.Plum),
        State(name + "Pressed", Palette.Shade(colour, 0.1f), Travel, Palette.Plum),
        State(name + "Disabled", Palette.Mix(colour, Palette.Stone, 0.85f), 0, Palette.Mix(Palette.Plum, Palette.Stone, 0.4f)),
    ];

    private static Drawing State(string name, SKColor colour, float sunk, SKColor outline) =>
        new(Width, Height, Margin, pen => Face(pen, colour, sunk, outline), name);

    private static void Face(Pen pen, SKColor colour, float sunk, SKColor outline)
    {
        const float lip = 13;
        var shadow = Shapes.Rect(6, 14, Width - 12, Height - 17, 36);
        pen.SoftShadow(shadow, 2.5f);
        var body = Shapes.Rect(4, 4 + sunk, Width - 8, Height - 14 - sunk, 36);
        pen.Fill(body, Palette.Shade(colour, 0.42f));
        pen.Inside(body, () =>
        {
            var rim = Shapes.Rect(4, 4 + sunk, Width - 8, Height - 14 - lip, 36);
            pen.Fill(rim, Palette.Light(colour, 0.6f));
            var face = Shapes.Rect(4, 11 + sunk, Width - 8, Height - 21 - lip, 34);
            pen.FillShaded(face, colour, new(0, 4 + sunk), new(0, Height + 20));
        });
        pen.Line(body, 5.5f, outline);
        if (sunk == 0) pen.Line("M19 37C21 27 27 21 36 20", 6, SKColors.White.WithAlpha(200));
    }
}
