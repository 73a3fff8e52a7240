/*
 * Paints the mountain freehand as flat shapes on the site's body pen, and only then sets door,
 * anvil and ore on the ground before it. The crater, its gleam and its smoke share the spot around
 * (0, -170), so they have to move together.
 */
namespace Tessaroon.Art;

/// <summary>A forge in a mountain that smokes.</summary>
public static class ForgePlace
{
    private static readonly SKColor Rock = SKColor.Parse("#8A6E86");

    public static void Draw(Site site)
    {
        // The mountain is no block, so its shadow is cast by a circle of about its size.
        site.Shadow(Solids.Circle(0, 0, 46), 90);
        var pen = site.Body;
        using var body = Shapes.Svg(
            "M-132,18 L-104,-40 L-84,-52 L-62,-128 L-40,-172 L-14,-162 L16,-168 L42,-176 L64,-124 L82,-96 L98,-36 L130,16 L70,42 L-60,44Z");
        pen.Shaded(body, Rock, 4);
        // The three facets reuse corners of the body; whoever moves a corner there must move it
        // here too.
        pen.Fill(Shapes.Svg("M42,-176 L64,-124 L82,-96 L98,-36 L130,16 L70,42 L30,40 L52,-10 L26,-60 L44,-110Z"),
            Palette.Shade(Rock, 0.34f));
        pen.Fill(Shapes.Svg("M-40,-172 L-62,-128 L-84,-52 L-58,-74 L-36,-118 L-26,-164Z"), Palette.Light(Rock, 0.4f));
        pen.Fill(Shapes.Svg("M-104,-40 L-132,18 L-100,26 L-78,-12 L-84,-52Z"), Palette.Light(Rock, 0.25f));
        // The facets have painted over the inner half of the outline, so it is drawn once more.
        pen.Line(body, 4);
        using var lava = Shapes.Svg(
            "M-42,-170 C-20,-150 20,-150 44,-174 C40,-140 34,-136 30,-120 C28,-100 16,-102 14,-118 C10,-132 2,-130 0,-112 " +
            "C-2,-76 -18,-76 -18,-104 C-18,-130 -34,-130 -42,-170Z");
        pen.Shaded(lava, Palette.Fire, 4);
        pen.Fill(Shapes.Svg("M-34,-164 C-14,-148 18,-148 36,-166 C26,-138 6,-142 -6,-126 C-18,-138 -28,-142 -34,-164Z"), Palette.Glow);
        site.Air.Gleam(new(0, -168), 110, Palette.Orange, 170);
        site.Smoke(new(0, -180), 1.9f, SKColor.Parse("#C9AFC0"));

        var door = site.Card(12, 24, 2, 60, 60);
        door.Mouth(30, 34, 34, Palette.Orange, Palette.Light(Palette.Stone, 0.3f));
        site.Anvil(46, 30, 1.4f);
        site.Ore(-16, 50, 10, Palette.Slate, Palette.Gold);
    }
}
