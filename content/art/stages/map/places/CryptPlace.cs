/*
 * Builds the chapel from back to front: dead tree, tower, nave, then the graves before it. The
 * walls share one stone finish and the windows one ghostly green, which the gleam in the air
 * repeats, so that the light seems to come from inside.
 */
namespace Tessaroon.Art;

/// <summary>The night chapel, lit from inside.</summary>
public static class CryptPlace
{
    private static readonly SKColor Wall = SKColor.Parse("#A79BBE"), Slate = SKColor.Parse("#5D4E8C"), Ghost = SKColor.Parse("#B7F06A");

    public static void Draw(Site site)
    {
        var stones = WallFinish.Stones(Wall, 10);
        RuinArt.DeadTree(site, -44, -22, 1.7f);
        var tower = new Block(-20, -22, 32, 32, 96);
        var (clock, _) = site.Walls(tower, stones);
        clock.Window(16, 64, 12, 20, Palette.Night, Ghost);
        site.Hip(tower, 50, RoofFinish.Shingles(Slate, 11), Palette.Gold);
        var nave = new Block(8, 2, 60, 44, 40);
        var (left, right) = site.Walls(nave, stones);
        left.Window(14, 12, 12, 20, Palette.Night, Ghost);
        // The windows stand 14 from either end of a wall that is 60 wide.
        left.Window(46, 12, 12, 20, Palette.Night, Ghost);
        right.Door(22, 22, 30, Slate);
        var (_, gable) = site.Gable(nave, 40, RoofFinish.Shingles(Slate, 11), Palette.Gold, stones);
        // The round window takes its middle from the gable's own width and so stays centred when
        // the nave changes.
        gable.Solid(Shapes.Oval(gable.Width / 2, 13, 8), Ghost);
        site.Air.Gleam(Iso.At(10, 30, 20), 90, Ghost, 80);
        Grave(site, -34, 38);
        Grave(site, -6, 44);
        Grave(site, 44, 40);
    }

    public static void Grave(Site site, float x, float y)
    {
        // The card is flat, so the grave gets its shadow from a small circle on the ground.
        site.Shadow(Solids.Circle(x, y, 7), 16);
        var stone = site.Card(x, y, 0, 20, 24);
        stone.Solid(Shapes.Arch(0, 0, 20, 24), Palette.Light(Wall, 0.15f));
        stone.Line(Shapes.Line(10, 8, 10, 18), 4);
        stone.Line(Shapes.Line(6, 14, 14, 14), 4);
    }
}
