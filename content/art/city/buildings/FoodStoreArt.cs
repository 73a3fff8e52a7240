namespace Tessaroon.Art;

/// <summary>Where food keeps: houses made of giant barrels.</summary>
public static class FoodStoreArt
{
    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            var hut = Barrel(site, -8, -8, 21, 26, CityColours.Plank);
            hut.Patch(38, 16, 14);
            site.Cone(-8, -8, 26, 28, 28, RoofFinish.Shingles(CityColours.Straw), CityColours.Wood);
            site.Sack(26, 16);
            site.Sack(12, 32, 1.1f);
        }
        else if (level == 2)
        {
            Barrel(site, -8, -8, 27, 40, CityColours.Wood);
            site.Cone(-8, -8, 40, 33, 36, RoofFinish.Tiles(CityColours.Green), CityColours.Plank);
            site.Crate(36, 2, 16);
            site.Heap(36, 2, 6, CityColours.Red, 14);
            site.Sack(26, 28, 1.2f);
            site.Sign(-24, 40, SignEmblems.Apple, CityColours.Cream);
        }
        else
        {
            Barrel(site, -30, -14, 19, 44, CityColours.Wood);
            site.Dome(-30, -14, 44, 21, 20, CityColours.Green, CityColours.Gold);
            Barrel(site, 20, -28, 19, 44, CityColours.Wood);
            site.Dome(20, -28, 44, 21, 20, CityColours.Green, CityColours.Gold);
            Barrel(site, 2, 4, 28, 58, Ink.Light(CityColours.Wood, 0.1f));
            site.Cone(2, 4, 58, 34, 44, RoofFinish.Tiles(CityColours.Green), CityColours.Gold);
            site.Flag(2, 4, 98, 14, CityColours.Red, 0.9f);
            site.Crate(42, 14, 16);
            site.Heap(42, 14, 6, CityColours.Red, 14);
            site.Heap(20, 40, 8, CityColours.Orange);
            site.Sack(-36, 26, 1.2f);
            site.Sign(-14, 42, SignEmblems.Apple, CityColours.Cream, 16, 24);
        }
    }

    static Surface Barrel(Site site, float x, float y, float radius, float height, SKColor wood)
    {
        var side = site.Round(x, y, 0, radius, height, WallFinish.Planks(wood, 8), 0, 2.5f);
        foreach (var k in (float[])[0.14f, 0.86f])
        {
            side.Line(Flat.Line(0, height * k, side.Width, height * k), 9);
            side.Line(Flat.Line(0, height * k, side.Width, height * k), 4.5f, Ink.Light(CityColours.Slate, 0.3f));
        }
        side.Door(side.Width * 0.34f, 14, Math.Min(24, height * 0.72f), CityColours.Plank);
        if (height > 30)
            side.Window(side.Width * 0.68f, height * 0.4f);
        return side;
    }
}
