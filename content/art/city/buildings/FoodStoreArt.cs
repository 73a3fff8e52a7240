/*
 * Draws the food store, whose houses are giant barrels, and the market hall it can become. Draw
 * and MarketHall both build their barrels with the private Barrel, which paints the staves, hoops,
 * door and window but no roof. The caller must therefore add a cone or a dome at the same x and y,
 * starting at the barrel's height.
 */
namespace Tessaroon.Art;

/// <summary>The food store: houses made of giant barrels.</summary>
public static class FoodStoreArt
{
    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            var hut = Barrel(site, -8, -8, 21, 26, Palette.Plank);
            // Barrel returns its wall, which lets the smallest hut add a patch that the others
            // lack.
            hut.Patch(38, 16, 14);
            site.Cone(-8, -8, 26, 28, 28, RoofFinish.Shingles(Palette.Straw), Palette.Wood);
            site.Sack(26, 16);
            site.Sack(12, 32, 1.1f);
        }
        else if (level == 2)
        {
            Barrel(site, -8, -8, 27, 40, Palette.Wood);
            site.Cone(-8, -8, 40, 33, 36, RoofFinish.Tiles(Palette.Green), Palette.Plank);
            site.Crate(36, 2, 16);
            // The heap starts at 14, two below the top of the crate of 16, so the fruit seems to
            // lie in it.
            site.Heap(36, 2, 6, Palette.Red, 14);
            site.Sack(26, 28, 1.2f);
            site.Sign(-24, 40, SignEmblems.Apple, Palette.Cream);
        }
        else
        {
            Barrel(site, -30, -14, 19, 44, Palette.Wood);
            site.Dome(-30, -14, 44, 21, 20, Palette.Green, Palette.Gold);
            Barrel(site, 20, -28, 19, 44, Palette.Wood);
            site.Dome(20, -28, 44, 21, 20, Palette.Green, Palette.Gold);
            Barrel(site, 2, 4, 28, 58, Palette.Light(Palette.Wood, 0.1f));
            site.Cone(2, 4, 58, 34, 44, RoofFinish.Tiles(Palette.Green), Palette.Gold);
            // The roof's tip is at 58 + 44 = 102; the flag starts 4 lower to be rooted in it.
            site.Flag(2, 4, 98, 14, Palette.Red, 0.9f);
            site.Crate(42, 14, 16);
            site.Heap(42, 14, 6, Palette.Red, 14);
            site.Heap(20, 40, 8, Palette.Orange);
            site.Sack(-36, 26, 1.2f);
            site.Sign(-14, 42, SignEmblems.Apple, Palette.Cream, 16, 24);
        }
    }

    /// <summary>The converted pantry: a long hall under a striped vault, which gains stalls and barrel towers.</summary>
    public static void MarketHall(Site site, int level)
    {
        site.Yard(3);
        if (level > 1)
        {
            // The tower exists from level 2 and is 62 high there, 76 at level 3. Its dome adds 17,
            // which is where the flag starts. It stands behind the hall and so is painted before
            // it.
            var height = 34 + 14 * level;
            Barrel(site, -30, -30, 16, height, Palette.Wood);
            site.Dome(-30, -30, height, 18, 17, Palette.Green, Palette.Gold);
            if (level == 3) site.Flag(-30, -30, height + 17, 16, Palette.Red, 0.9f);
        }

        var bricks = WallFinish.Stones(Palette.Brick, 8);
        var hall = new Block(10, -10, 58, 62, 30 + 3 * level);
        var (front, side) = site.Walls(hall, bricks);
        front.Mouth(29, 28, 27, Palette.Orange, Palette.Cream);
        side.Mouth(16, 16, 23, Palette.Orange, Palette.Cream);
        side.Mouth(46, 16, 23, Palette.Orange, Palette.Cream);
        var (_, gable) = site.Gable(hall, 32, RoofFinish.Stripes(Palette.Green, Palette.Cream, 12),
            level == 3 ? Palette.Gold : Palette.Wood,
            WallFinish.Plain(Palette.Cream), alongX: false, sag: 0, profile: Roofs.Vault);
        gable.Carry(SignEmblems.Apple, 29, 12, 24);
        // Level 3 borrows a stall from MarketArt; the lower levels put a sack near the same place.
        if (level == 3) MarketArt.Stall(site, -32, 26, Palette.Red, Palette.Orange, 0.7f);
        else site.Sack(-34, 28, 1.2f);
        site.Crate(36, 36, 15);
        site.Heap(36, 36, 6, Palette.Red, 13);
        if (level > 1) site.Heap(12, 40, 7, Palette.Orange);
    }

    private static Surface Barrel(Site site, float x, float y, float radius, float height, SKColor wood)
    {
        var side = site.Round(x, y, 0, radius, height, WallFinish.Planks(wood, 8), belly: 2.5f);
        // Each hoop is two strokes on one line: a wide one, then a pale one half as wide, which
        // leaves an edge of 2.25 on either side.
        foreach (var k in (float[])[0.14f, 0.86f])
        {
            side.Line(Shapes.Line(0, height * k, side.Width, height * k), 9);
            side.Line(Shapes.Line(0, height * k, side.Width, height * k), 4.5f, Palette.Light(Palette.Slate, 0.3f));
        }
        // The door is at most 24 high and shrinks on low barrels: a height of 26 gives 18.7.
        side.Door(side.Width * 0.34f, 14, Math.Min(24, height * 0.72f), Palette.Plank);
        // Barrels of 30 or less get no window.
        if (height > 30)
            side.Window(side.Width * 0.68f, height * 0.4f);
        return side;
    }
}
