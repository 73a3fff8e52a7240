/*
 * Draws the house in three levels and three roof colours, and the inn it can be converted into.
 * Draw picks the colour, lays the yard and calls Hut, Cottage or TownHouse, while Inn stands on
 * its own. The taller buildings stack storeys with Block.Above, which starts a new block on the
 * last one and lets it jut out. Chimneys are painted before the roofs, so that the roof covers
 * their feet.
 */
namespace Tessaroon.Art;

/// <summary>The house: a patched hut, a timbered house, a town house.</summary>
public static class HouseArt
{
    /// <summary>
    /// Inside this class the name Roofs means this array. It hides the Roofs type from which other
    /// buildings take their roof profiles.
    /// </summary>
    private static readonly SKColor[] Roofs = [Palette.Orange, SKColor.Parse("#EE7A4B"), SKColor.Parse("#EDB545")];

    /// <param name="look">One of three variants, 0 to 2, so that houses in a street differ.</param>
    public static void Draw(Site site, int level, int look = 0)
    {
        // The colour is looked up before level is tested, so a look outside 0 to 2 throws at any
        // level.
        var roof = Roofs[look];
        site.Yard(level);
        if (level == 1)
            Hut(site, roof);
        else if (level == 2)
            Cottage(site, roof, look == 1);
        else
            TownHouse(site, roof);
    }

    /// <summary>The converted house: a taproom with beds above it, which gains a floor and then a turret.</summary>
    public static void Inn(Site site, int level)
    {
        var timber = WallFinish.Timber(Palette.Cream, Palette.DarkWood, 3);
        var tiles = RoofFinish.Tiles(Palette.Crimson);
        var trim = level == 3 ? Palette.Gold : Palette.Wood;
        site.Yard(3);
        var floor = new Block(-4, -12, 72, 50, 30);
        var (front, side) = site.Walls(floor, WallFinish.Stones(Palette.Stone, 8));
        front.Mouth(36, 20, 24, Palette.Orange, Palette.Wood);
        front.Window(12, 8);
        side.Window(14, 8);
        side.Window(36, 8);
        // Adds one timber storey at level 1 and two from level 2 on. floor is replaced in each
        // round, so afterwards it is the top storey, on which the chimney and the roof depend. Its
        // top is at 54 after one round and at 78 after two.
        for (var i = 0; i < Math.Min(level, 2); i++)
        {
            floor = floor.Above(24, 2.5f);
            (front, side) = site.Walls(floor, timber);
            // These shares are the middles of three equal parts, so the windows stay even as the
            // storeys get wider.
            foreach (var share in (float[])[1 / 6f, 0.5f, 5 / 6f])
            {
                front.Window(floor.W * share, 6);
                side.Window(floor.D * share, 6, 9);
            }
        }

        site.Chimney(-24, -24, floor.Top + 4, 40);
        var (_, gable) = site.Gable(floor, 34, tiles, trim, timber);
        gable.Window(gable.Width / 2, 6);
        if (level == 3)
        {
            // The turret rises from the ground at the front corner and is painted after the main
            // roof, which it overlaps.
            var turret = site.Round(30, 14, 0, 13, 84, WallFinish.Plaster(Palette.Cream, Palette.Brick));
            foreach (var height in (float[])[10, 36, 62]) turret.Window(turret.Width / 2, height, 9);
            site.Cone(30, 14, 84, 17, 32, tiles, trim);
        }

        site.Barrel(40, 36);
        site.Barrel(24, 40, 6, 14);
        site.Sign(-30, 40, SignEmblems.Mug, Palette.Blue, 16, 26);
    }

    private static void Hut(Site site, SKColor colour)
    {
        var planks = WallFinish.Planks(Palette.Plank);
        var hut = new Block(-4, -6, 46, 40, 29, Lean: -1);
        var (left, right) = site.Walls(hut, planks);
        left.Door(14);
        left.Patch(27, 14, 15);
        right.Window(20, 9);
        var (roof, _) = site.Gable(hut, 30, RoofFinish.Shingles(colour), Palette.DarkWood, planks, sag: 8);
        roof.Cloth(28, 13, 19, 19, Palette.Blue);
        site.Crate(38, 22, 13);
        site.Bush(-34, 36, 0.9f);
    }

    private static void Cottage(Site site, SKColor colour, bool turned)
    {
        var timber = WallFinish.Timber(Palette.Cream, Palette.Wood);
        site.Box(new Block(-4, -6, 62, 54, 5), WallFinish.Stones(Palette.Stone, 5));
        site.Chimney(-20, -18, 35, 50, 0.7f);
        var house = new Block(-4, -6, 56, 48, 36, 5, -1.5f);
        var (left, right) = site.Walls(house, timber);
        // The turned variant has its door in the middle of the 56 wide front; the other has it at
        // 14, which leaves room for a window at 42.
        left.Door(turned ? 28 : 14);
        if (!turned)
            left.Window(42, 12);
        right.Window(12, 12);
        right.Window(36, 12);
        // Turning also swaps the ridge, which puts the gable over the front. Half of gable.Width
        // centres the window either way.
        var (_, gable) = site.Gable(house, 36, RoofFinish.Tiles(colour), Palette.Wood, timber, !turned);
        gable.Window(gable.Width / 2, 5);
        site.Barrel(40, 20);
        site.Bush(14, 38, flowers: Palette.Red);
        site.Lamp(-36, 40);
    }

    private static void TownHouse(Site site, SKColor colour)
    {
        var timber = WallFinish.Timber(Palette.Cream, Palette.DarkWood, 3);
        var tiles = RoofFinish.Tiles(colour);
        site.Box(new Block(-2, -8, 78, 62, 6), WallFinish.Stones(Palette.Stone, 6));
        site.Chimney(-30, -22, 60, 56, 1);
        site.Chimney(8, -22, 60, 50, 0.8f);
        var ground = new Block(-2, -8, 70, 54, 30, 6);
        var (_, below) = site.Walls(ground, WallFinish.Stones(Palette.Parchment, 8));
        below.Window(14, 8);
        below.Window(40, 8);
        // Jutting out by 3 on both sides makes the depth of 54 into 60, hence the windows spread
        // around 30 and the gable window at 30.
        var upper = ground.Above(28, 3);
        var (_, above) = site.Walls(upper, timber);
        above.Window(11, 8);
        above.Window(30, 8);
        above.Window(49, 8);
        var (_, gable) = site.Gable(upper, 42, tiles, Palette.Gold, timber);
        gable.Window(30, 8);

        // The porch stands before the main front and is painted after the whole main house, roof
        // included.
        var porch = new Block(-10, 24, 34, 14, 36, 6);
        var (front, side) = site.Walls(porch, WallFinish.Stones(Palette.Parchment, 8));
        front.Door(17, 16, 25, Palette.Blue);
        side.Window(7, 10, 7);
        var room = porch.Above(24, 2);
        var (balcony, _) = site.Walls(room, timber);
        // The room is 34 + 2 * 2 = 38 wide, so 19 is its middle, for this window and for the one
        // in the gable above.
        balcony.Window(19, 5, 16, 16);
        var (_, crown) = site.Gable(room, 30, tiles, Palette.Gold, timber, alongX: false);
        crown.Window(19, 3, 9, 11);
        site.Steps(-10, 31, 20, 6, 2);
        site.Bush(22, 36, flowers: Palette.Red);
        site.Lamp(-40, 40, 30);
        site.Lamp(40, 36, 30);
    }
}
