namespace Tessaroon.Art;

/// <summary>
/// One player's camp for the war table: something to live in and a flag. It stands on a pad, which is a picture of its own, and is low
/// enough to leave the name of the camp behind it free.
/// </summary>
internal static class WarCamp
{
    private static readonly SKRectI Frame = new(-84, -176, 150, 56), PadFrame = new(-118, -70, 118, 86);

    /// <summary>"Ours1" to "Theirs3", a tent, a hut and a keep. With "Asleep" it has been beaten.</summary>
    [PictureSet("war")]
    public static IEnumerable<Drawing> Camps() =>
        from side in new[] { (Name: "Ours", Colour: Palette.Blue), (Name: "Theirs", Colour: Palette.Red) }
        from level in Enumerable.Range(1, 3)
        from asleep in new[] { false, true }
        select CityPiece.Drawing(site => Draw(site, side.Colour, level, asleep), Frame, $"{side.Name}{level}{(asleep ? "Asleep" : "")}");

    public static Drawing Pad(SKColor colour, string name) => CityPiece.Drawing(
        site =>
        {
            site.Round(0, 0, 0, 56, 7, WallFinish.Plain(Palette.Shade(colour, 0.12f)), 0, 0, WallFinish.Plain(colour));
            site.Body.Shaded(Iso.Lay(Shapes.Oval(0, 0, 45), 7), Palette.Parchment, 3);
        },
        PadFrame, name);

    private static void Draw(Site site, SKColor side, int level, bool asleep)
    {
        var cloth = asleep ? Palette.Mix(side, Palette.Slate, 0.7f) : side;
        if (!asleep) site.Flag(36, -34, 7, 58, side, 1.5f);
        if (level == 1) site.Tent(-4, -4, 44, 42, 38, Palette.Cream, cloth, Palette.Wood);
        else if (level == 2) Hut(site, cloth);
        else Keep(site, cloth);
        if (!asleep) return;

        site.Flag(36, -34, 7, 34, Palette.Cream, 1.3f);
        site.Smoke(Iso.At(6, 0, 32), 0.8f, SKColor.Parse("#9C8FA6"));
    }

    private static void Hut(Site site, SKColor cloth)
    {
        var hut = new Block(-2, -4, 50, 44, 24, 7);
        var planks = WallFinish.Planks(Palette.Plank, 10);
        var (left, right) = site.Walls(hut, planks);
        left.Door(25, 15, 19, cloth);
        right.Window(22, 7, 13, 12);
        site.Gable(hut, 25, RoofFinish.Tiles(cloth, 12), Palette.Cream, planks);
    }

    private static void Keep(Site site, SKColor cloth)
    {
        var stones = WallFinish.Stones(Palette.Light(Palette.Stone, 0.4f), 11);
        var keep = new Block(0, -2, 48, 46, 29, 7);
        var (left, right) = site.Walls(keep, stones);
        left.Gate(24, 20, 21, Palette.Gold);
        right.Window(23, 10, 12, 13);
        site.Battlements(keep.Above(5, 3), stones, 3, () =>
            site.Hip(new Block(0, -2, 30, 28, 5, 41), 15, RoofFinish.Tiles(cloth, 11), Palette.Gold));
    }
}
