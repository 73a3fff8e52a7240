namespace Tessaroon.Art;

/// <summary>One player's camp as a piece for the table: a pad in the colour of the side, something to live in, a flag.</summary>
public static class WarCamp
{
    public static readonly SKColor Ours = Palette.Blue, Theirs = Palette.Red;

    /// <param name="level">1 is a tent, 2 a hut, 3 a keep.</param>
    public static void Draw(Site site, SKColor side, int level, bool beaten = false)
    {
        Pad(site, side);
        var cloth = beaten ? Palette.Mix(side, Palette.Slate, 0.7f) : side;
        if (!beaten)
            site.Flag(36, -34, 7, 58, side, 1.5f);
        if (level == 1)
            site.Tent(-4, -4, 44, 42, 38, Palette.Cream, cloth, Palette.Wood);
        else if (level == 2)
            Hut(site, cloth);
        else
            Keep(site, cloth);
        if (beaten)
            White(site);
    }

    /// <summary>A seat, taken or not.</summary>
    public static void Pad(Site site, SKColor side)
    {
        site.Round(0, 0, 0, 56, 7, WallFinish.Plain(Palette.Shade(side, 0.12f)), 0, 0, WallFinish.Plain(side));
        site.Body.Shaded(Iso.Lay(Shapes.Oval(0, 0, 45), 7), Palette.Parchment, 3);
    }

    private static void Hut(Site site, SKColor cloth)
    {
        var hut = new Block(-2, -4, 50, 44, 30, 7);
        var planks = WallFinish.Planks(Palette.Plank, 10);
        var (left, right) = site.Walls(hut, planks);
        left.Door(25, 16, 23, cloth);
        right.Window(22, 9, 13, 14);
        site.Gable(hut, 32, RoofFinish.Tiles(cloth, 12), Palette.Cream, planks);
    }

    private static void Keep(Site site, SKColor cloth)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.4f), 11);
        var keep = new Block(0, -2, 52, 50, 48, 7);
        var (left, right) = site.Walls(keep, stones);
        left.Gate(26, 22, 28, Palette.Gold);
        right.Window(25, 20, 13, 17);
        site.Battlements(keep.Above(5, 3), stones, 3, () =>
            site.Hip(new Block(0, -2, 34, 32, 8, 60), 34, RoofFinish.Tiles(cloth, 11), Palette.Gold));
    }

    private static void White(Site site)
    {
        site.Flag(36, -34, 7, 34, Palette.Cream, 1.3f);
        site.Smoke(Iso.At(6, 0, 50), 0.9f, SKColor.Parse("#9C8FA6"));
    }
}
