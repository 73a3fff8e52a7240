namespace Tessaroon.Art;

/// <summary>
/// The letters of the logo as strokes: the base line is y 0, small letters are 150 high. Thin in the run, they are
/// widened afterwards, which makes uprights heavier than cross strokes.
/// </summary>
public static class LogoLetters
{
    private const float Stroke = 32, Wider = 1.25f, Corner = 9;

    private static readonly Dictionary<char, (float Width, string Strokes)> Glyphs = new()
    {
        ['T'] = (116, "M9,-194 H107 M58,-194 V-9"),
        ['e'] = (88, "M16,-72 H72 C74,-112 64,-138 44,-138 C24,-138 16,-114 16,-76 C16,-36 26,-16 48,-16 C60,-16 69,-21 79,-35"),
        ['s'] = (80,
            "M71,-119 C64,-132 55,-138 42,-138 C27,-138 17,-128 17,-111 C17,-93 29,-85 41,-78 C55,-70 64,-60 63,-44 " +
            "C61,-26 51,-16 37,-16 C24,-16 15,-22 8,-36"),
        ['a'] = (88,
            "M12,-115 C20,-131 30,-138 44,-138 C62,-138 71,-124 71,-102 V-9 M43,-80 C26,-80 16,-68 16,-48 C16,-28 26,-16 43,-16 " +
            "C60,-16 71,-28 71,-48 C71,-68 60,-80 43,-80Z"),
        ['r'] = (68, "M16,-9 V-147 M16,-74 C18,-110 34,-136 68,-130"),
        ['n'] = (88, "M16,-9 V-147 M16,-74 C18,-112 32,-136 50,-136 C66,-136 72,-120 72,-96 V-9"),
        ['o'] = (88, "M44,-138 C26,-138 16,-114 16,-77 C16,-40 26,-16 44,-16 C62,-16 72,-40 72,-77 C72,-114 62,-138 44,-138Z"),
    };

    public static float Width(char letter) => Glyphs[letter].Width * Wider;

    /// <summary>A slimmer stroke with a round seam all around: heavy letters with soft corners.</summary>
    public static SKPath Outline(char letter)
    {
        using var nib = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = Stroke - 2 * Corner, StrokeJoin = SKStrokeJoin.Round };
        using var strokes = Shapes.Svg(Glyphs[letter].Strokes);
        using var core = nib.GetFillPath(strokes, 8).Simplify();
        using var seam = Shapes.Thick(core, 2 * Corner);
        var body = core.Op(seam, SKPathOp.Union);
        body.Transform(SKMatrix.CreateScale(Wider, 1));
        return body;
    }
}
