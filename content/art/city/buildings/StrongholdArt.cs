/*
 * Draws the City Hall for steps 1 to 7. Draw sets the yard and hands over to a cabin, a log keep
 * with up to two towers, a castle in two heights, or a citadel. LogRoof serves both log houses,
 * and Tower serves everything from the keep's first tower on. Far towers and fences are drawn
 * before the main walls and near ones after, so moving a call changes what hides what.
 */
namespace Tessaroon.Art;

/// <summary>The City Hall: a log house that grows a tower at a time, then a stone castle, then a citadel.</summary>
public static class StrongholdArt
{
    public const int Steps = 7;

    /// <param name="step">Each adds something that is seen from afar.</param>
    public static void Draw(Site site, int step)
    {
        site.Yard(step switch { < 3 => 1, < 5 => 2, _ => 3 }, 98);
        // The cases are tried from the top. Steps 2, 3 and 4 give a log keep with 0, 1 and 2
        // towers, step 5 the low castle, step 6 the tall one, and 7 or more the citadel.
        switch (step)
        {
            case 1: Cabin(site); break;
            case < 5: LogKeep(site, towers: step - 2); break;
            case < Steps: Castle(site, isTall: step == Steps - 1); break;
            default: Citadel(site); break;
        }
    }

    private static void Cabin(Site site)
    {
        var house = new Block(-4, -4, 50, 50, 38);
        var (left, right) = site.Walls(house, WallFinish.Logs(Palette.Plank));
        left.Door(25, 18, 27);
        right.Window(14, 14);
        right.Patch(27, 20, 18, Palette.Parchment);
        LogRoof(site, house);
        site.Crate(30, 34, 14);
    }

    private static void LogKeep(Site site, int towers)
    {
        site.Palisade(-42, -42, 42, -42);
        site.Palisade(-42, -34, -42, 42);
        var keep = new Block(-4, -4, 50, 50, 44);
        var (left, right) = site.Walls(keep, WallFinish.Logs(Palette.Plank));
        left.Door(25, 18, 27);
        right.Window(14, 20);
        right.Window(36, 20);
        // The watch floor is 60 wide on a keep of 50, so it juts out 5 on each side and carries
        // the roof in the keep's place.
        var watch = keep.Above(16, 5);
        site.Walls(watch, WallFinish.Planks(Palette.Wood, 9));
        LogRoof(site, watch);

        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.4f));
        if (towers > 0) Tower(site, 31, -31, 11, 56, stones, Palette.Gold);
        if (towers > 1) Tower(site, -31, 31, 11, 56, stones, Palette.Gold);
        // The near fences stop short of their shared corner, which leaves the way to the door
        // open.
        site.Palisade(-42, 42, -14, 42);
        site.Palisade(42, -42, 42, 4);
        site.Crate(30, 34, 14);
    }

    private static void LogRoof(Site site, Block walls)
    {
        site.Hip(walls, 34, RoofFinish.Shingles(Palette.Blue), Palette.DarkWood);
        // The pole starts 4 below the roof's peak, so no gap shows between them.
        site.Flag(walls.X, walls.Y, walls.Top + 30, 24, Palette.Orange, 1.1f);
    }

    private static void Castle(Site site, bool isTall)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.4f));
        Tower(site, -32, -32, 11, 64, stones, Palette.Gold);
        var keep = new Block(0, 0, 64, 64, 52);
        var (left, right) = site.Walls(keep, stones);
        left.Gate(32, 24, 34, Palette.Light(Palette.Stone, 0.4f));
        right.Window(20, 20);
        right.Window(44, 20);
        // The hall is passed as a callback, so Battlements decides when it is drawn among its own
        // parts. Its floor at 58 is the keep's 52 plus the parapet's 6 and must move with them.
        site.Battlements(keep.Above(6, 2), stones, 4, () =>
        {
            var hall = new Block(-4, -4, 36, 36, isTall ? 46 : 24, 58);
            var (front, side) = site.Walls(hall, WallFinish.Timber(Palette.Cream, Palette.Wood));
            side.Window(18, 8);
            if (isTall)
            {
                front.Window(18, 24);
                side.Window(18, 27);
            }

            site.Hip(hall, 36, RoofFinish.Tiles(Palette.Blue), Palette.Gold);
            site.Flag(-4, -4, hall.Top + 34, 22, Palette.Orange, 1.1f);
        });
        foreach (var (x, y) in ((float, float)[])[(-32, 32), (32, -32)])
        {
            Tower(site, x, y, 12, 62, stones, Palette.Gold);
            // The cone ends at 62 + 6 + 12 * 2.6 = 99.2, so a flag at 98 starts just inside its
            // tip. A change to the tower's height or radius needs a new number here.
            if (isTall) site.Flag(x, y, 98, 14, Palette.Red, 0.7f);
        }
    }

    private static void Citadel(Site site)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.55f));
        Tower(site, -34, -34, 12, 100, stones, Palette.Gold);
        site.Box(new Block(0, 0, 92, 92, 10), stones);
        var keep = new Block(0, 0, 72, 72, 54, 10);
        var (left, right) = site.Walls(keep, stones);
        left.Gate(36, 28, 40, Palette.Gold);
        right.Banner(20, 50, 16, 36, Palette.Orange, SignEmblems.Crown);
        right.Banner(52, 50, 16, 36, Palette.Orange, SignEmblems.Crown);
        right.Window(36, 22, 12, 17);
        site.Battlements(keep.Above(6, 2), stones, 4, () =>
        {
            // The floor at 70 adds up the base of 10, the keep of 54 and the parapet of 6. The
            // flag at 156 is likewise fixed, 4 under the peak at 160.
            var hall = new Block(-4, -4, 44, 44, 40, 70);
            var (lit, shaded) = site.Walls(hall, stones);
            foreach (var u in (float[])[13, 31])
            {
                lit.Window(u, 14, 10, 17);
                shaded.Window(u, 14, 10, 17);
            }
            site.Hip(hall, 50, RoofFinish.Tiles(Palette.Blue), Palette.Gold);
            site.Flag(-4, -4, 156, 22, Palette.Orange, 1.3f);
        });
        Tower(site, -38, 38, 13, 84, stones, Palette.Gold);
        Tower(site, 38, -38, 13, 84, stones, Palette.Gold);
        site.Steps(0, 46, 30, 10);
    }

    private static void Tower(Site site, float x, float y, float radius, float height, Finish finish, SKColor trim)
    {
        var wall = site.Round(x, y, 0, radius, height, finish, 1);
        wall.Window(wall.Width * 0.5f, height * 0.62f, 8, 13);
        site.Round(x, y, height, radius + 2, 6, WallFinish.Plain(Palette.Light(Palette.Stone, 0.4f)));
        // The roof rests on the 6 high ring and grows with the radius: a tower of radius 11 and
        // height 56 has its cone from 62 to 90.6.
        site.Cone(x, y, height + 6, radius + 5, radius * 2.6f, RoofFinish.Tiles(Palette.Blue, 8), trim);
    }
}
