/*
 * Draws the iron mine and its converted form. Draw sets the same two rocks at the rear for any
 * level and then one of three layouts; Deep uses one layout whose sizes grow by formulas from
 * level. Both rely on Shaft for the headframe, which paints its legs, braces and wheel in a fixed
 * order so that near beams cover far ones.
 */
namespace Tessaroon.Art;

/// <summary>The iron mine: a dug hole, a headframe, a great winding wheel.</summary>
public static class IronMineArt
{
    private static readonly SKColor Rust = SKColor.Parse("#B5614A"), Ore = SKColor.Parse("#8FA6C4"), Verdigris = SKColor.Parse("#4FAE9B");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        site.Rock(-30, -30, 20, Rust, 1.5f);
        site.Rock(4, -36, 16, Rust, 1.2f);
        if (level == 1)
        {
            Shaft(site, -6, -4, 17, 38, 0.8f, Palette.Plank);
            site.Ore(28, 20, 9, Rust, Ore);
        }
        else if (level == 2)
        {
            site.Rock(-38, 0, 14, Rust, 1.2f);
            var shed = new Block(24, -20, 34, 34, 24);
            var (front, side) = site.Walls(shed, WallFinish.Planks(Palette.Plank));
            front.Door(17);
            side.Window(17, 8);
            site.Gable(shed, 22, RoofFinish.Tiles(Rust), Palette.Wood, WallFinish.Planks(Palette.Plank));
            Shaft(site, -14, 6, 20, 66, 1.15f, Palette.Wood);
            site.Cart(26, 28, Rust, Ore, true);
        }
        else
        {
            site.Rock(-42, -4, 15, Rust, 1.4f);
            var house = new Block(22, -18, 48, 44, 34);
            var (front, side) = site.Walls(house, WallFinish.Stones(Palette.Stone));
            front.Door(34, 15, 23, Rust);
            side.Window(12, 12);
            side.Window(32, 12);
            site.Chimney(32, -32, 40, 46);
            site.Gable(house, 32, RoofFinish.Tiles(Rust), Palette.Gold, WallFinish.Stones(Palette.Stone));
            Shaft(site, -18, 8, 23, 100, 1.7f, Palette.Light(Palette.Slate, 0.2f), Palette.Gold);
            site.Ore(14, 38, 9, Rust, Ore);
            site.Cart(38, 26, Ore, Ore, true);
        }
    }

    /// <summary>The converted mine: a steel tower over a shaft that reaches the crystals, then a second one, then gold.</summary>
    public static void Deep(Site site, int level)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Slate, 0.3f));
        var trim = level == 3 ? Palette.Gold : Palette.Copper;
        site.Yard(3);
        site.Rock(-34, -32, 20, Rust, 2.2f);
        // The walls are 32, 38 and 44 high at levels 1 to 3. The chimney below is placed from
        // house.Top, so it rises with them.
        var house = new Block(20, -22, 50, 42, 26 + 6 * level);
        var (front, side) = site.Walls(house, stones);
        front.Mouth(36, 16, 22, Palette.Mint, trim);
        side.Window(11, 12);
        side.Window(31, 12);
        site.Gable(house, 22, WallFinish.Metal(Verdigris, 12), trim, stones, sag: 0, profile: Roofs.Vault);
        site.Chimney(32, -24, house.Top + 16, 16 + 8 * level);
        Shaft(site, -20, 6, 22, 92 + 14 * level, 1.6f + 0.15f * level, Verdigris, trim);
        // The second shaft takes the place of the cart from level 2 on, 50 high at first and 60 at
        // level 3.
        if (level > 1) Shaft(site, 31, 18, 11, 30 + 10 * level, 0.95f, Verdigris, trim);
        else site.Cart(34, 20, Rust, Palette.Mint, true);
        site.Crystal(-36, 40, 0, 8 + level, Palette.Mint);
        site.Ore(8, 40, 9, Rust, Palette.Mint);
        if (level == 3) site.Ingots(36, 40, 2, Palette.Gold);
    }

    /// <summary>A frame of four legs with a wheel on top, over a dark hole.</summary>
    private static void Shaft(Site site, float x, float y, float foot, float height, float wheel, SKColor beam, SKColor? rim = null)
    {
        // The callback paints the top of the box as a dark hole with a plank border. The box is 5
        // high, which is where the legs start.
        site.Box(new Block(x, y, foot * 2 + 4, foot * 2 + 4, 5), WallFinish.Planks(Palette.Wood), side =>
        {
            side.Base(Palette.Plum);
            side.Line(side.Sheet(), 12, Palette.Plank);
        });
        site.Shadow(new Block(x, y, 16, 16, height));
        SKPoint Leg(int i, float k)
        {
            // The bits of i pick the corner: odd numbers lie at larger x, 2 and 3 at larger y, so
            // 0 is the far leg and 3 the near one. k runs from the foot at 0 to the top at 1,
            // where the spread has shrunk to 0.32 of foot: 20 becomes 6.4.
            var spread = foot * (1 - 0.68f * k);
            return Iso.At(x + (i % 2 * 2 - 1) * spread, y + (i / 2 * 2 - 1) * spread, 5 + (height - 5) * k);
        }
        site.Body.Rod(Leg(0, 0), Leg(0, 1), beam, 7);
        // The rod down the middle comes after the far leg and before the others, as it hangs
        // between them.
        site.Body.Rod(Iso.At(x, y, 2), Iso.At(x, y, height), Palette.DarkWood, 3);
        site.Body.Rod(Leg(1, 0), Leg(1, 1), beam, 7);
        site.Body.Rod(Leg(2, 0), Leg(2, 1), beam, 7);
        // Braces are drawn only on the two near faces, which meet at leg 3. That leg comes last
        // and covers their ends.
        foreach (var k in (float[])[0.36f, 0.68f])
        {
            site.Body.Rod(Leg(2, k), Leg(3, k), beam, 5);
            site.Body.Rod(Leg(3, k), Leg(1, k), beam, 5);
        }
        site.Body.Rod(Leg(3, 0), Leg(3, 1), beam, 7);
        var size = 22 * wheel;
        // The card starts 0.35 of its size below the top of the frame, so the wheel overlaps the
        // legs.
        var card = site.Card(x, y, height - size * 0.35f, size, size);
        var middle = size / 2;
        card.Line(Shapes.Oval(middle, middle, middle * 0.9f), 13);
        // Without a rim colour the ring is Rust and the spokes are Plank; a given colour is used
        // for both.
        card.Line(Shapes.Oval(middle, middle, middle * 0.9f), 7.5f, rim ?? Rust);
        // Each board crosses the whole wheel, so three of them, a third of pi apart, make six even
        // spokes. They end at 0.8 of the half size, inside the ring at 0.9.
        for (var i = 0; i < 3; i++)
        {
            var c = MathF.Cos(0.3f + i * MathF.PI / 3) * middle * 0.8f;
            var s = MathF.Sin(0.3f + i * MathF.PI / 3) * middle * 0.8f;
            card.Board(middle - c, middle - s, middle + c, middle + s, rim ?? Palette.Plank, 3);
        }
        card.Solid(Shapes.Oval(middle, middle, 3 * wheel), Palette.Slate);
    }
}
