namespace Tessaroon.Art;

/// <summary>What a guide points with, and the picture behind its first words.</summary>
[PictureSet("guide")]
public static class GuideArt
{
    /// <summary>The icon, fine enough for twice its size.</summary>
    public static readonly Drawing Glove = Icons.Hand.Drawing with { Name = "Glove", Density = 2.5f };

    /// <summary>Lies 14 units beyond the mask's square hole. Its ring hides all of the hole's edge, also at the corners.</summary>
    public static readonly Drawing Hole = new(148, 148, 56, pen =>
    {
        var ring = Shapes.Rect(10, 10, 128, 128, 30);
        pen.Line(ring, 18);
        pen.Line(ring, 9, Palette.Gold);
    });

    public static readonly Drawing Glow = new(140, 140, 60, pen =>
    {
        var ring = Shapes.Rect(16, 16, 108, 108, 38);
        pen.Line(ring, 30, Palette.Gold.WithAlpha(70));
        pen.Line(ring, 18, Palette.Gold);
        pen.Line(ring, 6, SKColors.White);
    });

    /// <summary>Two layers: the title's city before its heroes are up, and a thin veil that sets the words off from it.</summary>
    [PictureSet("ui_guide_scene_step_002")]
    public static IEnumerable<Drawing> Sunrise() =>
    [
        TitlePicture.BeforeBreakfast with { Name = "UI_guide_scene_step_002" },
        new Drawing(16, 16, pen => pen.Canvas.DrawColor(Palette.Plum.WithAlpha(30))) { Name = "UI_guide_scene_step_002_1" },
    ];
}
