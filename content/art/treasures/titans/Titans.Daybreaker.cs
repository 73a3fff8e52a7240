/*
 * Builds the titan Daybreaker, whose parts are painted from back to front by the methods that its
 * public field hands to TitanArt. The tail and the clock belong to the body and so breathe, lean
 * and rise with it, while the jaw follows the head. Only the head is told about sleep, which
 * changes nothing but its eyes. One wing method serves both arms, with the side as its argument.
 */
namespace Tessaroon.Art;

public static partial class Titans
{
    private static readonly SKColor Plume = SKColor.Parse("#FFF0CC"), Beak = Palette.Orange;

    /// <summary>The titan of light, a cockerel.</summary>
    public static readonly TitanArt Daybreaker = new("Daybreaker", Element.Light,
        new(250, 585, DayBody), new(250, 300, DayHead), new(250, 300, DayJaw),
        new(132, 330, pen => DayWing(pen, -1)), new(368, 330, pen => DayWing(pen, 1)));

    private static void DayBody(Pen pen)
    {
        // The list goes from the outermost feathers to the middle one, so that each pair overlaps
        // the pair outside it. Feather 0 is upright at scale 1.16, with its tip near y 10;
        // feathers -4 and 4 lean 60 degrees at scale 0.8. Even numbers are gold; the test against
        // 0 also works for negative ones, where -3 % 2 gives -1.
        foreach (var i in new[] { -4, 4, -3, 3, -2, 2, -1, 1, 0 })
        {
            pen.Place(250, 400, () =>
                pen.Body("M-26 -120C-50 -220 -36 -290 0 -336C36 -290 50 -220 26 -120Z", i % 2 == 0 ? Palette.Gold : Palette.Red, () =>
                pen.Seam("M0 -290V-120", 4), depth: 10), 1.16f - 0.09f * Math.Abs(i), i * 15);
        }
        foreach (var side in new[] { -1, 1 })
        {
            pen.Body(TitanShapes.Side(side, Shapes.Rope(26, "M196 510V560")), Beak, depth: 7);
            pen.Body(TitanShapes.Side(side, Shapes.Soft(9, "M182 548L210 548L232 574L224 588L200 580L190 590L172 580L144 590L134 578Z")),
                Beak, depth: 7);
        }

        pen.Body("M250 250C350 250 408 336 404 424C400 506 342 544 250 544S100 506 96 424C92 336 150 250 250 250Z", Plume, () =>
        {
            for (var row = 0; row < 5; row++)
            {
                for (var column = 0; column < 7; column++)
                {
                    // Odd rows shift by 27, half the column step of 54, so the arcs interlock. Row
                    // 1 runs from x 115 to 439, past the body's edge near 404, where Body cuts it
                    // off.
                    pen.Place(88 + column * 54 + row % 2 * 27, 372 + row * 36, () =>
                        pen.Line("M-20 -6C-14 12 14 12 20 -6", 4.5f, Palette.Mix(Plume, Palette.Orange, 0.5f)));
                }
            }
        }, depth: 17);
        // The cords end at (220, 380) and (280, 380), about 63.5 from the clock's centre and so
        // just under its case of radius 64, which is drawn afterwards.
        pen.Body(Shapes.Rope(10, "M150 312C176 350 204 370 220 380M350 312C324 350 296 370 280 380"),
            Palette.DarkWood, outline: 4, depth: 3);
        AlarmClock(pen);
    }

    private static void AlarmClock(Pen pen)
    {
        foreach (var side in new[] { -1, 1 }) pen.Body(TitanShapes.Side(side, Shapes.Oval(208, 378, 24, 20)), Palette.Gold, depth: 6);
        pen.Body(Shapes.Oval(250, 436, 64), Palette.Red, depth: 12);
        pen.Body(Shapes.Oval(250, 436, 46), Palette.Light(Palette.Cream, 0.6f), () =>
        {
            // The counter stands for hours of 30 degrees, so steps of 3 give marks at 0, 90, 180
            // and 270.
            for (var i = 0; i < 12; i += 3) pen.Place(250, 436, () => pen.Line("M0 -38V-32", 6, Palette.Wood), degrees: i * 30);
        }, depth: 6);
        pen.Line("M250 436V406M250 436L234 452", 8);
        pen.Dot(250, 436, 7, Palette.Red);
    }

    /// <summary>
    /// The upper beak on the head comes down to y 292 and covers most of this. Asleep, the jaw
    /// rises by 28 to 40, which lifts the lower tip from 318 to 290 or less, and the beak looks
    /// closed; the red lobes still hang out below.
    /// </summary>
    private static void DayJaw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.Body(TitanShapes.Side(side, "M222 286C202 300 196 346 216 356C240 360 250 320 248 290Z"), Palette.Red, depth: 8);
        pen.Body("M176 206H324C326 262 292 316 250 318S174 262 176 206Z", Palette.Shade(Beak, 0.14f), depth: 10);
        pen.Body("M192 200H308C308 250 282 290 250 292S192 250 192 200Z", SKColor.Parse("#6E1F33"), () =>
            pen.Body(Shapes.Oval(250, 296, 34, 34), Palette.Tongue, () =>
                pen.Seam("M250 270V300"), outline: 4, depth: 6), depth: 0);
    }

    private static void DayHead(Pen pen, bool isAsleep)
    {
        pen.Body("M176 116C140 106 142 66 170 62C158 30 196 14 212 36C216 0 262 -10 274 24C296 2 334 18 326 50C358 50 366 92 334 110Z",
            Palette.Red, () =>
            pen.Seam("M188 104C180 92 180 84 184 76M236 98C232 76 232 66 238 52M286 98C290 84 292 74 298 64", 4), depth: 12);
        pen.Body(TitanShapes.Shaggy(250, 196, 122, 98, 18, 15, 6), Palette.Gold, depth: 13);
        pen.Body("M250 92C322 92 356 134 356 184C356 238 312 262 250 262S144 238 144 184C144 134 178 92 250 92Z", Plume, depth: 12);
        // Opposite slants lower both lids towards the beak, which gives the stern look. The sizes
        // and lid heights differ, so the face is deliberately uneven: this lid ends at y 135.4,
        // the other at 149.7.
        TitanShapes.Eye(pen, 196, 164, 42, Palette.Red, Plume, 0.16f, 16, isAsleep);
        TitanShapes.Eye(pen, 306, 166, 34, Palette.Red, Plume, 0.26f, -16, isAsleep);
        pen.Body(Shapes.Rope(17, "M146 112L224 134"), Palette.Orange, depth: 5);
        pen.Body(Shapes.Rope(17, "M354 114L284 134"), Palette.Orange, depth: 5);
        pen.Body(
            "M250 186C294 186 338 206 342 226C338 246 306 244 284 254C268 262 258 280 250 292C242 280 232 262 216 254" +
            "C194 244 162 246 158 226C162 206 206 186 250 186Z", Beak, () =>
        {
            pen.Dot(222, 216, 7);
            pen.Dot(278, 216, 7);
        }, depth: 12);
        pen.Shine(208, 202, 16, 5, -14);
    }

    private static void DayWing(Pen pen, int side)
    {
        // The feathers go from the outer to the inner one, each over the last, and the wing then
        // covers their roots.
        foreach (var (data, colour) in new[]
        {
            ("M60 420C24 460 2 506 12 546C44 544 80 500 92 440Z", Palette.Red),
            ("M76 430C50 480 40 532 58 568C94 552 112 500 112 440Z", Palette.Orange),
            ("M98 430C92 480 98 530 120 558C146 530 150 470 138 420Z", Palette.Gold),
        })
        {
            pen.Body(TitanShapes.Side(side, data), colour, depth: 11);
        }
        pen.Body(TitanShapes.Side(side,
            "M150 296C104 286 56 330 42 390C34 424 36 446 52 460C70 456 76 444 82 452C96 468 108 456 114 450C128 460 144 448 148 430" +
            "C166 384 176 324 150 296Z"), Plume, () =>
            pen.Line(TitanShapes.Side(side,
                "M74 366C80 380 94 380 100 366M106 392C112 406 126 404 130 390M62 410C68 422 82 422 88 410M104 336" +
                "C110 350 126 348 130 334"), 4.5f, Palette.Mix(Plume, Palette.Orange, 0.5f)), depth: 14);
    }
}
