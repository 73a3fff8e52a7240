/*
 * Draws the market from one stall, a group of three, or a hall with two smaller stalls before it.
 * Stall does the repeated work and takes its colours and scale from the caller, so Draw only
 * places it.
 */
namespace Tessaroon.Art;

/// <summary>The market: a stall, a row of stalls, a market hall.</summary>
public static class MarketArt
{
    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            Stall(site, -4, -6, Palette.Orange, Palette.Red);
            site.Crate(30, 20, 14);
            site.Sack(14, 36);
        }
        else if (level == 2)
        {
            Stall(site, 18, -24, Palette.Blue, Palette.Gold);
            Stall(site, -24, 4, Palette.Orange, Palette.Red);
            Stall(site, 26, 24, Palette.Green, Palette.Violet);
            site.Sign(-14, 44, SignEmblems.Coin, Palette.Blue);
        }
        else
        {
            site.Box(new Block(-4, -8, 84, 74, 5), WallFinish.Stones(Palette.Stone, 5));
            var hall = new Block(-4, -10, 66, 56, 34, 5);
            var (front, side) = site.Walls(hall, WallFinish.Timber(Palette.Cream, Palette.Wood, 3));
            front.Mouth(33, 18, 24, Palette.Orange, Palette.Plank);
            side.Mouth(28, 16, 22, Palette.Orange, Palette.Plank);
            site.Hip(hall, 38, RoofFinish.Stripes(Palette.Orange, Palette.Cream, 13), Palette.Gold, 8);
            site.Card(-4, -10, 72, 26, 26).Carry(SignEmblems.Coin, 13, 13, 28);
            Stall(site, -24, 34, Palette.Blue, Palette.Gold, 0.8f);
            Stall(site, 36, 24, Palette.Red, Palette.Green, 0.8f);
            site.Sack(12, 44, 1.1f);
        }
    }

    /// <summary>
    /// All measures grow with size, but x and y do not: they are the middle of the stall. At 0.8 it
    /// is 32 wide and 22.4 deep.
    /// </summary>
    internal static void Stall(Site site, float x, float y, SKColor cloth, SKColor goods, float size = 1)
    {
        var w = 40 * size;
        var d = 28 * size;
        site.Pole(x - w / 2, y - d / 2, 0, 34 * size, Palette.Wood);
        site.Pole(x + w / 2, y - d / 2, 0, 34 * size, Palette.Wood);
        site.Box(new Block(x, y + 2, w - 4, d - 8, 11 * size), WallFinish.Planks(Palette.Plank));
        // Three heaps stand on the counter's top at 11, with the cream one in the middle.
        for (var i = -1; i <= 1; i++)
            site.Heap(x + i * 11 * size, y + 3, 4.2f * size, i == 0 ? Palette.Cream : goods, 11 * size);
        // The front poles follow the counter and goods so that they pass in front of them. They
        // are 27 high, which is the awning's 40 less its drop of 13.
        site.Pole(x - w / 2, y + d / 2, 0, 27 * size, Palette.Wood);
        site.Pole(x + w / 2, y + d / 2, 0, 27 * size, Palette.Wood);
        site.Awning(new Block(x, y, w + 6, d + 6, 40 * size), cloth, 13 * size);
    }
}
