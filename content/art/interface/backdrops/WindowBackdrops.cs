namespace Tessaroon.Art;

/// <summary>Large pictures that lie behind a window or behind what it shows.</summary>
[PictureSet("backdrops")]
public static class WindowBackdrops
{
    /// <summary>The home city in the evening, for the pages of the gallery, which dim it.</summary>
    public static readonly Drawing City = new(CityPicture.Width, CityPicture.Height, pen => CityPicture.Draw(pen.Canvas)) { Density = 1 };

    /// <summary>
    /// A sunny hill in a rounded frame of 936 by 530, for a building to stand on. Half the frame's line lies outside that.
    /// </summary>
    public static readonly Drawing Hill = new(942, 536, pen => pen.Place(3, 3, () => SunnyHill(pen, 936, 530)));

    /// <summary>The same hill for a question.</summary>
    public static readonly Drawing LowHill = new(842, 346, pen => pen.Place(3, 3, () => SunnyHill(pen, 836, 340)));

    /// <summary>The same hill for a row of a list.</summary>
    public static readonly Drawing SmallHill = new(278, 262, pen => pen.Place(3, 3, () => SunnyHill(pen, 272, 256)));

    /// <summary>Violet rays with a golden glow above the middle, for rewards. It covers a screen of any shape.</summary>
    public static readonly Drawing Celebration = new(1440, 2400, pen =>
    {
        var violet = SKColor.Parse("#4A3A8C");
        pen.Canvas.DrawColor(violet);
        pen.Rays(720, 900, 2000, 12, Palette.Light(violet, 0.2f), 15.5f);
        pen.Glow(720, 900, 760, Palette.Gold, 200);
    }) { Density = 1 };

    private static void SunnyHill(Pen pen, float width, float height)
    {
        var frame = Shapes.Rect(0, 0, width, height, 30);
        pen.Inside(frame, () =>
        {
            pen.Sunburst(width * 0.3f, height * 0.6f, SKColor.Parse("#FFC56B"));
            pen.Dot(width * 0.3f, height * 0.6f, height * 0.42f, SKColor.Parse("#FFE7A8"));
            pen.Fill(Shapes.Oval(width * 0.85f, height * 1.15f, width * 0.6f, height * 0.5f), Palette.Shade(Palette.Grass, 0.2f));
            pen.Fill(Shapes.Oval(width * 0.35f, height * 1.2f, width * 0.75f, height * 0.52f), Palette.Grass);
        });
        pen.Line(frame);
    }
}
