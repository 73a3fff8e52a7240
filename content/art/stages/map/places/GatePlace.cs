namespace Tessaroon.Art;

/// <summary>Where every journey starts: the old town gate.</summary>
public static class GatePlace
{
    public static void Draw(Site site)
    {
        var stones = WallFinish.Stones(Ink.Light(CityColours.Stone, 0.4f), 11);
        Tower(site, -38, stones);
        var wall = new Block(2, 4, 62, 26, 50);
        var (front, _) = site.Walls(wall, stones);
        front.Gate(31, 32, 36, CityColours.Gold);
        site.Battlements(wall.Above(4, 2), stones, 3);
        Tower(site, 40, stones);
        site.Lamp(-20, 40, 24);
        site.Bush(44, 34, 1.1f, null, CityColours.Red);
    }

    static void Tower(Site site, float x, Finish stones)
    {
        var tower = site.Round(x, 2, 0, 19, 72, stones, 2);
        tower.Window(tower.Width * 0.42f, 40, 11, 17);
        site.Cone(x, 2, 72, 25, 44, RoofFinish.Tiles(CityColours.Orange, 11), CityColours.Gold);
        site.Flag(x, 2, 114, 16, CityColours.Blue, 1.2f);
    }
}
