namespace Tessaroon.Art;

public static partial class Theme
{
    /// <summary>The frame of a window: the city's roofs by night, left and right of the title.</summary>
    public static readonly Drawing Frame = new(620, 300, new SKRectI(230, 170, 230, 80), pen =>
        pen.Body(UiShape.Round(5, 5, 610, 290, 52), UiColour.Night, () =>
        {
            pen.Canvas.DrawColor(UiColour.Dusk, SKBlendMode.SrcOver);
            Roofs(pen, 20, 1);
            Roofs(pen, 600, -1);
            Mist(pen);
        }, outline: 7, depth: 8));

    /// <summary>The warm sheet in the frame, where everything else lies.</summary>
    public static readonly Drawing Paper = new(160, 160, 56, pen =>
        Recess(pen, UiShape.Round(4, 4, 152, 152, 36), UiColour.Cream, UiColour.Cream, Ink.Plum));

    /// <summary>The title's ribbon, laid over the upper edge of a window.</summary>
    public static readonly Drawing Ribbon = new(420, 132, new SKRectI(130, 60, 130, 60), pen =>
    {
        var back = Ink.Shade(UiColour.Orange, 0.28f);
        var shadow = UiShape.Round(54, 20, 312, 96, 14);
        pen.Ink.SoftShadow(shadow, 5, 110);
        pen.Body(UiShape.Soft(4, "M5 36H86V126H5L28 81Z"), back);
        pen.Body(UiShape.Soft(4, "M415 36H334V126H415L392 81Z"), back);
        pen.Body(UiShape.Soft(2, "M52 104H86V126Z"), Ink.Shade(back, 0.4f), depth: 0);
        pen.Body(UiShape.Soft(2, "M368 104H334V126Z"), Ink.Shade(back, 0.4f), depth: 0);
        pen.Body(UiShape.Round(50, 6, 320, 100, 14), UiColour.Orange, () =>
        {
            pen.Stroke("M40 20H380", 4, Ink.Light(UiColour.Orange, 0.5f));
            pen.Stroke("M40 91H380", 4, Ink.Light(UiColour.Orange, 0.5f));
        }, outline: 6, depth: 6);
    });

    /// <summary>Hides the feet of the houses, so that the frame's sides stretch in one colour.</summary>
    private static void Mist(UiPen pen)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 90), new(0, 165), [UiColour.Night.WithAlpha(0), UiColour.Night], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawPaint(paint);
    }

    private static void Roofs(UiPen pen, float x, float direction)
    {
        pen.Canvas.Save();
        pen.Canvas.Translate(x, 0);
        pen.Canvas.Scale(direction, 1);
        pen.Patch("M118 200V78L146 52L174 78V200Z", Ink.Mix(UiColour.Dusk, UiColour.Night, 0.4f));
        pen.Patch("M-20 200V74L10 44L40 74V200ZM62 200V60H74V40H88V60L112 84V200Z", Ink.Mix(UiColour.Dusk, UiColour.Night, 0.7f));
        pen.Patch("M24 200V92L52 66L80 92V200Z", UiColour.Night);
        foreach (var (left, top) in new[] { (44, 96), (138, 86), (90, 92) })
        {
            var window = UiShape.Round(left, top, 16, 20, 4);
            pen.Ink.Fill(window, UiColour.Gold);
        }
        pen.Canvas.Restore();
    }
}
