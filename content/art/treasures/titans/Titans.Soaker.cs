/*
 * Builds the titan Soaker, who sits in a bathtub that is part of the body, so tub, foam and duck
 * lean and breathe along. The public field joins the painting methods to their pivots for
 * TitanArt, which moves the canvas into the pose and lets them paint at fixed coordinates. The
 * lamp hangs from the head and follows its turns. Sleep reaches only the head, where it closes the
 * eyes; the lamp keeps glowing.
 */
namespace Tessaroon.Art;

public static partial class Titans
{
    private static readonly SKColor Deep = SKColor.Parse("#3F8FE0"), Coral = SKColor.Parse("#F2704E"), Enamel = SKColor.Parse("#FBF4EA");

    /// <summary>The titan of water, in a bathtub.</summary>
    public static readonly TitanArt Soaker = new("Soaker", Element.Water,
        new(250, 585, SoakerBody), new(250, 285, SoakerHead), new(250, 285, SoakerJaw),
        new(126, 335, pen => SoakerArm(pen, -1)), new(374, 335, pen => SoakerArm(pen, 1)));

    private static void SoakerBody(Pen pen)
    {
        pen.Body("M112 440C84 330 150 262 250 262S416 330 388 440Z", Deep, () =>
        {
            pen.Fill("M170 460C160 370 200 326 250 326S340 370 330 460Z", Palette.Light(Deep, 0.65f));
            pen.Seam("M184 372C220 386 280 386 316 372M176 402C220 416 280 416 324 402", 4);
        }, depth: 16);
        // The feet come before the tub, whose bottom at y 560 covers their upper part.
        foreach (var side in new[] { -1, 1 })
        {
            pen.Body(TitanShapes.Side(side, "M112 536C90 536 84 560 92 574C104 590 150 590 158 572C162 552 140 532 112 536Z"),
                Palette.Gold, depth: 8);
        }
        pen.Body(Shapes.Puffs((92, 404, 24), (124, 394, 30), (166, 402, 24), (204, 396, 28), (246, 404, 24),
            (284, 396, 27), (322, 404, 23), (362, 396, 28), (404, 402, 26)), SKColors.White, depth: 9);
        // The duck sits between foam and tub: its lower edge at y 412 ends up 8 below the top of
        // the rim, so it seems to float inside.
        Duck(pen);
        // The tub starts at y 420 and hides the end of the torso at 440. The shade inside it runs
        // down to 600 and depends on Body to cut it at the tub's outline.
        pen.Body("M66 420H434C436 500 404 560 250 560S64 500 66 420Z", Enamel, () =>
        {
            pen.Fill("M60 470C140 520 360 520 440 470V600H60Z", Palette.Shade(Enamel, 0.13f));
            pen.Line("M94 452C98 474 106 490 116 500", 11, SKColors.White);
        }, depth: 16);
        // The rim spans y 404 to 438 and so covers the tub's straight upper edge; it has to follow
        // the tub.
        pen.Body(Shapes.Rect(44, 404, 412, 34, 17), Enamel, depth: 9);
        foreach (var (x, y, r) in new[] { (176, 496, 15), (206, 520, 9), (318, 508, 12) })
            pen.Body(Shapes.Oval(x, y, r), Palette.Light(Palette.Water, 0.5f), outline: 4, depth: 5);
    }

    private static void Duck(Pen pen)
    {
        pen.Body("M316 402C306 380 330 374 340 376C352 372 392 372 392 358C406 376 400 404 384 412H330Z", Palette.Gold, depth: 7);
        pen.Body(Shapes.Soft(3, "M306 354L288 360L306 370Z"), Palette.Orange, outline: 4, depth: 3);
        pen.Body(Shapes.Oval(326, 354, 25), Palette.Gold, depth: 7);
        pen.Dot(318, 350, 5);
        pen.Seam("M352 388C364 396 376 392 380 384", 4);
    }

    /// <summary>
    /// The head's lower edge lies at about y 236 in the middle. Asleep, the mouth's floor moves
    /// from 310 to about 276, so some 40 stay open, more than with a smaller mouth. At the widest
    /// drop of 44 the mouth's top reaches 234 and is still hidden.
    /// </summary>
    private static void SoakerJaw(Pen pen)
    {
        pen.Body("M112 200H388C412 270 372 344 250 344S88 270 112 200Z", Palette.Light(Deep, 0.55f), depth: 14);
        pen.Body("M132 190H368C384 250 350 310 250 310S116 250 132 190Z", SKColor.Parse("#5B2350"), () =>
            pen.Body(Shapes.Oval(250, 316, 76, 36), Palette.Tongue, () =>
                pen.Seam("M250 290V330"), outline: 4, depth: 8), depth: 0);
        // The tips of the outer teeth, at y 226, are tucked behind the head at rest and come out
        // only as the jaw drops by about 20.
        TitanShapes.Teeth(pen, "M140 272L150 226L172 290Z");
        TitanShapes.Teeth(pen, "M180 298L194 256L212 308Z");
        TitanShapes.Teeth(pen, "M288 308L306 256L320 298Z");
        TitanShapes.Teeth(pen, "M328 290L350 226L360 272Z");
    }

    private static void SoakerHead(Pen pen, bool isAsleep)
    {
        // The glow shares its centre with the lamp and comes first, so that it lies behind the
        // lamp and its stalk.
        pen.Glow(352, 62, 78, Palette.Gold, 220);
        pen.Body(Shapes.Rope(13, "M250 104C246 30 306 -8 348 24"), Deep, depth: 5);
        pen.Body(Shapes.Oval(352, 62, 29), SKColor.Parse("#FFF0A0"), () =>
            pen.Line("M344 52C336 66 344 74 352 70C360 74 368 66 360 52", 4, Palette.Orange), depth: 9);
        // The cap spans y 22 to 44 and hides the joint between the stalk's end at 24 and the
        // lamp's top at 33.
        pen.Body(Shapes.Rect(336, 22, 32, 22, 6), Palette.Gold, depth: 5);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Body(TitanShapes.Side(side, Shapes.Soft(8, "M118 170L52 128L64 168L34 190L66 210L56 246L124 226Z")), Coral, () =>
                pen.Line(TitanShapes.Side(side, "M118 184L68 152M116 198L56 192M118 212L74 230"), 4), depth: 9);
        }
        TitanShapes.Teeth(pen, "M150 232H182L166 270Z");
        TitanShapes.Teeth(pen, "M216 226H244L230 254Z");
        TitanShapes.Teeth(pen, "M262 226H288L276 252Z");
        TitanShapes.Teeth(pen, "M318 232H350L336 272Z");
        // Two ovals of radius 52 are joined to the face before painting, so one outline runs
        // around all three without lines between them. The eyes below, of radius 38, sit on these
        // bulges; move them together.
        pen.Body(
            Shapes.Svg(
            "M250 104C342 104 398 140 400 198C400 234 384 250 362 250C320 232 180 232 138 250C116 250 100 234 100 198" +
            "C102 140 158 104 250 104Z")
            .And(Shapes.Oval(168, 128, 52)).And(Shapes.Oval(332, 128, 52)), Deep, () =>
        {
            foreach (var (x, y, r) in new[] { (250, 132, 12), (226, 152, 8), (276, 154, 9),
                (122, 206, 10), (376, 210, 10), (144, 222, 6), (356, 226, 7) })
            {
                pen.Dot(x, y, r, Palette.Shade(Deep, 0.22f));
            }
            pen.Dot(222, 204, 8);
            pen.Dot(278, 204, 8);
        }, depth: 14);
        // The lids end at y 110.8 here and at about 123 on the other eye, which looks sleepier.
        TitanShapes.Eye(pen, 168, 126, 38, Palette.Gold, Deep, 0.3f, 15, isAsleep);
        TitanShapes.Eye(pen, 332, 126, 38, Palette.Gold, Deep, 0.46f, -10, isAsleep);
    }

    private static void SoakerArm(Pen pen, int side)
    {
        pen.Body(TitanShapes.Side(side, Shapes.Rope(58, "M126 338C84 346 62 382 66 432")), Coral, () =>
            pen.Line(TitanShapes.Side(side, "M62 330L104 386M30 400L104 408"), 5), depth: 12);
        // The small half of the claw comes first, so the large half covers its root.
        pen.Body(TitanShapes.Side(side, "M122 492C160 492 176 530 150 572C142 584 134 580 134 570C132 550 120 540 100 540Z"),
            Coral, depth: 10);
        pen.Body(TitanShapes.Side(side,
            "M64 420C120 418 142 456 130 500C116 504 104 512 98 526L108 540L92 546L98 562L80 564C82 574 84 580 76 582C26 584 4 544 8 490" +
            "C12 446 34 422 64 420Z"), Coral, () =>
        {
            // The spots go through Side like the claw itself; without it they would miss the right
            // claw.
            foreach (var (x, y, r) in new[] { (26f, 470f, 9f), (46f, 452f, 6f), (22f, 500f, 6f) })
                pen.Fill(TitanShapes.Side(side, Shapes.Oval(x, y, r)), Palette.Light(Coral, 0.5f));
        }, depth: 15);
    }
}
