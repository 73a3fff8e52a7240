/*
 * Draws the hunters' lodge, with one branch of Draw for each look: a tent at level 1, a cabin at
 * level 2 and a larger hall on a plinth above that. The two log buildings share Cabin, which
 * scales its openings to the block it is given, and Trophy hangs the antlers in all three. Trees
 * and chimneys come before the walls that should cover them.
 */
namespace Tessaroon.Art;

/// <summary>The hunters' home: a hide tent, a log cabin, a great hall under antlers.</summary>
public static class LodgeArt
{
    private static readonly SKColor Moss = SKColor.Parse("#4F9A62"), Hide = SKColor.Parse("#D6A06A");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            site.Pine(-34, -34, 1.1f);
            site.Tent(-8, -10, 48, 42, 40, Hide, Moss, Palette.Wood);
            Trophy(site, -8, 14, 38, 20);
            site.Campfire(22, 32, 0.9f);
        }
        else if (level == 2)
        {
            site.Pine(-38, -38, 1.3f);
            site.Chimney(8, -26, 30, 44, 0.8f, colour: Palette.Stone);
            var cabin = new Block(-4, -8, 56, 48, 28);
            Cabin(site, cabin, 40, Palette.Wood);
            Trophy(site, -4, 26, 52, 24);
            site.Body.Rod(Iso.At(36, 28, 3), Iso.At(36, 6, 3), Palette.Plank, 9);
            site.Body.Rod(Iso.At(42, 28, 3), Iso.At(42, 6, 3), Palette.Plank, 9);
            // The third log lies at x 39, midway between those at 36 and 42, and 5 higher, so the
            // three read as a stack.
            site.Body.Rod(Iso.At(39, 28, 8), Iso.At(39, 6, 8), Palette.Plank, 9);
        }
        else
        {
            site.Pine(-40, -42, 1.6f);
            site.Pine(42, -42, 1.3f);
            site.Chimney(18, -26, 40, 70, 1.1f, 13, Palette.Stone);
            site.Box(new Block(-2, -6, 80, 70, 6), WallFinish.Stones(Palette.Stone, 6));
            Cabin(site, new Block(-2, -8, 68, 60, 34, 6), 62, Palette.Gold);
            Trophy(site, -2, 30, 74, 36);
            site.Steps(-2, 29, 26, 6, 2);
            site.Campfire(34, 40, 1.1f);
            site.Sign(-36, 40, SignEmblems.Paw, Moss, 14, 22);
        }
    }

    private static void Cabin(Site site, Block cabin, float rise, SKColor trim)
    {
        var logs = WallFinish.Logs(Palette.Plank);
        var (front, side) = site.Walls(cabin, logs);
        front.Door(cabin.W / 2, 16, 23, Moss);
        front.Window(cabin.W * 0.16f, 10);
        front.Window(cabin.W * 0.84f, 10);
        side.Window(cabin.D * 0.3f, 10);
        side.Window(cabin.D * 0.7f, 10);
        // With alongX off, the gable end stands over the front wall, so its window is centred by
        // the cabin's width and not its depth.
        var (_, gable) = site.Gable(cabin, rise, RoofFinish.Shingles(Moss, 11), trim, logs, alongX: false);
        gable.Window(cabin.W / 2, 4, 14, 16);
    }

    private static void Trophy(Site site, float x, float y, float z, float size) =>
        site.Card(x, y, z, size, size).Carry(Yardwork.Antlers, size / 2, size / 2, size);
}
