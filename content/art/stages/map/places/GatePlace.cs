/*
 * Sets a gate wall between two equal towers. The wall is drawn after the left tower and before the
 * right one, and its ends, at -29 and 33, reach into both, so no gap shows.
 */
namespace Tessaroon.Art;

/// <summary>The old town gate, the first landmark.</summary>
public static class GatePlace
{
    public static void Draw(Site site)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.4f), 11);
        Tower(site, -38, stones);
        var wall = new Block(2, 4, 62, 26, 50);
        var (front, _) = site.Walls(wall, stones);
        front.Gate(31, 32, 36, Palette.Gold);
        site.Battlements(wall.Above(4, 2), stones, 3);
        Tower(site, 40, stones);
        site.Lamp(-20, 40, 24);
        site.Bush(44, 34, 1.1f, null, Palette.Red);
    }

    private static void Tower(Site site, float x, Finish stones)
    {
        var tower = site.Round(x, 2, 0, 19, 72, stones, 2);
        tower.Window(tower.Width * 0.42f, 40, 11, 17);
        site.Cone(x, 2, 72, 25, 44, RoofFinish.Tiles(Palette.Orange, 11), Palette.Gold);
        // The roof ends at 72 + 44 = 116, so the flag starts just below its tip.
        site.Flag(x, 2, 114, 16, Palette.Blue, 1.2f);
    }
}
