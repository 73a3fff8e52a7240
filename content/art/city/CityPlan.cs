/*
 * Fills a Town with everything that stands in the city picture. Buildings and Border place fixed
 * pieces by column and row; Woods then scatters plants over what is left, asking the town which
 * spots are taken, so it must run last. The same plan comes out each time because the chance has a
 * fixed seed.
 */
namespace Tessaroon.Art;

/// <summary>What stands where in the picture of the city.</summary>
public static class CityPlan
{
    private static readonly SKColor Murk = SKColor.Parse("#A68BC9");

    public static void Buildings(Town town)
    {
        town.Build(-4, -2, s => LodgeArt.Draw(s, 1));
        town.Build(-3, -2, s => IronMineArt.Draw(s, 2));
        town.Build(-3, -1, s => IronStoreArt.Draw(s, 3));
        town.Build(-2, -2, s => RailMineArt.Draw(s, 3));
        town.Build(-2, -1, s => s.Cart(0, 10, Palette.Slate, Palette.Violet));
        town.Build(-2, 0, s => ForgeArt.Draw(s, 3));
        town.Build(-1, -2, PlotArt.Locked);
        town.Build(-1, 0, s => CampArt.Draw(s, 3));
        town.Build(-1, 1, s => HouseArt.Draw(s, 3));
        town.Build(0, -2, s => WatchtowerArt.Draw(s, 3));
        town.Build(0, -1, s => CollegeArt.Draw(s, 3));
        town.Build(0, 0, s => StrongholdArt.Draw(s, StrongholdArt.Steps));
        town.Build(0, 1, s => HouseArt.Draw(s, 2, 1));
        town.Build(0, 2, s => FoodStoreArt.Draw(s, 3));
        // Halves lie between the plots: here the streets along column 0.5 and row 0.5 cross.
        town.Build(0.5f, 0.5f, s => s.Fountain(0, 0));
        town.Build(1, -1, s => AlchemyArt.Draw(s, 3));
        town.Build(1, 0, s => HatcheryArt.Draw(s, 2));
        town.Build(1, 1, s => MarketArt.Draw(s, 2));
        town.Build(1, 2, PlotArt.UnderConstruction);
        town.Build(1, 3, s => HouseArt.Draw(s, 1, 2));
        town.Build(2, 0, s => HouseArt.Draw(s, 2, 2));
        town.Build(2, 1, s => HouseArt.Draw(s, 1, 1));
        town.Build(2, 2, s => HouseArt.Draw(s, 2));
        town.Build(2, 3, PlotArt.Free);
        town.Build(3, 1, PlotArt.Free);
        town.Build(3, 2, s => FarmArt.Draw(s, 1));
        town.Build(4, 2, s => FarmArt.Draw(s, 3));
        // Where the street along row 2.5 meets the creek, which runs near column 3.5.
        town.Build(3.5f, 2.5f, s => s.Bridge(92, 28));
        town.Build(3.05f, 4.5f, s => s.Jetty(11));
    }

    /// <summary>The palisade that holds the line, and the ruins behind it.</summary>
    public static void Border(Town town)
    {
        town.Build(-3, -3.2f, RuinArt.Yard);
        town.Build(-2, -4, RuinArt.House);
        town.Build(-2, -3, RuinArt.Tower);
        town.Build(-1, -4, RuinArt.Yard);
        town.Build(-1, -3, RuinArt.House);
        town.Build(0, -3, RuinArt.Yard);
        // Ten sections, at columns -3.25 to 1.25.
        for (var column = -3.25f; column < 1.5f; column += 0.5f)
            town.Build(column, -2.5f, s => s.Palisade(-36, 0, 36, 0, 27), 38);
        (float Column, float Row, float Width)[] fog = [(-3.4f, -3.4f, 260), (-1.5f, -3.5f, 220), (0.2f, -3.4f, 240), (-1.6f, -4.6f, 320)];
        foreach (var (column, row, width) in fog)
            town.Build(column, row, s => s.Fog(width, Murk));
    }

    /// <summary>Trees wherever nothing else is: a forest far away, single ones in town, dead ones beyond the palisade.</summary>
    public static void Woods(Town town, SKPath land, SKPath streets, SKPath held)
    {
        using var roads = Shapes.Thick(streets, 60);
        // Skipped spots draw fewer numbers than planted ones, so moving a building or street can
        // also change the trees that come after it.
        var chance = new Random(11);
        for (var column = -7f; column < 8; column += 0.2f)
        {
            for (var row = -7f; row < 8; row += 0.2f)
            {
                // Shifts each spot by less than half a grid step, which hides the grid yet keeps
                // neighbours apart.
                var (x, y) = (column + 0.1f * chance.NextSingle(), row + 0.1f * chance.NextSingle());
                var spot = Town.Spot(x, y);
                // Streets are tested with the flat spot, land and held ground with the point in
                // the view, as each path was built.
                var at = Town.At(x, y);
                var dead = held.Contains(at.X, at.Y);
                // The edge of the forest slants: at x 0 it lies at y -650, at x 500 at y -730.
                var far = at.Y < -650 - at.X * 0.16f;
                var density = at.Y > 430 ? 0.3f : 0.16f;
                // Dead ground wins over the far forest here, though a far dead tree still gets the
                // larger size.
                if (dead) density = 0.13f;
                else if (far) density = 0.95f;
                if (chance.NextSingle() > density || roads.Contains(spot.X, spot.Y) || town.Occupied(x, y, far ? 12 : 16) || !Dry(land, at))
                    continue;
                // Far spots draw kinds 0 to 3, only pines and plain trees; near ones also get
                // orange trees, bushes and rocks.
                var kind = chance.Next(far ? 4 : 9);
                var size = (0.75f + 0.4f * chance.NextSingle()) * (far ? 1.2f : 1);
                town.Build(x, y, site =>
                {
                    if (dead) RuinArt.DeadTree(site, 0, 0, size * 0.8f);
                    else Grow(site, kind, size);
                }, 5);
            }
        }
    }

    /// <summary>
    /// Tests four points around the spot rather than the spot itself, which keeps plants off the
    /// shore and the creek banks.
    /// </summary>
    private static bool Dry(SKPath land, SKPoint at) => land.Contains(at.X, at.Y + 18) && land.Contains(at.X, at.Y - 18)
        && land.Contains(at.X - 30, at.Y) && land.Contains(at.X + 30, at.Y);

    /// <summary>
    /// Of nine kinds three are pines, two trees, three bushes and one a rock, so the ranges set how
    /// often each appears.
    /// </summary>
    private static void Grow(Site site, int kind, float size)
    {
        if (kind < 3)
            site.Pine(0, 0, size);
        else if (kind < 5)
            site.Tree(0, 0, size * 0.85f, kind == 4 ? Palette.Mix(Palette.Leaf, Palette.Orange, 0.75f) : null);
        else if (kind < 8)
            site.Bush(0, 0, size, flowers: kind == 6 ? Palette.Gold : null);
        else
            site.Rock(0, 0, 9 * size);
    }
}
