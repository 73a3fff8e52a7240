namespace Tessaroon.Art;

/// <summary>The picture by which the program is known outside of its window: the two o of its name, at sunrise.</summary>
[PictureSet("program")]
public static class ProgramIcon
{
    public const int Size = 256;

    private const float Middle = Size / 2f;

    public static readonly Drawing Icon = new(Size, Size, Draw) { Density = 1 };

    private static void Draw(Pen pen)
    {
        pen.Body(Shapes.Rect(8, 8, Size - 16, Size - 16, 58), Palette.Violet, () =>
        {
            pen.Fade(new(0, 0, Size, Size), SKColor.Parse("#3B4A94"), SKColor.Parse("#7A5AB8"), SKColor.Parse("#C96FA8"), SKColor.Parse("#FFA05E"));
            pen.Beams(new(Middle, 214), 320, Palette.Glow.WithAlpha(130), 12);
        }, outline: 12, depth: 12);

        // Without a broad ground, the letters' own outline is lost in the small sizes.
        pen.Twice(Middle, () => pen.Fill(Shapes.Oval(49, 131, 56, 79), Palette.Plum));
        pen.Place(Middle, 188, () => LogoArt.Draw(pen, "oo"), 0.187f);
    }
}
