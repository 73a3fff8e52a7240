namespace Tessaroon.Art;

/// <summary>Where people live: a patched hut, a timbered house, a town house.</summary>
public static class HouseArt
{
    static readonly SKColor[] Roofs = [CityColours.Orange, SKColor.Parse("#EE7A4B"), SKColor.Parse("#EDB545")];

    /// <param name="look">A street needs different neighbours: 0 to 2.</param>
    public static void Draw(Site site, int level, int look = 0)
    {
        var roof = Roofs[look];
        site.Yard(level);
        if (level == 1)
            Hut(site, roof);
        else if (level == 2)
            Cottage(site, roof, look == 1);
        else
            TownHouse(site, roof);
    }

    static void Hut(Site site, SKColor colour)
    {
        var planks = WallFinish.Planks(CityColours.Plank);
        var hut = new Block(-4, -6, 46, 40, 29, Lean: -1);
        var (left, right) = site.Walls(hut, planks);
        left.Door(14);
        left.Patch(27, 14, 15);
        right.Window(20, 9);
        var (roof, _) = site.Gable(hut, 30, RoofFinish.Shingles(colour), CityColours.DarkWood, planks, sag: 8);
        roof.Cloth(28, 13, 19, 19, CityColours.Blue);
        site.Crate(38, 22, 13);
        site.Bush(-34, 36, 0.9f);
    }

    static void Cottage(Site site, SKColor colour, bool turned)
    {
        var timber = WallFinish.Timber(CityColours.Cream, CityColours.Wood);
        site.Box(new Block(-4, -6, 62, 54, 5), WallFinish.Stones(CityColours.Stone, 5));
        site.Chimney(-20, -18, 35, 50, 0.7f);
        var house = new Block(-4, -6, 56, 48, 36, 5, -1.5f);
        var (left, right) = site.Walls(house, timber);
        left.Door(turned ? 28 : 14);
        if (!turned)
            left.Window(42, 12);
        right.Window(12, 12);
        right.Window(36, 12);
        var (_, gable) = site.Gable(house, 36, RoofFinish.Tiles(colour), CityColours.Wood, timber, !turned);
        gable.Window(gable.Width / 2, 5);
        site.Barrel(40, 20);
        site.Bush(14, 38, 1, null, CityColours.Red);
        site.Lamp(-36, 40);
    }

    static void TownHouse(Site site, SKColor colour)
    {
        var (timber, tiles) = (WallFinish.Timber(CityColours.Cream, CityColours.DarkWood, 3), RoofFinish.Tiles(colour));
        site.Box(new Block(-2, -8, 78, 62, 6), WallFinish.Stones(CityColours.Stone, 6));
        site.Chimney(-30, -22, 60, 56, 1);
        site.Chimney(8, -22, 60, 50, 0.8f);
        var ground = new Block(-2, -8, 70, 54, 30, 6);
        var (_, below) = site.Walls(ground, WallFinish.Stones(CityColours.Parchment, 8));
        below.Window(14, 8);
        below.Window(40, 8);
        var upper = ground.Above(28, 3);
        var (_, above) = site.Walls(upper, timber);
        above.Window(11, 8);
        above.Window(30, 8);
        above.Window(49, 8);
        var (_, gable) = site.Gable(upper, 42, tiles, CityColours.Gold, timber);
        gable.Window(30, 8);

        var porch = new Block(-10, 24, 34, 14, 36, 6);
        var (front, side) = site.Walls(porch, WallFinish.Stones(CityColours.Parchment, 8));
        front.Door(17, 16, 25, CityColours.Blue);
        side.Window(7, 10, 7);
        var room = porch.Above(24, 2);
        var (balcony, _) = site.Walls(room, timber);
        balcony.Window(19, 5, 16, 16);
        var (_, crown) = site.Gable(room, 30, tiles, CityColours.Gold, timber, alongX: false);
        crown.Window(19, 3, 9, 11);
        site.Steps(-10, 31, 20, 6, 2);
        site.Bush(22, 36, 1, null, CityColours.Red);
        site.Lamp(-40, 40, 30);
        site.Lamp(40, 36, 30);
    }
}
