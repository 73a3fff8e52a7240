/*
 * Builds one titan picture from five drawing callbacks: body, head, jaw and two arms, the arms
 * sharing BedArm with side -1 or 1. Each callback paints back to front on coordinates centred on x
 * 250, so the order of calls inside a method decides what covers what. Fur and Horn are shared by
 * several parts, which keeps the colours equal where parts meet. Nothing is painted when the field
 * is set up; the callbacks run when the titan is drawn.
 */
namespace Tessaroon.Art;

public static partial class Titans
{
    private static readonly SKColor Fur = SKColor.Parse("#7B4FC4"), Horn = SKColor.Parse("#FFDF86");

    /// <summary>The titan of the dark, the monster from under the bed, with the moon.</summary>
    public static readonly TitanArt Underbed = new("Underbed", Element.Dark,
        new(250, 585, BedBody), new(250, 300, BedHead), new(250, 300, BedJaw),
        new(124, 330, pen => BedArm(pen, -1)), new(376, 330, pen => BedArm(pen, 1)));

    /// <summary>
    /// Rear posts come first, then the fur, the bedding, and last the front posts and board, so the
    /// monster ends up between the two ends of the bed. The + 17 is half the post's width of 34 and
    /// centres the knob: 62 + 17 = 79 and 404 + 17 = 421, each 171 from x 250.
    /// </summary>
    private static void BedBody(Pen pen)
    {
        foreach (var x in new[] { 62, 404 })
        {
            pen.Body(Shapes.Rect(x, 330, 34, 200, 8), Palette.Shade(Palette.Wood, 0.2f), depth: 8);
            pen.Body(Shapes.Oval(x + 17, 322, 20), Palette.Gold, depth: 7);
        }

        pen.Body(TitanShapes.Shaggy(250, 396, 150, 132, 20, 19, 5), Fur, () =>
        {
            pen.Fill(TitanShapes.Shaggy(250, 420, 86, 84, 16, 12, 4), Palette.Light(Fur, 0.3f));
        }, depth: 17);
        pen.Body(
            "M40 446C60 430 90 440 120 436C150 428 160 446 190 440C230 428 270 448 310 438C340 430 360 446 390 436" +
            "C420 434 446 434 460 448V500H40Z", SKColors.White, depth: 11);
        pen.Body(
            "M36 470H464V548C440 560 420 546 392 556C360 566 340 546 306 556C270 566 240 548 206 556C170 566 140 546 108 556" +
            "C80 562 60 552 36 548Z", Palette.Red, () =>
        {
            (string, SKColor)[] patches = [("M36 460H118V520H36Z", Palette.Gold),
                ("M200 460H284V516H200Z", Palette.Blue), ("M368 460H470V520H368Z", Palette.Green),
                ("M118 516H200V580H118Z", Palette.Cream), ("M284 516H368V580H284Z", Palette.Orange)];
            // Only five squares of the two rows are filled, in a chequered pattern; the others
            // show the red base. The seams follow, since they hide the joints where patches end at
            // 516 or 520.
            foreach (var (data, colour) in patches) pen.Fill(data, colour);
            pen.Seam("M36 518H470M118 460V580M200 460V580M284 460V580M368 460V580", 4);
        }, depth: 12);
        foreach (var x in new[] { 18, 440 })
        {
            pen.Body(Shapes.Rect(x, 430, 42, 156, 9), Palette.Wood, depth: 9);
            pen.Body(Shapes.Oval(x + 21, 420, 25), Palette.Gold, depth: 8);
        }

        pen.Body(Shapes.Rect(54, 540, 392, 30, 7), Palette.Wood, () => pen.Seam("M100 554H160M300 556H380"), depth: 8);
    }

    /// <summary>
    /// The teeth come after the mouth and tongue so that they stand in front. They point up and are
    /// mirrored about x 250: the first spans 148 to 184, the last 316 to 352.
    /// </summary>
    private static void BedJaw(Pen pen)
    {
        pen.Body(TitanShapes.Shaggy(250, 262, 132, 78, 18, 15, 5), Fur, depth: 13);
        pen.Body("M144 190H356C372 250 330 312 250 312S128 250 144 190Z", SKColor.Parse("#3A1436"), () =>
            pen.Body("M200 330C200 280 226 272 250 282C274 272 300 280 300 330Z", Palette.Tongue, () =>
                pen.Seam("M250 286V330"), outline: 4, depth: 7), depth: 0);
        TitanShapes.Teeth(pen, "M148 268L158 214L184 290Z");
        TitanShapes.Teeth(pen, "M194 300L204 268L218 306Z");
        TitanShapes.Teeth(pen, "M282 306L296 268L306 300Z");
        TitanShapes.Teeth(pen, "M316 290L342 214L352 268Z");
    }

    private static void BedHead(Pen pen, bool isAsleep)
    {
        pen.Body("M92 4C36 140 150 226 250 226S464 140 408 4C396 108 340 150 250 150S104 108 92 4Z", Horn, () =>
        {
            foreach (var (x, y, r) in new[] { (92, 92, 9), (112, 134, 7), (404, 104, 10), (382, 146, 7) })
                pen.Dot(x, y, r, Palette.Shade(Horn, 0.16f));
        }, depth: 11);
        TitanShapes.Teeth(pen, "M172 230H202L188 268Z");
        TitanShapes.Teeth(pen, "M216 228H244L230 256Z");
        TitanShapes.Teeth(pen, "M258 228H286L272 256Z");
        TitanShapes.Teeth(pen, "M300 230H330L316 268Z");
        var below = Shapes.Svg("M0 400V262C120 222 380 222 500 262V400Z");
        // Cutting the fur along this curve opens the mouth: the oval would reach y 268, but at x
        // 250 the cut is at 232. The upper teeth are painted earlier with roots at 228 to 230, so
        // the fur's edge hides the roots and leaves the tips.
        pen.Body(TitanShapes.Shaggy(250, 172, 134, 96, 24, 17, 5).Without(below), Fur, () =>
        {
            pen.Line("M190 86L198 100M212 78L218 94M286 80L280 96M310 88L300 102", 6, Palette.Shade(Fur, 0.3f));
        }, depth: 15);
        TitanShapes.Eye(pen, 186, 172, 36, Palette.Gold, Fur, 0.3f, 15, isAsleep);
        TitanShapes.Eye(pen, 314, 172, 36, Palette.Gold, Fur, 0.3f, -15, isAsleep);
        TitanShapes.Eye(pen, 250, 118, 20, Palette.Gold, Fur, 0.5f, 0, isAsleep);
        pen.Body(Shapes.Soft(8, "M226 200H274L250 224Z"), SKColor.Parse("#4A2C7A"), depth: 5);
    }

    /// <summary>
    /// The arm is written once, near x 98, and Side carries each shape to the wanted side. Claws
    /// precede the paw, which covers their roots.
    /// </summary>
    private static void BedArm(Pen pen, int side)
    {
        var arm = TitanShapes.Shaggy(98, 400, 44, 96, 13, 14, 5);
        arm.Transform(SKMatrix.CreateRotationDegrees(14, 98, 400));
        foreach (var (x, y, degrees) in new[] { (30f, 548f, 18f), (62f, 562f, 4f), (96f, 556f, -12f) })
        {
            var claw = Shapes.Soft(3, "M-15 -14H15L0 32Z");
            // Turning must come before moving, or the claw would swing round the canvas origin. At
            // 18 degrees the tip (0, 32) turns to about (-10, 30) and then lands near (20, 578).
            claw.Transform(SKMatrix.CreateRotationDegrees(degrees).PostConcat(SKMatrix.CreateTranslation(x, y)));
            pen.Body(TitanShapes.Side(side, claw), Horn, depth: 5);
        }

        pen.Body(TitanShapes.Side(side, arm), Fur, depth: 13);
        pen.Body(TitanShapes.Side(side, Shapes.Puffs((30, 530, 24), (62, 542, 25), (96, 532, 24), (60, 504, 44), (112, 498, 20))),
            Palette.Light(Fur, 0.14f), () =>
            pen.Line(TitanShapes.Side(side, "M46 552V530M79 552V530"), 4.5f), depth: 12);
        // The teddy skips Side, so its place is given directly for side 1: x 436 is close to 500 -
        // 62 = 438, the reflected middle of the paw.
        if (side > 0) pen.Place(436, 500, () => Weapons.Teddy(new PeoplePen(pen.Canvas, Zombies.All[0])), 1.35f, 16);
    }
}
