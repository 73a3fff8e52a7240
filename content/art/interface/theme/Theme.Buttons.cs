namespace Tessaroon.Art;

public static partial class Theme
{
    public static readonly Drawing[]
        Orange = ButtonFaces.Of(Palette.Orange), Green = ButtonFaces.Of(Palette.Green),
        Blue = ButtonFaces.Of(Palette.Blue), Red = ButtonFaces.Of(Palette.Red);

    public static readonly Drawing Close = new(104, 104, 46, pen =>
    {
        pen.Body(Shapes.Rect(4, 4, 96, 96, 32), Palette.Red, outline: 6, depth: 9);
        pen.Body(Shapes.Soft(5, "M42 22H60V42H80V60H60V80H42V60H22V42H42Z").Turn(45, 51, 51), SKColors.White, outline: 5, depth: 0);
    });

    /// <summary>The round back of a button that lies on the city.</summary>
    public static readonly Drawing Medallion = new(132, 132, 64, pen =>
    {
        pen.Body(Shapes.Oval(66, 66, 61), Palette.Dusk, outline: 6, depth: 8);
        pen.Dot(66, 66, 48, Palette.Night);
    });

    /// <summary>The one big round button of a screen.</summary>
    public static readonly Drawing BigMedallion = new(200, 200, 98, pen =>
    {
        pen.Body(Shapes.Oval(100, 100, 94), Palette.Gold, outline: 7, depth: 10);
        pen.Body(Shapes.Oval(100, 100, 76), Palette.Orange, outline: 5, depth: 8);
    });
}
