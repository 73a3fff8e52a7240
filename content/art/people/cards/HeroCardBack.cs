namespace Tessaroon.Art;

/// <summary>The back of every hero's card, 180 by 230, with a sleeping clock.</summary>
[PictureSet("herocard")]
public static class HeroCardBack
{
    public static readonly Drawing Back = new(186, 236, pen => pen.Place(3, 3, () => Draw(pen)));

    private static void Draw(Pen pen)
    {
        pen.Body(Shapes.Rect(0, 0, 180, 230, 24), Palette.Gold, outline: 5, depth: 5);
        var field = Shapes.Rect(13, 13, 154, 204, 14);
        pen.Body(field, Palette.Dusk, () =>
        {
            pen.Rays(90, 122, 190, 12, Palette.Light(Palette.Dusk, 0.14f), 8);
            foreach (var (x, y, size) in new[] { (34, 42, 9), (146, 62, 7), (30, 186, 7), (148, 190, 9) })
                pen.Twinkle(x, y, size, Palette.Gold);
        }, outline: 5, depth: 0);
        pen.Body(Shapes.Oval(90, 130, 56), Palette.Orange, outline: 5, depth: 6);
        pen.Body(Shapes.Oval(90, 130, 43), Palette.Light(Palette.Cream, 0.5f), outline: 4, depth: 5);
        pen.Line("M64 128C68 135 78 135 82 128M98 128C102 135 112 135 116 128", 5);
        pen.Body(Shapes.Oval(90, 150, 8, 9), Palette.Red, outline: 4, depth: 0);
        pen.Body("M36 104C40 58 78 40 112 44C142 48 158 70 152 96C146 84 138 82 132 86C138 92 142 98 144 104Z", Palette.Blue, () =>
            pen.Line("M66 110C68 82 82 62 100 48M104 110C106 86 116 70 130 58", 9, Palette.Light(Palette.Cream, 0.6f)),
            outline: 5, depth: 6);
        pen.Body(Shapes.Rect(28, 94, 124, 22, 11), Palette.Light(Palette.Cream, 0.6f), outline: 5, depth: 4);
        pen.Body(Shapes.Oval(153, 106, 12), Palette.Light(Palette.Cream, 0.6f), outline: 4.5f, depth: 4);
    }
}
