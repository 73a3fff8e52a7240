/*
 * Paints three machines on a 200 by 200 field, each as a callback that TroopArt hands to a badge.
 * Every machine is layered back to front, so moving a call changes what covers what. Cannon and
 * Tank start with the same Tinkerer, whose lower part then disappears behind the machine. Catapult
 * and Cannon share Wheel, while Tank paints a track with its own row of discs.
 */
namespace Tessaroon.Art;

/// <summary>Siege machines, on the field of a badge.</summary>
public static class Machinery
{
    private static readonly SKColor Copper = SKColor.Parse("#D9734A");

    /// <summary>A catapult that throws melons.</summary>
    public static void Catapult(Pen pen)
    {
        pen.Body(Shapes.Rope(15, "M124 142L56 52"), Palette.Wood, depth: 5);
        pen.Body(Shapes.Oval(48, 38, 27), Palette.Green, () => pen.Line(
            "M30 22C26 38 32 52 42 62M48 10C46 30 48 48 54 64M66 18C68 34 66 50 62 60", 6, Palette.Shade(Palette.Green, 0.35f)), depth: 8);
        // The bowl follows the melon and covers its lower part, so the melon seems to lie in it.
        pen.Body("M22 46C30 60 56 66 76 50C76 72 62 80 50 78S24 66 22 46Z", Palette.DarkWood, depth: 5);
        pen.Body(Shapes.Soft(3, "M84 144L104 82H122L144 144H126L113 104L102 144Z"), Palette.Light(Palette.Wood, 0.2f), depth: 5);
        pen.Body(Shapes.Oval(113, 92, 10), Palette.Brass, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(32, 128, 140, 22, 7), Palette.Wood, () => pen.Seam("M60 138H90M110 140H140"), depth: 6);
        Wheel(pen, 62, 150, 24, Palette.Wood);
        Wheel(pen, 142, 150, 24, Palette.Wood);
    }

    public static void Cannon(Pen pen)
    {
        TroopBadge.Figure(pen, TroopPeople.Tinkerer, 56, 172, 0.68f);
        pen.Body(Shapes.Puffs((164, 46, 7), (172, 34, 10), (184, 20, 14)), SKColors.White, depth: 5);
        // The barrel is drawn level around its own origin, then turned and moved as a whole. The
        // muzzle at (68, 0) lands near (162, 72), under the first puff of smoke at (164, 46).
        pen.Place(104, 108, () =>
        {
            pen.Body("M-46 -24C-62 -20 -62 20 -46 24L60 20V-20Z", Palette.Slate, () =>
                pen.Fill("M-70 -30H70V-10H-70Z", Palette.Light(Palette.Slate, 0.2f)), depth: 8);
            // Each band is centred on the barrel's axis: a half of 27 gives a top of -27 and a
            // height of 54.
            foreach (var (x, half) in new[] { (-28, 27), (14, 25), (52, 27) })
                pen.Body(Shapes.Rect(x, -half, 15, half * 2, 6), Palette.Brass, depth: 5);
            pen.Body(Shapes.Oval(68, 0, 8, 21), Palette.Plum, outline: 4, depth: 0);
        }, degrees: -32);
        pen.Body(Shapes.Soft(5, "M44 154L80 116H124L156 154Z"), Copper, depth: 7);
        Wheel(pen, 100, 142, 31, Palette.Brass);
    }

    /// <summary>A steam tank.</summary>
    public static void Tank(Pen pen)
    {
        TroopBadge.Figure(pen, TroopPeople.Tinkerer, 98, 128, 0.6f);
        pen.Body(Shapes.Rect(26, 50, 18, 54, 5), Palette.Slate, depth: 5);
        pen.Body(Shapes.Rect(20, 42, 30, 15, 6), Palette.Brass, depth: 4);
        pen.Body(Shapes.Puffs((34, 32, 7), (30, 20, 9), (36, 4, 13)), SKColors.White, depth: 4);
        pen.Body(Shapes.Rect(132, 78, 56, 24, 8), Palette.Slate, depth: 6);
        pen.Body(Shapes.Rect(178, 72, 17, 36, 7), Palette.Brass, depth: 5);
        pen.Body("M58 112C56 74 78 70 100 70S146 74 144 112Z", Palette.Red, () => pen.Seam("M76 80V108M126 80V108"), depth: 8);
        pen.Body("M14 142C12 112 30 100 52 100H150C174 100 188 114 188 142Z", Palette.Red, () =>
        {
            pen.Fill("M0 126H200V136H0Z", Palette.Gold);
            // The rivets leave the middle free for the star, which spans x 80 to 120.
            foreach (var x in new[] { 34, 60, 140, 166 }) pen.Dot(x, 114, 4);
        }, depth: 8);
        pen.Body(Shapes.Star(100, 116, 20, 10, softness: 3), Palette.Gold, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(10, 134, 180, 36, 18), Palette.Slate, depth: 6);
        foreach (var x in new[] { 30, 65, 100, 135, 170 }) pen.Body(Shapes.Oval(x, 152, 11), Palette.Brass, outline: 4, depth: 4);
    }

    /// <summary>
    /// All parts scale with the radius except the spokes' length. Three lines through the hub, at
    /// 0, 60 and 120 degrees, make six spokes. Their reach of 40 passes the inner disc while the
    /// radius stays below about 60; at 31 that disc is only 20.5.
    /// </summary>
    private static void Wheel(Pen pen, float x, float y, float radius, SKColor colour)
    {
        pen.Body(Shapes.Oval(x, y, radius), colour, depth: 6);
        pen.Body(Shapes.Oval(x, y, radius * 0.66f), Palette.Shade(colour, 0.5f), () =>
        {
            for (var i = 0; i < 3; i++)
                pen.Place(x, y, () => pen.Line("M0 -40V40", radius * 0.2f, Palette.Light(colour, 0.3f)), degrees: i * 60);
        }, outline: 4, depth: 0);
        pen.Body(Shapes.Oval(x, y, radius * 0.26f), Palette.Gold, outline: 4, depth: 3);
    }
}
