/*
 * Draws the forge in three sizes: the yard first, then the layout for the level, painted from rear
 * to front. All three use Hearth for the glowing furnace and then set a chimney of the same soot
 * colour on it, starting at the height of the furnace block. The two must be changed together.
 */
namespace Tessaroon.Art;

/// <summary>The forge: an open furnace, a smithy, a great forge with two chimneys.</summary>
public static class ForgeArt
{
    private static readonly SKColor Soot = SKColor.Parse("#7A7483");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            var furnace = new Block(-16, -14, 34, 32, 24, Lean: 3);
            Hearth(site, furnace, 17, 16, 16);
            site.Chimney(-16, -14, 24, 22, 0.9f, 14, Soot);
            foreach (var (x, y) in ((float, float)[])[(6, -30), (38, -30), (6, 4)])
                site.Pole(x, y, 0, 26, Palette.Wood, 5);
            site.Anvil(20, -10);
            // The fourth pole is left out of the loop because it stands nearest: painted after the
            // anvil, it passes in front of it.
            site.Pole(38, 4, 0, 26, Palette.Wood, 5);
            // This block is never drawn as walls. It only carries the roof at 25 to 26, the height
            // the four poles reach.
            site.Gable(new Block(22, -13, 30, 32, 1, 25), 13, RoofFinish.Shingles(Palette.Fire), Palette.DarkWood,
                WallFinish.Planks(Palette.Plank), sag: 5);
            site.Barrel(6, 34);
        }
        else if (level == 2)
        {
            var smithy = new Block(4, -14, 60, 46, 28);
            // The front wall is ignored, as the hearth stands against it and is painted over it.
            var (_, side) = site.Walls(smithy, WallFinish.Stones(Palette.Stone));
            side.Window(23, 9, light: Palette.Orange);
            site.Gable(smithy, 34, RoofFinish.Tiles(Palette.Fire), Palette.DarkWood, WallFinish.Planks(Palette.Wood));
            Hearth(site, new Block(-18, 14, 32, 24, 40, Lean: 3), 16, 18, 20);
            site.Chimney(-18, 14, 40, 34, 1.1f, 16, Soot);
            site.Anvil(20, 26, 1.1f);
            site.Barrel(42, 18);
        }
        else
        {
            // Starts at 30, below the hall's top of 38, and is painted first so that the hall
            // hides its foot.
            site.Chimney(-26, -34, 30, 66, 0.9f, 16, Soot);
            var hall = new Block(0, -10, 76, 58, 38);
            var (_, side) = site.Walls(hall, WallFinish.Stones(Palette.Stone));
            side.Window(14, 12, 12, 17, light: Palette.Orange);
            side.Window(44, 12, 12, 17, light: Palette.Orange);
            var (_, gable) = site.Gable(hall, 44, RoofFinish.Tiles(Palette.Fire), Palette.Gold,
                WallFinish.Planks(Palette.Wood));
            gable.Carry(SignEmblems.Hammer, 34, 13, 20);
            Hearth(site, new Block(-12, 26, 46, 24, 48, Lean: 4), 23, 28, 28);
            site.Chimney(-12, 26, 48, 44, 1.2f, 20, Soot);
            site.Anvil(32, 34, 1.3f);
            site.Lamp(44, 20, 28);
        }
    }

    private static void Hearth(Site site, Block block, float middle, float w, float h)
    {
        var (front, _, _) = site.Box(block, WallFinish.Stones(Soot, 8));
        front.Mouth(middle, w, h, Palette.Orange, Palette.Light(Palette.Stone, 0.2f));
        // The glow is centred low in the opening, at 0.3 of its height, and scales with its width
        // w.
        site.Air.Gleam(front.At(middle, h * 0.3f), w * 3, Palette.Orange, 110);
    }
}
