namespace Tessaroon.Art;

/// <summary>The heart of the city: a log keep, a stone castle, a citadel.</summary>
public static class StrongholdArt
{
    public static void Draw(Site site, int level)
    {
        site.Yard(level, 98);
        if (level == 1)
            LogKeep(site);
        else if (level == 2)
            Castle(site);
        else
            Citadel(site);
    }

    static void LogKeep(Site site)
    {
        var logs = WallFinish.Logs(CityColours.Plank);
        site.Palisade(-42, -42, 42, -42);
        site.Palisade(-42, -34, -42, 42);
        var keep = new Block(-4, -4, 50, 50, 44);
        var (left, right) = site.Walls(keep, logs);
        left.Door(25, 18, 27);
        left.Patch(4, 34, 14);
        right.Window(14, 20);
        right.Window(36, 20);
        var watch = keep.Above(16, 5);
        site.Walls(watch, WallFinish.Planks(CityColours.Wood, 9));
        site.Hip(watch, 34, RoofFinish.Shingles(CityColours.Blue), CityColours.DarkWood);
        site.Flag(-4, -4, 90, 24, CityColours.Orange, 1.1f);
        site.Palisade(-42, 42, -14, 42);
        site.Palisade(42, -42, 42, 4);
        site.Crate(30, 34, 14);
    }

    static void Castle(Site site)
    {
        var stones = WallFinish.Stones(Ink.Light(CityColours.Stone, 0.4f));
        Tower(site, -32, -32, 11, 64, stones, CityColours.Gold);
        var keep = new Block(0, 0, 64, 64, 52);
        var (left, right) = site.Walls(keep, stones);
        left.Gate(32, 24, 34, Ink.Light(CityColours.Stone, 0.4f));
        right.Window(20, 20);
        right.Window(44, 20);
        site.Battlements(keep.Above(6, 2), stones, 4, () =>
        {
            var hall = new Block(-4, -4, 36, 36, 24, 58);
            var (_, lit) = site.Walls(hall, WallFinish.Timber(CityColours.Cream, CityColours.Wood));
            lit.Window(18, 8);
            site.Hip(hall, 36, RoofFinish.Tiles(CityColours.Blue), CityColours.Gold);
            site.Flag(-4, -4, 116, 22, CityColours.Orange, 1.1f);
        });
        Tower(site, -32, 32, 12, 62, stones, CityColours.Gold);
        Tower(site, 32, -32, 12, 62, stones, CityColours.Gold);
    }

    static void Citadel(Site site)
    {
        var stones = WallFinish.Stones(Ink.Light(CityColours.Stone, 0.55f));
        Tower(site, -34, -34, 12, 100, stones, CityColours.Gold);
        site.Box(new Block(0, 0, 92, 92, 10), stones);
        var keep = new Block(0, 0, 72, 72, 54, 10);
        var (left, right) = site.Walls(keep, stones);
        left.Gate(36, 28, 40, CityColours.Gold);
        right.Banner(20, 50, 16, 36, CityColours.Orange, SignEmblems.Crown);
        right.Banner(52, 50, 16, 36, CityColours.Orange, SignEmblems.Crown);
        right.Window(36, 22, 12, 17);
        site.Battlements(keep.Above(6, 2), stones, 4, () =>
        {
            var hall = new Block(-4, -4, 44, 44, 40, 70);
            var (lit, shaded) = site.Walls(hall, stones);
            foreach (var u in (float[])[13, 31])
            {
                lit.Window(u, 14, 10, 17);
                shaded.Window(u, 14, 10, 17);
            }
            site.Hip(hall, 50, RoofFinish.Tiles(CityColours.Blue), CityColours.Gold);
            site.Flag(-4, -4, 156, 22, CityColours.Orange, 1.3f);
        });
        Tower(site, -38, 38, 13, 84, stones, CityColours.Gold);
        Tower(site, 38, -38, 13, 84, stones, CityColours.Gold);
        site.Steps(0, 46, 30, 10);
    }

    static void Tower(Site site, float x, float y, float radius, float height, Finish finish, SKColor trim)
    {
        var wall = site.Round(x, y, 0, radius, height, finish, 1);
        wall.Window(wall.Width * 0.5f, height * 0.62f, 8, 13);
        site.Round(x, y, height, radius + 2, 6, WallFinish.Plain(Ink.Light(CityColours.Stone, 0.4f)));
        site.Cone(x, y, height + 6, radius + 5, radius * 2.6f, RoofFinish.Tiles(CityColours.Blue, 8), trim);
    }
}
