/*
 * Builds the titan Cinderbelly from painting methods that work in the titan's own 500 by 600
 * coordinates. The public field only stores them as delegates with their pivots; they run, and
 * read the colours, when a part is drawn. TitanArt paints body, jaw, head and arms in that order,
 * so the head hides the top of the jaw and the arms lie in front. Within a method, too, later
 * shapes cover earlier ones, so the order of calls is part of the picture.
 */
namespace Tessaroon.Art;

public static partial class Titans
{
    private static readonly SKColor Sallow = SKColor.Parse("#8CCB8E"), Stove = SKColor.Parse("#565A72"), Flush = SKColor.Parse("#F0906E");

    /// <summary>The titan of fire, with a stove as its body.</summary>
    public static readonly TitanArt Cinderbelly = new("Cinderbelly", Element.Fire,
        new(250, 585, CinderBody), new(250, 285, CinderHead), new(250, 285, CinderJaw),
        new(122, 325, pen => CinderArm(pen, -1)), new(378, 325, pen => CinderArm(pen, 1)));

    private static void CinderBody(Pen pen)
    {
        // Side -1 keeps a shape as given and side 1 turns x into 500 - x: the leg from 146 to 226
        // comes back from 274 to 354. These pairs precede the belly, which covers the tops of the
        // legs.
        foreach (var side in new[] { -1, 1 })
        {
            pen.Body(TitanShapes.Side(side,
                "M92 150C72 130 84 104 92 82C98 94 104 98 108 104C114 90 112 76 108 62C134 80 150 112 134 150Z"), Palette.Orange, () =>
                pen.Fill(TitanShapes.Side(side, "M100 152C96 134 106 128 110 112C120 124 128 134 122 152Z"), Palette.Gold));
            pen.Body(TitanShapes.Side(side, Shapes.Soft(4, "M90 160H136L160 330H108Z")), Stove, depth: 9);
            pen.Body(TitanShapes.Side(side, Shapes.Rect(80, 142, 66, 24, 8)), Palette.Light(Stove, 0.25f));
            pen.Body(TitanShapes.Side(side, Shapes.Rect(146, 510, 80, 50, 12)), Stove, depth: 9);
            pen.Body(TitanShapes.Side(side, "M122 586C116 556 138 540 164 540H228V586Z"), Palette.DarkWood, () =>
                pen.Line(TitanShapes.Side(side, "M110 576H240"), 5), depth: 9);
        }

        pen.Body("M250 240C345 240 408 300 410 400C412 495 360 552 250 552S88 495 90 400C92 300 155 240 250 240Z", Stove, () =>
        {
            pen.Seam("M80 325C160 350 340 350 420 325M88 478C160 512 340 512 412 478", 4);
            foreach (var (x, y) in new[] { (118, 360), (112, 400), (116, 440), (382, 360), (388, 400), (384, 440), (170, 522), (330, 522) })
            {
                // The light dot sits 1 up and left in the larger one, leaving a rim of 2 on the
                // left and 4 on the right. The positions for both halves are written out, not
                // mirrored, so this offset stays the same on either side.
                pen.Dot(x, y, 8);
                pen.Dot(x - 1, y - 1, 5, Palette.Light(Stove, 0.4f));
            }
        }, depth: 17);

        pen.Body(Shapes.Rect(150, 348, 200, 142, 46), Palette.Light(Stove, 0.25f), depth: 9);
        // The opening leaves a frame of 18 at the sides and 17 above and below. The flames end at
        // y 480, past its lower edge of 473, and rely on Body to cut them off there.
        pen.Body(Shapes.Rect(168, 365, 164, 108, 32), SKColor.Parse("#5A1E2E"), () =>
        {
            pen.Glow(250, 462, 120, Palette.Orange, 255);
            pen.Fill(
                "M160 480C160 440 184 436 186 402C204 414 210 430 214 440C226 424 230 404 224 384C254 396 268 420 268 442" +
                "C280 432 284 420 282 404C306 416 316 440 342 480Z", Palette.Fire);
            pen.Fill(
                "M186 480C188 456 204 456 210 440C222 452 226 456 236 452C248 444 246 432 246 424C262 438 264 448 268 460" +
                "C280 456 286 448 288 440C300 454 304 466 306 480Z", Palette.Gold);
        }, depth: 0);
        // The bars run from y 358 to 480, 7 beyond the opening at either end, and follow the fire
        // so that they stand in front of it.
        foreach (var x in new[] { 208, 250, 292 }) pen.Body(Shapes.Rect(x - 8, 358, 16, 122, 7), Stove, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(340, 404, 34, 22, 10), Palette.Gold, depth: 5);

        pen.Body("M128 268C160 300 340 300 372 268L390 300C340 346 160 346 110 300Z", Palette.Cream, () =>
            pen.Line("M140 260L130 340M176 260L172 350M214 260V350M250 260V350M286 260V350M324 260L328 350M360 260L370 340",
                13, Palette.Red), depth: 9);
    }

    /// <summary>
    /// The head's lower edge lies at about y 244 in the middle, and only what hangs below it shows.
    /// Asleep, with the jaw near -34, the floor of the mouth rises from 300 to 266, so a gap of
    /// about 22 stays open. At 44, the widest pose of a strike, the top of the mouth comes down to
    /// 240 and is still covered.
    /// </summary>
    private static void CinderJaw(Pen pen)
    {
        pen.Body("M150 205H350C376 240 366 306 338 322C300 342 200 342 162 322C134 306 124 240 150 205Z", Sallow, depth: 12);
        pen.Body(Shapes.Rect(168, 196, 164, 104, 32), SKColor.Parse("#6E1F33"), () =>
        {
            pen.Glow(250, 300, 70, Palette.Orange, 200);
            pen.Body(Shapes.Oval(252, 304, 48, 22), Palette.Tongue, outline: 4);
        }, depth: 0);
        TitanShapes.Teeth(pen, "M182 302L186 264L212 270L216 302Z");
        TitanShapes.Teeth(pen, "M290 302L294 272L318 262L322 302Z");
    }

    private static void CinderHead(Pen pen, bool isAsleep)
    {
        pen.Body(
            "M150 150C110 120 118 84 146 60C150 76 158 84 168 88C160 54 184 28 214 10C212 34 220 48 232 56C244 40 248 22 240 5" +
            "C286 20 306 46 300 76C314 70 320 58 320 42C356 66 384 112 348 150Z", Palette.Fire, () =>
            pen.Fill(
                "M170 160C146 128 160 112 170 100C178 112 188 114 196 112C190 84 206 68 220 60C224 78 236 86 246 88C260 76 266 64 264 48" +
                "C290 72 292 92 288 108C302 106 310 100 316 90C334 116 336 140 320 160Z", Palette.Gold), depth: 9);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Body(TitanShapes.Side(side, Shapes.Oval(134, 190, 22, 28)), Sallow, () =>
                pen.Seam("M126 184C136 182 136 196 128 198"), depth: 6);
        }
        // The tooth comes before the face, which hides its root and leaves about 24 showing.
        TitanShapes.Teeth(pen, "M214 232H246L242 268H218Z");
        pen.Body(
            "M250 92C330 92 372 132 372 186C372 226 356 250 332 256C296 240 204 240 168 256C144 250 128 226 128 186C128 132 170 92 250 92Z",
            Sallow, () =>
        {
            pen.Fill("M120 80H380V124C340 108 160 108 120 128Z", Palette.Plum.WithAlpha(40));
            pen.Dot(150, 228, 22, Flush.WithAlpha(130));
            pen.Dot(350, 228, 22, Flush.WithAlpha(130));
        }, depth: 13);
        TitanShapes.Eye(pen, 198, 178, 31, Palette.Orange, Sallow, 0.36f, 14, isAsleep);
        // This eye is shut in both states. Asleep, the other one is drawn with 31 * 0.8 = 24.8,
        // nearly the 25 used here, so the two match.
        TitanShapes.Shut(pen, 310, 180, 25, Sallow);
        pen.Body(Shapes.Rope(19, "M158 132L224 152"), Palette.DarkWood, depth: 5);
        pen.Body(Shapes.Rope(19, "M284 148L344 142"), Palette.DarkWood, depth: 5);
        pen.Body(Shapes.Oval(254, 214, 34, 25), Flush, depth: 9);
        pen.Shine(242, 205, 9, 5);
        pen.Seam("M300 106L330 122M306 120L316 104M318 126L328 110", 4);
    }

    /// <summary>An arm with an oven glove.</summary>
    private static void CinderArm(Pen pen, int side)
    {
        pen.Body(TitanShapes.Side(side, Shapes.Rope(74, "M116 326C86 350 72 390 70 440")), Sallow, depth: 13);
        pen.Body(TitanShapes.Side(side, "M160 304C142 268 82 276 62 322C52 346 50 372 54 392L128 404C150 376 172 334 160 304Z"),
            Palette.Cream, () =>
            pen.Line(TitanShapes.Side(side, "M70 270C60 310 62 360 70 420M104 260C94 310 94 360 100 420M140 260C132 310 128 360 130 420"),
                14, Palette.Blue), depth: 12);
        pen.Body(TitanShapes.Side(side, Shapes.Rope(24, "M54 390C76 406 106 410 130 402")), Palette.Blue, depth: 7);
        // The crossing lines run far past the glove, and Body trims them to its outline.
        pen.Body(TitanShapes.Side(side,
            "M22 446C0 500 6 564 48 580C92 592 126 574 128 530C150 530 164 502 148 484C136 474 126 480 120 488L118 446Z"),
            Palette.Red, () =>
            pen.Line(TitanShapes.Side(side, "M24 470L120 600M-10 500L80 610M60 460L150 580M120 460L10 600M160 470L50 610M80 440L-20 540"),
                5, Palette.Shade(Palette.Red, 0.2f)), depth: 14);
        pen.Body(TitanShapes.Side(side, "M64 572C40 552 30 540 34 526C38 512 58 512 64 528C70 512 90 512 94 526C98 540 88 552 64 572Z"),
            Palette.Cream, outline: 4, depth: 5);
        // The cuff comes last to cover the glove's upper edge at y 446 and the end of the arm at
        // 440.
        pen.Body(TitanShapes.Side(side, Shapes.Rect(10, 424, 120, 36, 14)), Palette.Cream, depth: 8);
    }
}
