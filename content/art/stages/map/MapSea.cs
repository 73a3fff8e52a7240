/*
 * Draws the two ornaments of the sea straight onto the pen that the land is painted with. Both are
 * built from back to front, so later shapes hide the joints of earlier ones. The whale has fixed
 * measures around its base point, while the compass grows with its size.
 */
namespace Tessaroon.Art;

/// <summary>What fills the empty corners of a map.</summary>
public static class MapSea
{
    /// <summary>A sleeping whale. The base point is on the water line below its middle.</summary>
    public static void Whale(Pen pen, float x, float y, Mood mood)
    {
        pen.Place(x, y, () =>
        {
            var skin = Palette.Mix(mood.Sea, Palette.Night, 0.45f);
            pen.Fill(Shapes.Oval(new(4, 6), 150, 30), mood.Shallow.WithAlpha(170));
            pen.Shaded(Shapes.Svg(
                "M84,2 C104,-20 108,-44 100,-66 C84,-74 70,-88 72,-104 C92,-106 106,-96 112,-84 C120,-98 136,-106 154,-100 " +
                "C152,-80 138,-68 124,-64 C130,-36 126,-14 116,4Z"), skin, 8);
            // The body comes after the tail and hides where the two meet.
            using var body = Shapes.Svg("M-124,4 C-136,-60 -92,-98 -34,-96 C30,-94 62,-50 84,4Z");
            pen.Shaded(body, skin, 8);
            pen.Fill(Shapes.Svg("M-119,2 C-112,-24 -60,-22 -18,2Z"), Palette.Light(skin, 0.6f));
            pen.Line(Shapes.Svg("M-92,-42 C-86,-32 -74,-32 -68,-42"), 8);
            using var cap = Shapes.Svg(
                "M-108,-70 C-104,-128 -50,-150 6,-134 C28,-126 34,-104 30,-88 C18,-104 -4,-108 -14,-98 C-44,-100 -78,-94 -108,-70Z");
            pen.Fill(cap, Palette.Violet);
            // The stripes are longer than the cap and are cut off at its edge. They also cover the
            // inner half of an outline, so the cap is outlined only afterwards.
            pen.Inside(cap, () =>
            {
                pen.Line(Shapes.Svg("M-78,-60 C-80,-100 -66,-124 -44,-150 M-34,-80 C-32,-110 -20,-126 0,-150"), 15, Palette.Gold);
            });
            pen.Line(cap, 8);
            pen.Line(Shapes.Svg("M-108,-68 C-80,-92 -46,-100 -12,-97"), 26);
            // The cream stroke is 12 narrower than the one below it, which leaves a rim of 6 on
            // either side.
            pen.Line(Shapes.Svg("M-108,-68 C-80,-92 -46,-100 -12,-97"), 14, Palette.Cream);
            pen.Ball(new(32, -82), 15, Palette.Cream);
            // The waves come last, so that the whale lies in the water and not on it.
            pen.Line(Shapes.Svg("M-160,8 C-140,-4 -120,16 -98,6 C-60,-6 -40,16 0,6 C40,-6 60,16 98,6 C118,-2 134,12 156,4"),
                10, SKColors.White);
        });
    }

    /// <summary>A compass as old maps have it, around its middle.</summary>
    public static void Compass(Pen pen, float x, float y, float size)
    {
        // Degrees run clockwise from the top, as y points downwards: 0 is straight up, 90 to the
        // right.
        SKPoint At(float degrees, float far)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new(x + sin * far * size, y - cos * far * size);
        }
        pen.Shaded(Shapes.Oval(x, y, 0.74f * size), Palette.Wood, 9);
        pen.Shaded(Shapes.Oval(x, y, 0.58f * size), Palette.Parchment, 6);
        for (var way = 0; way < 360; way += 90)
        {
            var colour = way == 0 ? Palette.Red : Palette.Cream;
            // Each point of the star is two triangles that share the line from middle to tip, one
            // lighter and one darker, which makes it look folded.
            pen.Shaded(Shapes.Polygon(new(x, y), At(way - 45, 0.2f), At(way, 1)), Palette.Light(colour, 0.2f), 7);
            pen.Shaded(Shapes.Polygon(new(x, y), At(way + 45, 0.2f), At(way, 1)), Palette.Shade(colour, 0.22f), 7);
        }
        pen.Ball(new(x, y), 0.11f * size, Palette.Gold);
    }
}
