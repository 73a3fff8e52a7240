namespace Tessaroon.Art;

/// <summary>Where troops are made: a tent, a camp, barracks with a yard for drill.</summary>
public static class CampArt
{
    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            site.Tent(-14, -16, 42, 40, 34, CityColours.Parchment, CityColours.Crimson, CityColours.Wood);
            site.Dummy(30, 0);
            site.Campfire(10, 32);
        }
        else if (level == 2)
        {
            site.Palisade(-42, -42, 42, -42, 28);
            site.Palisade(-42, -36, -42, 6, 28);
            site.Tent(20, -18, 38, 38, 38, CityColours.Crimson, CityColours.Cream, CityColours.Wood);
            site.Tent(-20, -6, 38, 38, 38, CityColours.Crimson, CityColours.Cream, CityColours.Wood);
            site.Target(38, 24, 26);
            site.Dummy(6, 38);
            site.Flag(-38, 24, 0, 56, CityColours.Crimson, 1.1f);
        }
        else
        {
            var stones = WallFinish.Stones(CityColours.Parchment);
            var hall = new Block(-4, -20, 80, 42, 36);
            var (front, side) = site.Walls(hall, stones);
            front.Door(40, 20, 28, CityColours.Crimson);
            front.Banner(16, 30, 13, 24, CityColours.Gold);
            front.Banner(64, 30, 13, 24, CityColours.Gold);
            side.Window(21, 12, 12, 16);
            var (_, gable) = site.Gable(hall, 36, RoofFinish.Tiles(CityColours.Crimson), CityColours.Gold, stones);
            gable.Carry(SignEmblems.Sword, 25, 11, 18);
            var tower = site.Round(-36, 2, 0, 13, 62, stones);
            tower.Window(tower.Width * 0.5f, 36, 9, 14);
            site.Cone(-36, 2, 62, 19, 38, RoofFinish.Tiles(CityColours.Crimson), CityColours.Gold);
            site.Flag(-36, 2, 96, 18, CityColours.Gold);
            site.Dummy(44, 22);
            site.Target(-14, 40, 26);
        }
    }
}
