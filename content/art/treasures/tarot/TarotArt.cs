using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// Cards of 260 by 400. A face is the picture in the card's window. The name belongs on the ribbon, around (130, 346).
/// </summary>
[PictureSet("tarot")]
public static partial class TarotArt
{
    private const int Width = 260, Height = 400;

    private static SKPath Window =>
        Shapes.Svg("M26 96C26 52 70 26 130 26S234 52 234 96V318C234 326 230 330 222 330H38C30 330 26 326 26 318Z");

    private static Drawing Card(Action<Pen> draw, [CallerMemberName] string name = "") => new(Width, Height, pen =>
    {
        pen.Inside(Window, () => draw(pen));
        Frame.Draw(pen.Canvas);
    }, name);
}
