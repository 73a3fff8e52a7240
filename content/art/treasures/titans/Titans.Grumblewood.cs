/*
 * Builds the titan Grumblewood: a mossy trunk on two legs, a head that carries branches and a
 * cottage, and two arms with stone fists. The public field pairs the painting methods with their
 * pivots, and TitanArt calls them with the canvas already moved into the pose. Whatever a method
 * paints therefore moves as one piece, the cottage with the head and the toadstools with the body.
 * Cottage and Toadstool are helpers of those methods, not parts with a pivot.
 */
namespace Tessaroon.Art;

public static partial class Titans
{
    private static readonly SKColor Bark = SKColor.Parse("#9A6440"), Moss = SKColor.Parse("#6DB043"), Boulder = SKColor.Parse("#A6A2AC");

    /// <summary>The titan of nature, a tree with a small house in its crown.</summary>
    public static readonly TitanArt Grumblewood = new("Grumblewood", Element.Nature,
        new(250, 585, WoodBody), new(250, 300, WoodHead), new(250, 300, WoodJaw),
        new(118, 335, pen => WoodArm(pen, -1)), new(382, 335, pen => WoodArm(pen, 1)));

    private static void WoodBody(Pen pen)
    {
        // The legs start at y 480, behind the moss and the trunk that follow, so their upper ends
        // stay hidden.
        foreach (var side in new[] { -1, 1 })
        {
            pen.Body(TitanShapes.Side(side, "M146 480H232L236 586H200L192 572L182 588H158L150 574L138 588H104C100 560 134 540 146 480Z"),
                Bark, () =>
                pen.Line(TitanShapes.Side(side, "M176 500V540M206 510V556"), 4), depth: 10);
        }
        // 22 tufts make 44 corners, every second one pushed out by 20, so the moss reaches 178 to
        // the sides and 144 up and down before it is softened.
        pen.Body(TitanShapes.Shaggy(250, 408, 158, 124, 22, 20, 7), Moss, depth: 17);
        pen.Body("M250 300C316 300 350 350 346 424C342 484 312 512 250 512S158 484 154 424C150 350 184 300 250 300Z",
            Palette.Light(Bark, 0.16f), () =>
        {
            pen.Seam("M190 340C180 390 184 440 196 480M310 340C320 390 316 440 304 480M230 470V500M270 474V500", 4);
            pen.Line("M250 456C218 432 208 418 212 400C216 384 240 384 250 404C260 384 284 384 288 400C292 418 282 432 250 456Z",
                9, Palette.Shade(Bark, 0.35f));
        }, depth: 14);
        // The last two overlap, and the small one comes later, so it stands in front.
        foreach (var (x, y, scale) in new[] { (128f, 470f, 1f), (374f, 460f, 1.15f), (398f, 430f, 0.75f) }) Toadstool(pen, x, y, scale);
    }

    /// <summary>
    /// The origin lies where cap and stem meet, and Place moves and scales the whole around it. The
    /// stem comes first, since the cap hangs down to about y 8 and hides its top at -4.
    /// </summary>
    private static void Toadstool(Pen pen, float x, float y, float scale) => pen.Place(x, y, () =>
    {
        pen.Body(Shapes.Rect(-10, -4, 20, 32, 8), Palette.Cream, depth: 4);
        pen.Body("M-34 2C-32 -26 -14 -36 0 -36S32 -26 34 2C14 10 -14 10 -34 2Z", Palette.Red, () =>
        {
            pen.Dot(-12, -16, 7, Palette.Cream);
            pen.Dot(13, -10, 6, Palette.Cream);
        }, depth: 7);
    }, scale);

    /// <summary>
    /// The head's lower edge, at about y 245 in the middle, hides the upper part of the mouth.
    /// Asleep, at about -34, the lower teeth slide up behind it, and the mouth's floor goes from
    /// 302 to 268, which leaves a narrow gap.
    /// </summary>
    private static void WoodJaw(Pen pen)
    {
        pen.Body(TitanShapes.Shaggy(250, 318, 78, 44, 12, 17, 6), Moss, depth: 11);
        pen.Body(Shapes.Soft(10, "M162 190H338L330 320L300 338H200L170 320Z"), Palette.Light(Bark, 0.1f), () =>
            pen.Seam("M200 316V330M250 318V334M300 316V330", 4), depth: 12);
        pen.Body(Shapes.Rect(184, 180, 132, 122, 14), SKColor.Parse("#4E2430"), depth: 0);
        TitanShapes.Teeth(pen, "M188 300V268H216V302Z");
        TitanShapes.Teeth(pen, "M218 303V274H246V303Z");
        TitanShapes.Teeth(pen, "M284 302V266H312V300Z");
    }

    private static void WoodHead(Pen pen, bool isAsleep)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.Body(TitanShapes.Side(side, Shapes.Rope(22, "M150 170C110 160 84 130 76 84M108 148C84 150 62 142 48 124")), Bark, depth: 8);
            pen.Body(TitanShapes.Side(side, Shapes.Puffs((74, 78, 24), (96, 62, 20), (54, 60, 20), (74, 44, 20))),
                Palette.Light(Moss, 0.12f), depth: 9);
            pen.Body(TitanShapes.Side(side, Shapes.Puffs((42, 118, 16), (28, 104, 14), (48, 100, 13))), Moss, depth: 7);
        }

        // The cottage comes before the face, whose top edge then covers the lower part of its
        // bushes.
        Cottage(pen);
        // This upper tooth spans x 250 to 280 and fits the space between the jaw's teeth, which is
        // free from 246 to 284; keep the two in step when moving either.
        TitanShapes.Teeth(pen, "M250 236H280V268H252Z");
        pen.Body(
            "M146 128C150 108 350 108 354 128L372 236C380 254 356 262 340 254C300 242 200 242 160 254C144 262 120 254 128 236Z", Bark, () =>
        {
            pen.Seam("M160 140C152 160 152 190 146 214M340 140C348 160 348 190 354 214M250 128V150M228 126V140M276 126V142", 4);
            pen.Fill("M140 100H360V138C330 128 170 128 140 138Z", Palette.Plum.WithAlpha(50));
        }, depth: 14);
        // The lids cover 0.42 and 0.32 of the eyes, so one droops more. The moss brows are drawn
        // after the eyes to lie over the lids.
        TitanShapes.Eye(pen, 200, 184, 29, Palette.Gold, Bark, 0.42f, 12, isAsleep);
        TitanShapes.Eye(pen, 304, 184, 29, Palette.Gold, Bark, 0.32f, -12, isAsleep);
        pen.Body("M144 158C164 130 216 136 234 166C216 172 206 162 194 172C182 158 164 172 144 158Z", Moss, depth: 7);
        pen.Body("M356 158C336 130 284 136 266 166C284 172 294 162 306 172C318 158 336 172 356 158Z", Moss, depth: 7);
        pen.Body("M222 214C224 196 240 190 254 192C276 194 290 206 286 222C280 240 230 240 222 214Z", Palette.Light(Bark, 0.3f), () =>
            pen.Seam("M254 216C246 208 240 222 250 224C264 226 266 208 252 204", 3.5f), depth: 9);
    }

    private static void Cottage(Pen pen)
    {
        // The back bushes and the chimney come before the walls, and the roof after them: it
        // covers the wall's top 12 and the chimney's foot. The front bushes come last and hide
        // where the walls end at y 108.
        pen.Body(Shapes.Puffs((176, 112, 32), (214, 96, 30), (288, 96, 32), (328, 114, 30), (250, 104, 34)), Moss, depth: 12);
        pen.Body(Shapes.Rect(286, 14, 20, 44, 4), Palette.Stone, depth: 5);
        pen.Body(Shapes.Rect(212, 46, 84, 62, 6), Palette.Cream, depth: 8);
        pen.Body(Shapes.Rect(224, 62, 24, 24, 5), Palette.Gold, () => pen.Seam("M236 60V90M220 74H250"), outline: 4, depth: 0);
        pen.Body(Shapes.Rect(262, 64, 22, 46, 9), Palette.Wood, outline: 4, depth: 4);
        pen.Body(Shapes.Soft(6, "M194 58L252 2L314 58Z"), Palette.Red, () =>
            pen.Seam("M210 44H300M230 26H274M234 44V58M270 44V58M252 26V44"), depth: 8);
        pen.Body(Shapes.Puffs((194, 116, 18), (222, 122, 16), (306, 118, 18), (280, 124, 14)), Palette.Light(Moss, 0.16f), depth: 7);
    }

    private static void WoodArm(Pen pen, int side)
    {
        pen.Body(TitanShapes.Side(side, Shapes.Rope(62, "M118 340C80 366 68 400 66 462")), Bark, () =>
            pen.Line(TitanShapes.Side(side, "M76 372C62 396 58 420 58 444M98 378C88 396 84 410 82 430"), 4), depth: 13);
        pen.Body(TitanShapes.Side(side, Shapes.Soft(14, "M12 500L38 444L104 446L138 492L132 552H14Z")), Boulder, () =>
        {
            pen.Fill(TitanShapes.Side(side, "M-10 430H120L96 478L34 484L10 530L-10 530Z"), Palette.Light(Boulder, 0.4f));
            pen.Line(TitanShapes.Side(side, "M92 462L84 480L94 494"), 5);
        }, depth: 14);
        // The fingers are 42 wide but only 31 or 32 apart, so each overlaps the one before by
        // about 10.
        foreach (var (x, y) in new[] { (7f, 526f), (38f, 538f), (70f, 538f) })
            pen.Body(TitanShapes.Side(side, Shapes.Soft(13, Shapes.Rect(x, y, 42, 48, 12))), Palette.Light(Boulder, 0.12f), depth: 9);
        pen.Body(TitanShapes.Side(side, Shapes.Soft(12, "M100 506L136 496L150 530L134 564L108 554Z")),
            Palette.Light(Boulder, 0.12f), depth: 9);
        pen.Body(TitanShapes.Side(side, Shapes.Puffs((22, 452, 16), (44, 442, 18), (68, 446, 16))), Moss, depth: 7);
        pen.Body(TitanShapes.Side(side, Shapes.Puffs((150, 322, 30), (118, 300, 34), (84, 318, 30),
            (70, 346, 26), (104, 346, 32), (138, 348, 24))), Palette.Light(Moss, 0.1f), depth: 13);
        foreach (var (x, y) in new[] { (98f, 314f), (128f, 330f), (84f, 342f) })
        {
            // Side transforms the path it is given, so every shape is built anew for its one call;
            // a path shared by both arms would be flipped for good.
            pen.Fill(TitanShapes.Side(side, Shapes.Star(x, y, 12, 6, 5, 3)), SKColors.White);
            pen.Fill(TitanShapes.Side(side, Shapes.Oval(x, y, 4)), Palette.Gold);
        }
    }
}
