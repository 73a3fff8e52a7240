/*
 * Draws a land for each element, a platform of two steps and a burst of light. Each is drawn
 * around its own 0 0, by which it is placed, so coordinates run negative to the left and upwards.
 * Land builds its scenery from a single colour, and Step builds one round step of the platform.
 * Lands follows the order of Enum.GetValues, so an element's place in the array depends on its
 * value.
 */
namespace Tessaroon.Art;

/// <summary>Where a hero is admired: the colour of the element, the roofs of the city, a round platform.</summary>
[PictureSet("herostage")]
public static class HeroStage
{
    private const int Width = 1020;

    /// <summary>Light and land of each element, placed by the middle of the ground.</summary>
    public static readonly Drawing[] Lands =
    [
        .. Enum.GetValues<Element>().Select(each =>
            Drawing.Around(new(-Width / 2, -800, Width / 2, 280), pen => Land(pen, Palette.Of(each)), $"{each}") with { Density = 1 }),
    ];

    /// <summary>Placed by the middle of its upper side.</summary>
    public static readonly Drawing Platform = Drawing.Around(new(-360, -64, 380, 222), pen =>
    {
        pen.Fill(Shapes.Oval(10, 128, 366, 90), Palette.Plum.WithAlpha(80));
        // The wider step comes first, so that the upper one stands on it: the upper side ends at
        // 26, just below the lower step's top at 22.
        Step(pen, 336, 74, 22, 106, Palette.Wood);
        Step(pen, 262, 58, 0, 26, Palette.Gold);
        pen.Fill(Shapes.Oval(0, 0, 226, 46), Palette.Light(Palette.Cream, 0.5f));
    });

    /// <summary>The burst behind something new: rays, rings and sparks.</summary>
    public static readonly Drawing Splendour = Drawing.Around(new(-470, -470, 470, 470), pen =>
    {
        pen.Glow(0, 0, 420, Palette.Light(Palette.Gold, 0.6f), 245);
        pen.FadingOut(0, 0, 470, 0.5f, () => pen.Rays(0, 0, 560, 14, Palette.WarmWhite.WithAlpha(150), 8));
        pen.Line(Shapes.Oval(0, 0, 300), 9, Palette.WarmWhite.WithAlpha(190));
        pen.Line(Shapes.Oval(0, 0, 356), 5, Palette.WarmWhite.WithAlpha(120));
        for (var i = 0; i < 14; i++)
        {
            // Sparks alternate between the two rings, large at 300 and small at 356; the even
            // count keeps two equal ones from meeting where the circle closes. They stand 360 /
            // 14, about 25.7 degrees, apart: the first at 12, the second at 37.7.
            var (height, size) = i % 2 == 0 ? (-300, 34) : (-356, 20);
            pen.Place(0, 0, () => pen.Twinkle(0, height, size), degrees: 12 + i * 360f / 14);
        }
    }) with { Density = 1 };

    private static void Land(Pen pen, SKColor colour)
    {
        pen.Sunburst(0, -Width * 0.3f, colour);
        pen.Glow(0, -Width * 0.3f, Width * 0.62f, Palette.Light(colour, 0.75f), 230);
        var roofs = Palette.Mix(colour, Palette.Night, 0.26f).WithAlpha(170);
        pen.Fill("M-540 60V-226L-466 -282L-392 -226V-150H-372V-196L-300 -252L-228 -196V60Z", roofs);
        pen.Fill("M540 60V-216L452 -290L364 -216V-240H336V-186L286 -146V60Z", roofs);
        foreach (var (x, y) in new[] { (-316, -150), (412, -96) })
            pen.Fill(Shapes.Rect(x, y, 30, 38, 7), Palette.Light(Palette.Gold, 0.3f).WithAlpha(90));
        // The ground comes after the roofs and hides their lower ends. The second oval's top lies
        // about 20 units lower, at -71 against -92, which leaves a rim of the first along the
        // horizon.
        pen.Fill(Shapes.Oval(0, Width * 0.33f, Width * 0.86f, Width * 0.42f), Palette.Mix(colour, Palette.Night, 0.5f));
        pen.Fill(Shapes.Oval(0, Width * 0.345f, Width * 0.84f, Width * 0.415f), Palette.Mix(colour, Palette.Night, 0.38f));
    }

    private static void Step(Pen pen, float radiusX, float radiusY, float top, float height, SKColor colour)
    {
        // Both ovals belong to the side, so that its lower edge is round; the top is painted
        // afterwards and covers the upper one.
        var side = Shapes.Rect(-radiusX, top, 2 * radiusX, height, 0)
            .And(Shapes.Oval(0, top + height, radiusX, radiusY))
            .And(Shapes.Oval(0, top, radiusX, radiusY));
        pen.Body(side, Palette.Shade(colour, 0.22f), outline: 6, depth: 8);
        pen.Body(Shapes.Oval(0, top, radiusX, radiusY), Palette.Light(colour, 0.22f), outline: 5, depth: 5);
    }
}
