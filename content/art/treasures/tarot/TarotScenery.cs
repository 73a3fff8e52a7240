/*
 * Paints the backdrop of a card picture with a pen, in the card's own coordinates. Night, Dawn and
 * Day lay a two-colour gradient through Sky; Night then adds stars and Day adds clouds. Hill,
 * Roofs and Figure put single things in front. Nothing is kept between calls, so their order alone
 * decides what covers what, and a sky has to come first.
 */
namespace Tessaroon.Art;

/// <summary>Skies, hills and roofs behind the cards' motifs.</summary>
public static class TarotScenery
{
    public static void Sky(Pen pen, string top, string bottom)
    {
        // The blend runs from y 20 to y 300; Clamp holds the top colour above it and the bottom
        // colour below.
        using var shader = SKShader.CreateLinearGradient(new(0, 20), new(0, 300),
            [SKColor.Parse(top), SKColor.Parse(bottom)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        // This fills the whole current clip and so covers whatever was painted there before.
        pen.Canvas.DrawPaint(paint);
    }

    public static void Night(Pen pen)
    {
        Sky(pen, "#2C2F66", "#7A63B8");
        foreach (var (x, y, size) in new[] { (52, 110, 6), (84, 66, 8),
            (206, 118, 7), (176, 56, 5), (60, 176, 5), (214, 186, 6), (118, 52, 5) })
        {
            pen.Twinkle(x, y, size, SKColor.Parse("#FFF0B0"));
        }
    }

    public static void Dawn(Pen pen) => Sky(pen, "#F2709C", "#FFD98A");

    public static void Day(Pen pen)
    {
        Sky(pen, "#4FB3E8", "#D6F1F2");
        Cloud(pen, 66, 112, 0.8f);
        Cloud(pen, 204, 84, 0.65f);
    }

    private static void Cloud(Pen pen, float x, float y, float scale) => pen.Place(x, y, () =>
        pen.Fill(Shapes.Puffs((-34, 4, 17), (-12, -8, 22), (16, -4, 20), (38, 6, 14), (0, 8, 20)), SKColors.White.WithAlpha(225)), scale);

    public static void Hill(Pen pen, string data, SKColor colour) => pen.Body(data, colour, outline: 5, depth: 8);

    /// <summary>Dark houses with lit windows along the given ground line.</summary>
    public static void Roofs(Pen pen, float ground, SKColor colour)
    {
        foreach (var (x, width, height, lit) in new[] { (14f, 62f, 70f, true),
            (66f, 50f, 44f, false), (150f, 46f, 48f, true), (188f, 64f, 78f, true) })
        {
            // With the ground at 300, the first house has its eaves at 261.5, its ridge at (45,
            // 230) and its window from y 266.4 to 283.4.
            var eaves = ground - height * 0.55f;
            var house = Shapes.Polygon(new(x, ground), new(x, eaves),
                new(x + width / 2, ground - height), new(x + width, eaves), new(x + width, ground));
            pen.Body(Shapes.Soft(3, house), colour, outline: 4, depth: 4);
            // The window is 17 high and starts at 0.48 of the height, so a lit house must be
            // taller than about 35 to keep it above the ground.
            if (lit) pen.Body(Shapes.Rect(x + width / 2 - 7, ground - height * 0.48f, 14, 17, 4), Palette.Gold, outline: 3, depth: 0);
        }
    }

    /// <summary>A figure of the people kit, feet on the given point.</summary>
    public static void Figure(Pen pen, Person who, Move move, float time, float x, float y, float scale, bool left = false) =>
        new Figure(who).Stand(pen.Canvas, move.At(time), x, y, scale, left);
}
