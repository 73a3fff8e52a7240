namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Fire = new(pen =>
    {
        pen.Body("M50 95C24 95 12 78 14 58C16 42 28 38 30 18C42 24 46 34 46 42C54 34 56 20 52 5C74 16 88 40 86 62C84 82 72 95 50 95Z",
            Palette.Fire, depth: 9);
        pen.Body("M50 88C36 88 30 78 32 68C34 59 42 58 46 46C56 52 68 60 68 72C68 82 62 88 50 88Z", Palette.Gold, outline: 0, depth: 5);
    });

    public static readonly Icon Water = new(pen =>
    {
        pen.Body("M50 5C60 26 84 42 84 64C84 83 69 95 50 95S16 83 16 64C16 42 40 26 50 5Z", Palette.Tide, depth: 10);
        pen.Shine(34, 58, 6, 13, 20);
    });

    public static readonly Icon Leaf = new(pen =>
    {
        pen.Body(Shapes.Rope(7, "M10 92C20 80 26 72 34 64"), Palette.DarkWood, depth: 3);
        pen.Body("M24 74C8 36 40 8 92 8C94 62 66 92 24 74Z", Palette.Nature, depth: 10);
        pen.Line("M30 68C46 56 58 42 70 30M50 50L52 34M42 58L60 58", 4, Palette.Shade(Palette.Nature, 0.45f));
    });

    public static readonly Icon Sun = new(pen =>
    {
        pen.Body(Shapes.Star(50, 50, 47, 33, 10, 5), Palette.Orange, depth: 5);
        pen.Body(Shapes.Oval(50, 50, 26), Palette.Radiance, outline: 4, depth: 7);
        pen.Shine(40, 40, 7, 4);
    });

    public static readonly Icon Moon = new(pen =>
    {
        pen.Body("M62 6C34 4 10 22 10 52S36 96 60 94C76 93 87 84 92 74C64 80 44 66 44 44C44 26 50 14 62 6Z", Palette.Dark, depth: 9);
        pen.Body(Shapes.Star(74, 36, 17, 7, 4, 2), Palette.Gold, outline: 4, depth: 3);
    });
}
