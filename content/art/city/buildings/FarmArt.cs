namespace Tessaroon.Art;

/// <summary>Food from the ground: a shed with sprouts, a red barn, a farm with its own windmill.</summary>
public static class FarmArt
{
    static readonly SKColor Corn = SKColor.Parse("#9CCB3B"), Pumpkin = CityColours.Orange;

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            Barn(site, new Block(-14, -20, 34, 36, 20, Lean: -1), CityColours.Plank, CityColours.Straw, 22, true);
            site.Field(new Block(-16, 24, 40, 26, 3), Corn, 2, 0.9f);
            site.Field(new Block(28, 8, 26, 58, 3), Corn, 2, 0.9f);
        }
        else if (level == 2)
        {
            Barn(site, new Block(-12, -16, 44, 46, 28), CityColours.Red, Ink.Light(CityColours.Slate, 0.2f), 30, false);
            site.Haystack(-36, 34, 0.9f);
            site.Field(new Block(30, 2, 28, 74, 4), Corn, 3, 0.9f, Pumpkin);
            site.Fence(-14, 42, 42, 42);
        }
        else
        {
            Barn(site, new Block(18, -22, 46, 46, 32), CityColours.Red, CityColours.Slate, 34, false);
            Windmill(site, -24, 4);
            site.Field(new Block(24, 26, 44, 36, 5), CityColours.Straw, 3, 1, Pumpkin);
            site.Haystack(-12, 40);
        }
    }

    static void Barn(Site site, Block barn, SKColor colour, SKColor roof, float rise, bool patched)
    {
        var planks = WallFinish.Planks(colour, 7);
        var (front, side) = site.Walls(barn, planks);
        var (middle, h) = (barn.W / 2, barn.H * 0.82f);
        front.Solid(Flat.Rect(middle - 11, 0, 22, h), Ink.Light(colour, 0.1f));
        (float U1, float V1, float U2, float V2)[] boards = [(-11, 0, 11, 1), (-11, 1, 11, 0), (-11, 1, 11, 1), (-11, 0, -11, 1), (11, 0, 11, 1)];
        foreach (var (u1, v1, u2, v2) in boards)
            front.Board(middle + u1, v1 * h, middle + u2, v2 * h, CityColours.Cream, 3.4f);
        if (patched)
            side.Patch(8, 10);
        else
            side.Window(barn.D / 2, barn.H * 0.35f);
        var (slope, gable) = site.Gable(barn, rise, patched ? RoofFinish.Shingles(roof) : RoofFinish.Tiles(roof),
            CityColours.Cream, planks, alongX: false, profile: Roofs.Barn);
        if (patched)
            slope.Cloth(12, 8, 16, 15, CityColours.Red);
        gable.Window(middle, 3, 10, 12, CityColours.Cream);
    }

    static void Windmill(Site site, float x, float y)
    {
        var tower = site.Round(x, y, 0, 19, 76, WallFinish.Plaster(CityColours.Cream, CityColours.Brick, 4), 4);
        tower.Door(tower.Width * 0.36f, 14, 22, CityColours.Blue);
        tower.Window(tower.Width * 0.7f, 26, 10, 14);
        site.Cone(x, y, 76, 20, 30, RoofFinish.Tiles(CityColours.Orange), CityColours.Gold);
        var sails = site.Card(x + 13, y + 13, 80, 100, 100);
        for (var i = 0; i < 4; i++)
        {
            var (c, s) = (MathF.Cos(0.4f + i * MathF.PI / 2), MathF.Sin(0.4f + i * MathF.PI / 2));
            SKPoint At(float along, float aside) => new(50 + c * along - s * aside, s * along + c * aside);
            sails.Solid(Ink.Polygon(At(9, 0), At(42, 0), At(42, 12), At(9, 10)), CityColours.Cream);
            sails.Line(Flat.Lines(At(25, 0), At(25, 11)), 2.4f, CityColours.Wood);
            sails.Board(50, 0, At(43, 0).X, At(43, 0).Y, CityColours.Wood, 4);
        }
        sails.Solid(Flat.Round(50, 0, 4.5f), CityColours.Gold);
    }
}
