/*
 * Draws the iron store on a site in two separate ways. Draw picks one of three buildings by level,
 * and GreatVault is its own entry point for the converted store. Both lay the yard first and then
 * add parts roughly from back to front, since later shapes paint over earlier ones. Vault puts the
 * round door on a wall and serves both the strongroom and the great vault.
 */
namespace Tessaroon.Art;

/// <summary>The iron store: a shelter, a vaulted warehouse, a strongroom with a round door.</summary>
public static class IronStoreArt
{
    private static readonly SKColor Iron = SKColor.Parse("#9FB4CC"), Steel = SKColor.Parse("#6E93BC");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
            Shelter(site);
        else if (level == 2)
            Warehouse(site);
        else
            Strongroom(site);
    }

    /// <summary>The converted store: a safe as large as a house, which gains a dome and then a crown of gold.</summary>
    public static void GreatVault(Site site, int level)
    {
        var trim = level == 3 ? Palette.Gold : Iron;
        site.Yard(3);
        site.Box(new Block(-4, -8, 82, 72, 8), WallFinish.Stones(Palette.Stone, 8));
        // The safe stands on the plinth of height 8 and grows 4 a level, so its top is at 60, 64
        // and 68. The lid, flag, drum and dome take their heights from it, while the door stays at
        // 26.
        var safe = new Block(-4, -8, 68, 60, 48 + 4 * level, 8);
        var (front, side) = site.Walls(safe, WallFinish.Metal(Steel, 17));
        Vault(front, 34, 26, 22);
        side.Banner(30, safe.H - 4, 26, 36, Palette.Red, SignEmblems.Ingot);
        var lid = safe.Above(9, 4);
        site.Box(lid, WallFinish.Metal(trim, 13), WallFinish.Plain(Palette.Light(Palette.Slate, 0.25f)));
        if (level == 1)
        {
            site.Flag(-4, -8, lid.Top, 26, Palette.Red);
        }
        else
        {
            // Level 1 has no drum, so this gives 12 at level 2 and 24 at level 3. With the lid's
            // top at 73 and 77, the dome starts at 85 and 101.
            var drum = level * 12 - 12;
            var tower = site.Round(-4, -8, lid.Top, 23, drum, WallFinish.Metal(Steel, 12));
            if (level == 3) tower.Window(tower.Width / 2, 4);
            site.Dome(-4, -8, lid.Top + drum, 25, 22, level == 3 ? Palette.Gold : Palette.Blue, Palette.Gold);
            site.Flag(-4, -8, lid.Top + drum + 22, 16, Palette.Red, 0.9f);
        }

        site.Steps(-4, 28, 30, 8, 2);
        site.Ingots(41, 14, 3, Iron);
        site.Ingots(34, 40, level == 1 ? 2 : 3, Palette.Gold);
        site.Lamp(-40, 40, 30);
    }

    private static void Shelter(Site site)
    {
        var frame = new Block(-6, -6, 48, 42, 28);
        foreach (var (x, y) in ((float, float)[])[(-28, -25), (16, -25), (-28, 13)])
            site.Pole(x, y, 0, 28, Palette.Wood, 6);
        site.Ingots(-10, -6, 3, Iron);
        // The near post waits until the ingots under the roof are drawn, so that it covers them
        // and not the other way round.
        site.Pole(16, 13, 0, 28, Palette.Wood, 6);
        // The roof sits on a slab from 26 to 28, which ends level with the tops of the posts.
        var (roof, _) = site.Gable(frame with { Z = 26, H = 2 }, 18, RoofFinish.Shingles(Palette.Slate), Palette.Wood,
            WallFinish.Planks(Palette.Plank), sag: 6);
        roof.Cloth(8, 6, 17, 16, Palette.Orange);
        site.Ingots(32, 18, 2, Iron);
    }

    private static void Warehouse(Site site)
    {
        var stones = WallFinish.Stones(Palette.Stone);
        var hall = new Block(-8, -8, 58, 52, 30);
        var (front, side) = site.Walls(hall, stones);
        front.Mouth(29, 26, 24, Palette.Orange, Palette.Wood);
        side.Window(14, 11);
        side.Window(38, 11);
        site.Gable(hall, 24, WallFinish.Metal(Steel), Palette.Slate, stones, sag: 0, profile: Roofs.Vault);
        site.Ingots(38, 6, 2, Iron);
        site.Ingots(16, 36, 3, Iron);
    }

    private static void Strongroom(Site site)
    {
        var plates = WallFinish.Metal(Palette.Light(Palette.Slate, 0.25f));
        site.Box(new Block(-4, -6, 82, 72, 7), WallFinish.Stones(Palette.Stone, 7));
        var hall = new Block(-4, -6, 70, 62, 42, 7);
        var (front, side) = site.Walls(hall, plates);
        Vault(front, 35, 21, 17);
        side.Window(16, 16);
        side.Window(46, 16);
        side.Carry(SignEmblems.Ingot, 31, 24, 16);
        site.Gable(hall, 30, WallFinish.Metal(Palette.Blue, 14), Palette.Gold, plates, sag: 0, profile: Roofs.Vault);
        site.Ingots(38, 34, 3, Palette.Gold);
        site.Ingots(-16, 40, 3, Iron);
    }

    private static void Vault(Surface wall, float u, float v, float radius)
    {
        wall.Solid(Shapes.Oval(u, v, radius), Palette.Gold);
        wall.Solid(Shapes.Oval(u, v, radius * 0.8f), Palette.Light(Palette.Stone, 0.3f));
        for (var i = 0; i < 3; i++)
        {
            // Each bar runs through the centre to both sides, so three bars 60 degrees apart make
            // six even arms. With radius 22 they reach 12.1, inside the pale plate of 17.6, and
            // the hub of 5.72 drawn last hides their crossing.
            var c = MathF.Cos(0.4f + i * MathF.PI / 3) * radius * 0.55f;
            var s = MathF.Sin(0.4f + i * MathF.PI / 3) * radius * 0.55f;
            wall.Board(u - c, v - s, u + c, v + s, Palette.Gold, 3.4f);
        }
        wall.Solid(Shapes.Oval(u, v, radius * 0.26f), Palette.Gold);
    }
}
