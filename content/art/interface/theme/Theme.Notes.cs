namespace Tessaroon.Art;

public static partial class Theme
{
    public static readonly Drawing Badge = new(60, 60, 28, pen => pen.Body(Shapes.Rect(4, 4, 52, 52, 26), Palette.Red, depth: 5));

    public static readonly Drawing Tooltip = new(140, 120, 44, pen =>
        pen.Body(Shapes.Rect(4, 4, 132, 112, 28), Palette.Night, depth: 5));

    /// <summary>Lies over the lower edge of a tooltip, wherever its target is.</summary>
    public static readonly Drawing TooltipArrow = new(72, 48, new SKRectI(1, 1, 1, 1), pen =>
    {
        pen.Fill("M6 0H66L36 40Z", Palette.Night);
        pen.Line("M8 8L36 40L64 8", 5);
    });

    public static readonly Drawing Speech = new(220, 170, new SKRectI(110, 60, 60, 80), pen =>
        pen.Body(Shapes.Rect(4, 4, 212, 126, 44).And(Shapes.Soft(4, "M40 110L34 164L92 120Z")),
            Palette.Light(Palette.Cream, 0.75f), outline: 6));

    /// <summary>A board on two posts that stands in the city. It tells, and is nothing to press.</summary>
    public static readonly Drawing Signboard = new(110, 78, new SKRectI(36, 26, 36, 34), pen =>
    {
        foreach (var x in (int[])[20, 80]) pen.Body(Shapes.Rect(x, 40, 10, 34, 3), Palette.DarkWood, outline: 4, depth: 0);
        pen.Body(Shapes.Rect(4, 4, 102, 50, 8), Palette.Plank, outline: 5, depth: 4);
        foreach (var x in (int[])[12, 98]) pen.Dot(x, 28, 3.5f, Palette.DarkWood);
    });

    /// <summary>Speaks to the left, where the others sit.</summary>
    public static readonly Drawing Bubble = new(170, 110, new SKRectI(76, 66, 46, 42), pen =>
        pen.Body(Shapes.Rect(28, 4, 138, 102, 34).And(Shapes.Soft(4, "M60 20L4 26L44 64Z")),
            Palette.Light(Palette.Cream, 0.75f), outline: 5, depth: 6));

    /// <summary>Speaks to the right: the player's own words.</summary>
    public static readonly Drawing OwnBubble = new(170, 110, new SKRectI(46, 66, 76, 42), pen =>
        pen.Body(Shapes.Rect(4, 4, 138, 102, 34).And(Shapes.Soft(4, "M110 20L166 26L126 64Z")),
            SKColor.Parse("#BDDFFF"), outline: 5, depth: 6));
}
