/*
 * Draws the farm and, through Mill, the building it can be converted into. Both entry points lay a
 * yard and then combine the same two helpers, Barn and Windmill, with fields, sacks and hay from
 * Site. The helpers take position, colours and size as arguments, so a change in them shows in
 * both the farm and the mill.
 */
namespace Tessaroon.Art;

/// <summary>The farm: a shed with sprouts, a red barn, a farm with its own windmill.</summary>
public static class FarmArt
{
    private static readonly SKColor Corn = SKColor.Parse("#9CCB3B"), Pumpkin = Palette.Orange;

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            Barn(site, new Block(-14, -20, 34, 36, 20, Lean: -1), Palette.Plank, Palette.Straw, 22, true);
            site.Field(new Block(-16, 24, 40, 26, 3), Corn, 2, 0.9f);
            site.Field(new Block(28, 8, 26, 58, 3), Corn, 2, 0.9f);
        }
        else if (level == 2)
        {
            Barn(site, new Block(-12, -16, 44, 46, 28), Palette.Red, Palette.Light(Palette.Slate, 0.2f), 30, false);
            site.Haystack(-36, 34, 0.9f);
            site.Field(new Block(30, 2, 28, 74, 4), Corn, 3, 0.9f, Pumpkin);
            site.Fence(-14, 42, 42, 42);
        }
        else
        {
            Barn(site, new Block(18, -22, 46, 46, 32), Palette.Red, Palette.Slate, 34, false);
            Windmill(site, -24, 4, Palette.Orange);
            site.Field(new Block(24, 26, 44, 36, 5), Palette.Straw, 3, 1, Pumpkin);
            site.Haystack(-12, 40);
        }
    }

    /// <summary>The converted farm: all is built around one great mill, which gains a barn and then a granary.</summary>
    public static void Mill(Site site, int level)
    {
        // The yard stays at 3 here, because level counts the steps of the conversion and not those
        // of the farm.
        site.Yard(3);
        if (level == 3)
        {
            // The granary stands at the rear, so it is painted before the barn and the mill.
            site.Round(22, -38, 0, 14, 76, WallFinish.Planks(Palette.Plank), belly: 2);
            site.Dome(22, -38, 76, 16, 15, Palette.Blue, Palette.Gold);
        }

        if (level > 1) Barn(site, new Block(32, -16, 30, 36, 24), Palette.Red, Palette.Blue, 24, false);
        else site.Field(new Block(28, -22, 32, 44, 5), Palette.Straw, 3);
        site.Round(-12, 2, 0, 28, 20, WallFinish.Stones(Palette.Stone, 7)).Door(30, 14, 18, Palette.Red);
        // The mill starts at 20, the top of the stone base drawn just before, which also carries
        // the door. Its size grows from 1.26 at level 1 to 1.38 at level 3.
        Windmill(site, -12, 2, Palette.Blue, 1.2f + 0.06f * level, 20);
        site.Field(new Block(30, 26, 30, 36, 5), Palette.Straw, 3, 1, level > 1 ? Pumpkin : null);
        site.Sack(-34, 38, 1.2f);
        // Adds one sack for each level above the first: none at level 1, and at level 3 two, at x
        // -17 and 0.
        for (var i = 1; i < level; i++) site.Sack(-34 + i * 17, 42, 1.1f);
    }

    private static void Barn(Site site, Block barn, SKColor colour, SKColor roof, float rise, bool patched)
    {
        var planks = WallFinish.Planks(colour, 7);
        var (front, side) = site.Walls(barn, planks);
        var middle = barn.W / 2;
        var h = barn.H * 0.82f;
        front.Solid(Shapes.Rect(middle - 11, 0, 22, h), Palette.Light(colour, 0.1f));
        (float U1, float V1, float U2, float V2)[] boards = [(-11, 0, 11, 1),
            (-11, 1, 11, 0), (-11, 1, 11, 1), (-11, 0, -11, 1), (11, 0, 11, 1)];
        foreach (var (u1, v1, u2, v2) in boards)
            front.Board(middle + u1, v1 * h, middle + u2, v2 * h, Palette.Cream, 3.4f);
        if (patched)
            side.Patch(8, 10);
        else
            side.Window(barn.D / 2, barn.H * 0.35f);
        // With alongX false the gable stands over the front wall, so the middle of that wall also
        // centres the gable window.
        var (slope, gable) = site.Gable(barn, rise, patched ? RoofFinish.Shingles(roof) : RoofFinish.Tiles(roof),
            Palette.Cream, planks, alongX: false, profile: Roofs.Barn);
        if (patched)
            slope.Cloth(12, 8, 16, 15, Palette.Red);
        gable.Window(middle, 3, 10, 12, Palette.Cream);
    }

    private static void Windmill(Site site, float x, float y, SKColor roof, float size = 1, float z = 0)
    {
        var radius = 19 * size;
        // Taking z off keeps the top at 76 * size whatever the base, in line with the sails, which
        // hang at 80 * size.
        var height = 76 * size - z;
        var tower = site.Round(x, y, z, radius, height, WallFinish.Plaster(Palette.Cream, Palette.Brick, 4), 4);
        // A raised mill gets no door, since it would open above the ground.
        if (z == 0) tower.Door(tower.Width * 0.36f, 14, 22, Palette.Blue);
        tower.Window(tower.Width * 0.7f, 26, 10, 14);
        site.Cone(x, y, z + height, radius + 1, 30 * size, RoofFinish.Tiles(roof), Palette.Gold);
        var sails = site.Card(x + 13 * size, y + 13 * size, 80 * size, 100, 100);
        for (var i = 0; i < 4; i++)
        {
            // c and s hold both the turn and the size, so At turns and scales in one step. The
            // four sails are a quarter turn apart; line widths and the hub do not grow with size.
            var c = MathF.Cos(0.4f + i * MathF.PI / 2) * size;
            var s = MathF.Sin(0.4f + i * MathF.PI / 2) * size;
            SKPoint At(float along, float aside) => new(50 + c * along - s * aside, s * along + c * aside);
            sails.Solid(Shapes.Polygon(At(9, 0), At(42, 0), At(42, 12), At(9, 10)), Palette.Cream);
            sails.Line(Shapes.Lines(At(25, 0), At(25, 11)), 2.4f, Palette.Wood);
            // The spar follows the sail to cover its straight edge.
            sails.Board(50, 0, At(43, 0).X, At(43, 0).Y, Palette.Wood, 4);
        }
        sails.Solid(Shapes.Oval(50, 0, 4.5f), Palette.Gold);
    }
}
