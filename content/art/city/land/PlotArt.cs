/*
 * Draws the whole content of a plot that has no finished building, one public method for each
 * state or purpose. The free plots start with Staked, which lays the yard and sets pegs, string
 * and signs, and then add hints of what could be built there. UnderConstruction and Locked compose
 * their own scene on a Yard, and Held lays dead ground and leaves the rest to RuinArt.House. Calls
 * run from back to front, because later pieces cover earlier ones. The emblems at the end are
 * Finish delegates drawn in a square of 20 by 20.
 */
namespace Tessaroon.Art;

/// <summary>Plots without a building: free, under construction, not yet won.</summary>
public static class PlotArt
{
    public static void Free(Site site) => Staked(site, Plus, Palette.Green, yard: 1);

    /// <summary>For farms and mines: furrows and a lump of ore.</summary>
    public static void ForResources(Site site)
    {
        Staked(site, SignEmblems.Pick, Palette.Green, yard: 1);
        // Four furrows, at y -27, -9, 9 and 27. They must follow Staked, since its yard fill would
        // cover them.
        for (var y = -27; y <= 27; y += 18) site.Ground.Line(Iso.Lay(Shapes.Line(-30, y, 30, y)), 6, Palette.Shade(Palette.Earth, 0.3f));
        site.Haystack(-14, 30, 0.7f);
        site.Ore(30, -12, 7, Palette.Slate, Palette.Steel);
    }

    /// <summary>For houses and stores: a floor of boards, and crates.</summary>
    public static void ForStorage(Site site)
    {
        Staked(site, Home, Palette.Orange, yard: 2);
        for (var x = -24; x <= 24; x += 12) site.Ground.Line(Iso.Lay(Shapes.Line(x, -26, x, 26)), 11, Palette.Light(Palette.Wood, 0.2f));
        site.Crate(-14, 28, 12);
        site.Barrel(28, -12, 6, 14);
    }

    public static void ForWatchtower(Site site)
    {
        Staked(site, SignEmblems.Eye, Palette.Blue, yard: 2);
        // The same ring is drawn twice: the lighter line of 8 on the darker one of 13 leaves a rim
        // of 2.5 on both sides.
        site.Ground.Line(Iso.Lay(Shapes.Oval(0, 0, 24)), 13, Palette.Shade(Palette.Stone, 0.2f));
        site.Ground.Line(Iso.Lay(Shapes.Oval(0, 0, 24)), 8, Palette.Stone);
    }

    /// <summary>For workshops: paved, with an anvil and bricks.</summary>
    public static void ForWorkshops(Site site)
    {
        Staked(site, SignEmblems.Hammer, Palette.Violet, yard: 3);
        site.Anvil(-14, 28, 0.8f);
        site.Ingots(28, -12, 2, Palette.Brick);
    }

    public static void UnderConstruction(Site site)
    {
        site.Yard(1);
        var shell = new Block(-6, -8, 54, 46, 26);
        // Takes -1 to 1 from the middle of the shell. The factors 35 and 31 are half its width and
        // depth (27 and 23) plus 8, so the scaffold stands 8 clear of the walls.
        SKPoint Pole(float x, float y, float z) => Iso.At(shell.X + x * 35, shell.Y + y * 31, z);
        var pen = site.Body;
        // The rear pole comes before the box so that the walls hide its lower part; the other
        // three poles come after it.
        pen.Rod(Pole(-1, -1, 0), Pole(-1, -1, 66), Palette.Plank, 5);
        var (front, _, _) = site.Box(shell, WallFinish.Stones(Palette.Parchment, 8), WallFinish.Plain(Palette.DarkWood));
        front.Mouth(18, 15, 20, Palette.Orange, Palette.Plank);
        // Bare rafters and their ridge. The numbers repeat the shell's: centre x -6, ridge over y
        // -8, feet at its height 26. Moving or resizing the shell means changing them too.
        foreach (var x in (float[])[-24, -6, 12])
        {
            pen.Rod(Iso.At(x, -28, 26), Iso.At(x, -8, 58), Palette.Plank, 5);
            pen.Rod(Iso.At(x, 12, 26), Iso.At(x, -8, 58), Palette.Plank, 5);
        }
        pen.Rod(Iso.At(-27, -8, 58), Iso.At(17, -8, 58), Palette.Wood, 6);
        foreach (var (x, y) in ((float, float)[])[(1, -1), (-1, 1)])
            pen.Rod(Pole(x, y, 0), Pole(x, y, 52), Palette.Plank, 5);
        // Rails at two heights stick out a tenth past the poles, 3.5 units along x and 3.1 along
        // y.
        foreach (var z in (float[])[22, 44])
        {
            pen.Rod(Pole(-1.1f, 1, z), Pole(1.1f, 1, z), Palette.Wood, 7);
            pen.Rod(Pole(1, 1.1f, z), Pole(1, -1.1f, z), Palette.Wood, 7);
        }
        // The nearest pole is drawn after the rails because it stands in front of their crossing.
        pen.Rod(Pole(1, 1, 0), Pole(1, 1, 58), Palette.Plank, 5);
        site.Ingots(42, 16, 2, Palette.Brick);
        site.Sign(-20, 42, SignEmblems.Hammer, Palette.Orange, 12, 24);
    }

    public static void Locked(Site site)
    {
        site.Yard(1);
        site.Rock(-22, -22, 13);
        // The two rear fences come first and the two front ones last, so that the rocks, bushes
        // and sign appear enclosed.
        site.Fence(-42, -42, 42, -42);
        site.Fence(-42, -42, -42, 42);
        site.Bush(20, -22, 1.2f, Palette.Shade(Palette.Leaf, 0.2f));
        site.Rock(-26, 16, 9);
        site.Sign(2, 2, Lock, Palette.Slate, 12, 32);
        site.Bush(26, 20, 0.9f, Palette.Shade(Palette.Leaf, 0.2f));
        site.Fence(42, -42, 42, 42);
        site.Fence(-42, 42, 42, 42);
    }

    public static void Held(Site site)
    {
        site.Ground.SoftShadow(Iso.Lay(Shapes.Rect(-48, -48, 96, 96, 24)), 5, 90);
        site.Ground.Fill(Iso.Lay(Shapes.Rect(-46, -46, 92, 92, 24)), Blight.Dead);
        RuinArt.House(site);
    }

    private static void Staked(Site site, Finish emblem, SKColor colour, int yard)
    {
        site.Yard(yard);
        (float X, float Y)[] pegs = [(-36, -36), (36, -36), (36, 36), (-36, 36)];
        // The modulo joins the last peg back to the first, closing the loop. The string hangs at 6
        // and is drawn before the pegs, which reach 8 and cover its knots.
        for (var i = 0; i < 4; i++)
            site.Body.Rod(Iso.At(pegs[i].X, pegs[i].Y, 6), Iso.At(pegs[(i + 1) % 4].X, pegs[(i + 1) % 4].Y, 6), Palette.Cream, 2.4f, 2);
        foreach (var (x, y) in pegs)
            site.Pole(x, y, 0, 8, Palette.Wood, 6);
        site.Sign(0, 0, emblem, colour, 10, 38);
        // Adds a small plus beside any other emblem; Free passes Plus itself and so gets one sign.
        // The test compares delegates, so it relies on Free passing this same field and not a new
        // lambda.
        if (emblem != Plus) site.Sign(27, 27, Plus, Palette.Green, 2, 23);
    }

    private static readonly Finish Plus = side =>
    {
        side.Board(10, 3, 10, 17, Palette.Cream, 7);
        side.Board(3, 10, 17, 10, Palette.Cream, 7);
        // The second board's dark edge cuts across the upright one. This line paints the upright's
        // middle again, so the two read as one cross.
        side.Line(Shapes.Line(10, 4, 10, 16), 7, Palette.Cream);
    };

    private static readonly Finish Home = side =>
    {
        side.Solid(Shapes.Rect(4, 2, 12, 10), Palette.Cream, 2.4f);
        // The roof starts at 10 while the walls reach 12, so it hides their upper edge.
        side.Solid(Shapes.Polygon(new(0, 10), new(20, 10), new(10, 19)), Palette.Red, 2.4f);
    };

    private static readonly Finish Lock = side =>
    {
        var ring = Shapes.Drawn(path =>
        {
            path.MoveTo(5.5f, 9);
            path.CubicTo(5, 21, 15, 21, 14.5f, 9);
        });
        // Two strokes on one path: 4 of cream over 8.5 leaves an outline of 2.25 on each side. The
        // open ends at 9 vanish behind the lock body, which reaches up to 11.
        side.Line(ring, 8.5f);
        side.Line(ring, 4, Palette.Cream);
        side.Solid(Shapes.Rect(2.5f, 0.5f, 15, 10.5f, 2), Palette.Gold, 2.6f);
        side.Fill(Shapes.Oval(10, 5.8f, 2), Palette.Plum);
    };
}
