/*
 * Draws wooden things by the water, from far to near. Bridge and BridgeRail both take their curve
 * from OnBridge, so rails and boards stay together when the hump changes. Jetty sets posts,
 * planks, a barrel and a Boat, and shares the plank colours of Step with Bridge.
 */
namespace Tessaroon.Art;

/// <summary>Bridges, landing stages and boats.</summary>
public static class Waterside
{
    /// <summary>A wooden bridge that humps along x.</summary>
    /// <param name="nearRail">Without it, that rail can be a piece of its own, for people to walk behind.</param>
    public static void Bridge(this Site site, float length, float width, bool nearRail = true)
    {
        // Here k runs from 0 to 1 along the bridge and side from -1 to 1 across it.
        SKPoint At(float k, float side) => OnBridge(length, k, side * width / 2, 0);
        site.Shadow(new Block(0, 0, length, width, 6));
        site.BridgeRail(length, -width / 2);
        const int boards = 11;
        for (var i = 0; i < boards; i++)
        {
            var (from, to) = (i / (float)boards, (i + 1f) / boards);
            site.Body.Shaded(Shapes.Polygon(At(from, -1), At(to, -1), At(to, 1), At(from, 1)), Step(i), 2.6f);
        }
        // A caller that leaves this out can draw the rail later with BridgeRail, using the same
        // length and half the width.
        if (nearRail) site.BridgeRail(length, width / 2);
    }

    public static void BridgeRail(this Site site, float length, float y)
    {
        for (var i = 0; i <= 4; i++)
            site.Body.Rod(OnBridge(length, i / 4f, y, 0), OnBridge(length, i / 4f, y, 13), Palette.Wood, 6);
        // Thirteen points trace the curve at 11, a little below the tops of the posts at 13.
        site.Body.Rod(Shapes.Lines([.. Enumerable.Range(0, 13).Select(i => OnBridge(length, i / 12f, y, 11))]), Palette.Plank, 5.5f);
    }

    /// <summary>A landing stage that runs out along y, with a boat beside it.</summary>
    public static void Jetty(this Site site, int boards)
    {
        // A pair of posts at every third board, from the second on. The planks are painted
        // afterwards and cover them where they cross.
        for (var i = 1; i < boards; i += 3)
        {
            foreach (var x in (float[])[-11, 11])
                site.Body.Rod(Iso.At(x, i * 8, -14), Iso.At(x, i * 8, 6), Palette.DarkWood, 7);
        }
        for (var i = 0; i < boards; i++)
        {
            var (from, to) = (i * 8, i * 8 + 8);
            site.Body.Shaded(Shapes.Polygon(Iso.At(-13, from, 3), Iso.At(13, from, 3), Iso.At(13, to, 3), Iso.At(-13, to, 3)),
                Step(i), 2.6f);
        }
        site.Barrel(-4, boards * 8 - 12, 6, 13, 3);
        // Barrel and boat are placed from the far end: with 10 boards the stage is 80 long, the
        // barrel stands at 68 and the boat's centre at 24.
        site.Boat(32, boards * 8 - 56);
    }

    public static void Boat(this Site site, float x, float y)
    {
        SKPath Hull(float k, float z) => Shapes.Smooth(Iso.At(x, y - 26 * k, z + 3), Iso.At(x + 10 * k, y - 8 * k, z),
            Iso.At(x + 9 * k, y + 18 * k, z), Iso.At(x - 9 * k, y + 18 * k, z), Iso.At(x - 10 * k, y - 8 * k, z));
        // The hull is a stack of slices. All outlines come first, so the red slices, which widen
        // from 0.9 to 0.99 as they rise, leave only the outer edge of the lines; the rim at -6 has
        // the full size 1.
        for (var z = -16; z < -6; z += 2)
            site.Body.Line(Hull(0.9f, z), 6);
        for (var z = -16; z < -6; z++)
            site.Body.Fill(Hull(0.9f + (z + 16) * 0.01f, z), Palette.Red);
        site.Body.Shaded(Hull(1, -6), Palette.Cream, 3);
        site.Body.Shaded(Hull(0.72f, -6), Palette.DarkWood, 3);
        site.Body.Rod(Iso.At(x - 8, y + 4, -5), Iso.At(x + 8, y + 4, -5), Palette.Plank, 5);
    }

    /// <summary>
    /// A parabola: height 2 at both ends and 2 + 48 * 0.25 = 14 in the middle, with k 0.5 at x 0.
    /// </summary>
    private static SKPoint OnBridge(float length, float k, float y, float up) => Iso.At((k - 0.5f) * length, y, 2 + 48 * k * (1 - k) + up);

    private static SKColor Step(int i) => i % 2 == 0 ? Palette.Plank : Palette.Light(Palette.Plank, 0.16f);
}
