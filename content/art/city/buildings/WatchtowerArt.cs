/*
 * Draws the watchtower as a lookout on stilts, a stone tower or a round beacon, by level. The
 * first two end in the same open lantern roof, which Roof builds on the top of their nest, while
 * the beacon stacks its own round parts. Light goes to the air layer, which is painted after the
 * whole body, so the glow lies over posts and roofs.
 */
namespace Tessaroon.Art;

/// <summary>The watchtower: a lookout on stilts, a stone tower, a beacon.</summary>
public static class WatchtowerArt
{
    private static readonly SKColor Teal = SKColor.Parse("#2FA79B");

    public static void Draw(Site site, int level)
    {
        site.Yard(level, level == 1 ? 74 : 84);
        if (level == 1)
            Stilts(site);
        else if (level == 2)
            Tower(site);
        else
            Beacon(site);
    }

    private static void Stilts(Site site)
    {
        (float X, float Y)[] legs = [(-17, -17), (17, -17), (-17, 17), (17, 17)];
        site.Shadow(new Block(0, 0, 34, 34, 30, 40));
        // The legs lean in to 0.7 of their spread and end at 52, 2 above the nest's floor, so the
        // nest drawn later covers their ends.
        foreach (var (x, y) in legs)
            site.Body.Rod(Iso.At(x, y), Iso.At(x * 0.7f, y * 0.7f, 52), Palette.Wood, 7);
        // Only the two sides that face the viewer get crossed braces; the pairs are indexes into
        // legs, so its order matters.
        foreach (var (a, b) in ((int, int)[])[(2, 3), (3, 1)])
        {
            site.Body.Rod(Iso.At(legs[a].X, legs[a].Y, 8), Iso.At(legs[b].X * 0.75f, legs[b].Y * 0.75f, 42), Palette.Plank, 5);
            site.Body.Rod(Iso.At(legs[b].X, legs[b].Y, 8), Iso.At(legs[a].X * 0.75f, legs[a].Y * 0.75f, 42), Palette.Plank, 5);
        }
        var nest = new Block(0, 0, 34, 34, 14, 50, -1.5f);
        var (front, _, _) = site.Box(nest, WallFinish.Planks(Palette.Plank), WallFinish.Plain(Palette.DarkWood));
        front.Patch(8, 7, 16, Palette.Wood);
        Roof(site, nest, 24, 26, RoofFinish.Shingles(Teal), Palette.DarkWood);
    }

    private static void Tower(Site site)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.15f));
        var shaft = new Block(0, 0, 44, 44, 66, Lean: 4);
        var (front, side) = site.Walls(shaft, stones);
        front.Door(22, 16, 25, Teal);
        front.Window(22, 38, 10, 15);
        side.Banner(22, 54, 17, 32, Teal, SignEmblems.Eye);
        // The shaft narrows from 44 to 36 on the way up, so a nest of 44 overhangs it by 4 on each
        // side.
        var nest = new Block(0, 0, 44, 44, 16, 66);
        site.Box(nest, WallFinish.Planks(Palette.Wood), WallFinish.Plain(Palette.DarkWood));
        Roof(site, nest, 26, 32, RoofFinish.Tiles(Teal), Palette.Plank);
        site.Flag(0, 0, 136, 18, Palette.Orange);
        site.Lamp(32, 26, 24);
    }

    private static void Beacon(Site site)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.35f));
        site.Round(0, 0, 0, 39, 8, stones, lid: WallFinish.Plain(Palette.Light(Palette.Stone, 0.4f)));
        var shaft = site.Round(0, 0, 8, 28, 86, stones, 6);
        shaft.Door(shaft.Width * 0.42f, 17, 26, Teal);
        foreach (var (k, v) in ((float, float)[])[(0.26f, 42), (0.68f, 30), (0.6f, 58)])
            shaft.Window(shaft.Width * k, v, 10, 15);
        // The heights are typed in and build on each other: shaft 8 to 94, gallery to 104, lamp
        // room to 136, then the cone. A taller part means raising all above it, the gleam
        // included.
        site.Round(0, 0, 94, 30, 10, WallFinish.Plain(Palette.Gold), lid: WallFinish.Plain(Palette.Night));
        var room = site.Round(0, 0, 104, 20, 32, WallFinish.Plain(Palette.Light(Palette.Glow, 0.6f)));
        foreach (var k in (float[])[0.02f, 0.34f, 0.66f, 0.98f])
            room.Board(room.Width * k, 0, room.Width * k, 32, Palette.Gold, 4.5f);
        site.Air.Gleam(Iso.At(0, 0, 118), 80, Palette.Glow, 90);
        site.Cone(0, 0, 136, 25, 36, RoofFinish.Tiles(Teal), Palette.Gold);
        site.Lamp(-30, 36, 24);
    }

    /// <summary>
    /// Expects a nest centred on the origin, because posts and lantern ignore its X and Y.
    /// </summary>
    private static void Roof(Site site, Block nest, float room, float rise, Finish finish, SKColor post)
    {
        // Keeps the posts 2 inside the nest's upper edge. A lean of -1.5 widens it, so a nest of
        // 34 gives 17 + 1.5 - 2 = 16.5.
        var w = nest.W / 2 - nest.Lean - 2;
        var d = nest.D / 2 - nest.Lean - 2;
        site.Pole(-w, -d, nest.Top, nest.Top + room, post, 5);
        var lantern = Iso.At(0, 0, nest.Top + room * 0.55f);
        site.Body.Ball(lantern, 9, Palette.Glow);
        foreach (var (x, y) in ((float, float)[])[(w, -d), (-w, d), (w, d)])
            site.Pole(x, y, nest.Top, nest.Top + room, post, 5);
        // The roof's thin block ends exactly at the post tops, and its lean is cleared so that the
        // nest's slope does not carry over.
        site.Hip(nest with { Z = nest.Top + room - 1, H = 1, Lean = 0 }, rise, finish, post);
        site.Air.Gleam(lantern, 36, Palette.Glow, 110);
    }
}
