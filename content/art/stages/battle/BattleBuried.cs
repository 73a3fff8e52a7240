/*
 * Turns shape strings into pale marks in the earth of a stage. Lay pairs each string with a bed
 * given in picture coordinates, and BattleGround.Cut calls it after the stones and before the
 * shadow under the turf.
 */
namespace Tessaroon.Art;

/// <summary>Lost things in the soil below a battle: pale shapes, 100 wide around their middle, calm enough to lie behind a board.</summary>
public static class BattleBuried
{
    public const string
        Bone = "M-30,-8 C-34,-24 -54,-20 -48,-6 C-58,2 -46,20 -32,8 L30,8 C46,20 58,2 48,-6 C54,-20 34,-24 30,-8Z",
        Boot = "M-30,-46 H6 V-4 C30,-2 46,8 46,30 H-30Z M-34,34 H48 V44 H-34Z",
        Clock = "M0,-34 A36,36 0 1 0 0.1,-34Z M-38,-34 A15,15 0 1 1 -16,-46Z M38,-34 A15,15 0 1 0 16,-46Z M-5,-22 H5 V0 L18,10 L12,18 " +
        "L-5,6Z",
        Key = "M-30,-20 A20,20 0 1 0 -12,6 H46 V22 H34 V10 H24 V20 H12 V6 H-12Z M-32,-8 A8,8 0 1 1 -32.1,-8Z",
        Kettle = "M-28,-22 H28 L36,34 H-36Z M34,4 L56,-20 L48,-26 L30,-8Z M-8,-34 H8 V-26 H-8Z M-34,-14 C-58,-14 -58,18 -38,20 V12 " +
        "C-46,10 -46,-6 -34,-6Z",
        Fish = "M-50,0 C-26,-34 18,-30 32,-4 L52,-24 V24 L32,4 C18,30 -26,34 -50,0Z M-32,-8 A5,5 0 1 0 -31.9,-8Z",
        Shell = "M0,-44 A44,44 0 1 0 44,0 A32,32 0 0 0 -20,0 A20,20 0 0 0 20,0 A9,9 0 0 0 2,0 A6,6 0 0 0 8,4 A12,12 0 0 1 -10,0 A22,22" +
        " 0 0 1 34,0 A34,34 0 1 1 0,-34Z";

    private static readonly (float X, float Y, float Turn, float Size)[] Beds =
        [(120, 1716, -24, 1.15f), (964, 1754, 18, 1.1f), (92, 2120, 30, 1.2f), (972, 2200, -16, 1.3f)];

    public static void Lay(Pen pen, string[] shapes)
    {
        for (var i = 0; i < shapes.Length; i++)
        {
            // Beds repeat after four, so a fifth shape would land on top of the first.
            var (x, y, turn, size) = Beds[i % Beds.Length];
            using var shape = Shapes.Svg(shapes[i]);
            // Even-odd filling makes an inner outline, such as the ring of the key, a hole
            // whichever way it runs.
            shape.FillType = SKPathFillType.EvenOdd;
            // Scaling and turning work around the shape's own middle, so the move must come last:
            // moved first, a shape would swing around the corner of the picture.
            shape.Transform(SKMatrix.CreateScale(size, size).PostConcat(SKMatrix.CreateRotationDegrees(turn))
                .PostConcat(SKMatrix.CreateTranslation(x, y)));
            pen.Line(shape, 12, Palette.Plum.WithAlpha(110));
            pen.Fill(shape, Palette.WarmWhite.WithAlpha(46));
        }
    }
}
