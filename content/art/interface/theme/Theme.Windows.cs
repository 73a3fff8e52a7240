using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

public static partial class Theme
{
    /// <summary>The frame of a window: the city's roofs by night, left and right of the title.</summary>
    public static readonly Drawing Frame = CreateFrame(isLit: true);

    /// <summary>The same when all are asleep: for a head that is so full that it would leave only slivers of the lit windows.</summary>
    public static readonly Drawing DarkFrame = CreateFrame(isLit: false);

    /// <summary>The warm sheet in the frame, where everything else lies.</summary>
    public static readonly Drawing Paper = new(160, 160, 56, pen =>
        Recess(pen, Shapes.Rect(4, 4, 152, 152, 36), Palette.Cream, Palette.Cream, Palette.Plum));

    /// <summary>The title's ribbon, laid over the upper edge of a window.</summary>
    public static readonly Drawing Ribbon = CreateRibbon(Palette.Orange);

    /// <summary>For titles whose own colours would drown in orange.</summary>
    public static readonly Drawing VioletRibbon = CreateRibbon(Palette.Shade(Palette.Violet, 0.5f));

    private static Drawing CreateFrame(bool isLit, [CallerMemberName] string name = "") =>
        new(620, 300, new SKRectI(230, 170, 230, 80), pen =>
            pen.Body(Shapes.Rect(5, 5, 610, 290, 52), Palette.Night, () =>
            {
                pen.Canvas.DrawColor(Palette.Dusk, SKBlendMode.SrcOver);
                Roofs(pen, 20, 1, isLit);
                Roofs(pen, 600, -1, isLit);
                Mist(pen);
            }, outline: 7, depth: 8), name);

    private static Drawing CreateRibbon(SKColor colour, [CallerMemberName] string name = "") =>
        new(420, 132, new SKRectI(130, 60, 130, 60), pen =>
        {
            var back = Palette.Shade(colour, 0.28f);
            var shadow = Shapes.Rect(54, 20, 312, 96, 14);
            pen.SoftShadow(shadow, 5, 110);
            pen.Body(Shapes.Soft(4, "M5 36H86V126H5L28 81Z"), back);
            pen.Body(Shapes.Soft(4, "M415 36H334V126H415L392 81Z"), back);
            pen.Body(Shapes.Soft(2, "M52 104H86V126Z"), Palette.Shade(back, 0.4f), depth: 0);
            pen.Body(Shapes.Soft(2, "M368 104H334V126Z"), Palette.Shade(back, 0.4f), depth: 0);
            pen.Body(Shapes.Rect(50, 6, 320, 100, 14), colour, () =>
            {
                pen.Line("M40 20H380", 4, Palette.Light(colour, 0.5f));
                pen.Line("M40 91H380", 4, Palette.Light(colour, 0.5f));
            }, outline: 6, depth: 6);
        }, name);

    /// <summary>Hides the feet of the houses, so that the frame's sides stretch in one colour.</summary>
    private static void Mist(Pen pen)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 90), new(0, 165),
            [Palette.Night.WithAlpha(0), Palette.Night], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawPaint(paint);
    }

    private static void Roofs(Pen pen, float x, float direction, bool isLit)
    {
        pen.Place(x, 0, () =>
        {
            pen.Canvas.Scale(direction, 1);
            pen.Fill("M118 200V78L146 52L174 78V200Z", Palette.Mix(Palette.Dusk, Palette.Night, 0.4f));
            pen.Fill("M-20 200V74L10 44L40 74V200ZM62 200V60H74V40H88V60L112 84V200Z", Palette.Mix(Palette.Dusk, Palette.Night, 0.7f));
            pen.Fill("M24 200V92L52 66L80 92V200Z", Palette.Night);
            if (!isLit) return;
            foreach (var (left, top) in new[] { (44, 96), (138, 86), (90, 92) })
            {
                var window = Shapes.Rect(left, top, 16, 20, 4);
                pen.Fill(window, Palette.Gold);
            }
        });
    }
}
