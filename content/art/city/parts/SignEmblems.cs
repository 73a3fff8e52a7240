namespace Tessaroon.Art;

/// <summary>Bold little pictures for signs and banners, drawn on a sheet of 20 by 20.</summary>
public static class SignEmblems
{
    public static readonly Finish Crown = side => side.Solid(Ink.Polygon(
        new(2, 4), new(18, 4), new(19, 16), new(13.5f, 10), new(10, 18), new(6.5f, 10), new(1, 16)), CityColours.Gold, 2.4f);

    public static readonly Finish Sword = side =>
    {
        side.Board(4, 4, 16, 17, Ink.Light(CityColours.Stone, 0.5f), 4.6f);
        side.Board(4, 10.5f, 10.5f, 4, CityColours.Gold, 3.6f);
    };

    public static readonly Finish Hammer = side =>
    {
        side.Board(5, 2, 12, 13, Ink.Light(CityColours.Wood, 0.3f), 4);
        side.Board(6, 16.5f, 16.5f, 10, CityColours.Cream, 8.5f);
    };

    public static readonly Finish Pick = side =>
    {
        side.Board(5, 2, 13, 15, Ink.Light(CityColours.Wood, 0.3f), 4);
        var head = new SKPath();
        head.MoveTo(3, 15);
        head.QuadTo(14, 19, 18, 6);
        side.Line(head, 9.6f);
        side.Line(head, 5, side.Tone(CityColours.Cream));
    };

    public static readonly Finish Apple = side =>
    {
        side.Board(10, 13, 12, 18, CityColours.DarkWood, 2.4f);
        var apple = new SKPath();
        apple.MoveTo(10, 14);
        apple.CubicTo(0, 19, 0, 1, 8, 2);
        apple.QuadTo(10, 3, 12, 2);
        apple.CubicTo(20, 1, 20, 19, 10, 14);
        apple.Close();
        side.Solid(apple, CityColours.Red, 2.4f);
    };

    public static readonly Finish Heart = side =>
    {
        var heart = new SKPath();
        heart.MoveTo(10, 1.5f);
        heart.CubicTo(-6, 12, 4, 23, 10, 14.5f);
        heart.CubicTo(16, 23, 26, 12, 10, 1.5f);
        heart.Close();
        side.Solid(heart, CityColours.Green, 2.4f);
    };

    public static readonly Finish Flask = side =>
    {
        var glass = Ink.Polygon(new(7.5f, 19), new(12.5f, 19), new(12.5f, 12), new(18, 2), new(2, 2), new(7.5f, 12));
        side.Solid(glass, CityColours.Cream, 2.4f);
        side.Fill(Ink.Polygon(new(14.4f, 8), new(16.6f, 3), new(3.4f, 3), new(5.6f, 8)), CityColours.Green);
    };

    public static readonly Finish Book = side =>
    {
        side.Solid(Ink.Polygon(new(1, 4), new(10, 2), new(19, 4), new(19, 17), new(10, 15), new(1, 17)), CityColours.Cream, 2.4f);
        side.Line(Flat.Line(10, 3, 10, 15), 2.4f);
    };

    public static readonly Finish Coin = side =>
    {
        side.Solid(Flat.Round(10, 10, 8.5f), CityColours.Gold, 2.4f);
        side.Fill(Flat.Round(10, 10, 4.6f), Ink.Shade(CityColours.Gold, 0.22f));
    };

    public static readonly Finish Paw = side =>
    {
        foreach (var (u, v) in ((float, float)[])[(3.2f, 11), (7.6f, 16), (12.6f, 16), (17, 11)])
            side.Fill(Flat.Round(u, v, 2.6f), CityColours.Cream);
        side.Fill(Flat.Rect(4.6f, 2, 11, 9, 4.5f), CityColours.Cream);
    };

    public static readonly Finish Eye = side =>
    {
        var eye = new SKPath();
        eye.MoveTo(0, 10);
        eye.QuadTo(10, 22, 20, 10);
        eye.QuadTo(10, -2, 0, 10);
        eye.Close();
        side.Solid(eye, CityColours.Cream, 2.4f);
        side.Fill(Flat.Round(10, 10, 4), Ink.Plum);
    };

    public static readonly Finish Ingot = side => side.Solid(
        Ink.Polygon(new(1, 4), new(19, 4), new(15.5f, 15), new(4.5f, 15)), Ink.Light(CityColours.Slate, 0.45f), 2.4f);
}
