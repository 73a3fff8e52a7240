/*
 * Builds the bed from blocks stacked on a stone base and drawn from back to front: rear post,
 * headboard, frame, mattress, pillows, blanket, then the other posts. Heights are absolute, so a
 * change to one block means moving those that rest on it.
 */
namespace Tessaroon.Art;

/// <summary>The last landmark: a castle that is a bed, with its king in it.</summary>
public static class BedPlace
{
    private static readonly SKColor Blanket = SKColor.Parse("#C4384E"), Wood = SKColor.Parse("#8B4A3A");

    public static void Draw(Site site)
    {
        var planks = WallFinish.Planks(Wood, 9);
        site.Box(new Block(0, 0, 120, 100, 12), WallFinish.Stones(Palette.Shade(Palette.Stone, 0.12f), 8));
        Post(site, -44, -36, 104);
        var head = new Block(-44, 0, 12, 64, 78, 12);
        var (_, board) = site.Walls(head, planks);
        board.Carry(SignEmblems.Crown, 32, 60, 34);
        // The headboard starts at 12 and is 78 high, so its gold rail lies at 90.
        site.Box(new Block(-44, 0, 14, 66, 7, 90), WallFinish.Plain(Palette.Gold));

        var (front, foot, _) = site.Box(new Block(6, 0, 88, 70, 26, 12), planks);
        front.Window(26, 5, 13, 14);
        front.Window(62, 5, 13, 14);
        foot.Gate(35, 20, 19, Palette.Gold);
        site.Box(new Block(6, 0, 84, 68, 13, 38, 1.5f), WallFinish.Plain(Palette.Cream));
        Pillow(site.Body, Iso.At(-22, 15, 54));
        Pillow(site.Body, Iso.At(-22, -17, 54));
        // The blanket is 74 deep over a mattress of 68, so it hangs over by 3 on each side. It
        // starts at 36, below the mattress at 38, which leaves no slit between them.
        site.Box(new Block(20, 0, 62, 74, 20, 36, 3), RoofFinish.Stripes(Blanket, Palette.Gold, 14), WallFinish.Plain(Blanket));
        Post(site, -44, 36, 104);
        Post(site, 48, -36, 74);
        Post(site, 48, 36, 74);
        site.Flag(-44, 36, 120, 18, Palette.Violet, 1.4f);
    }

    private static void Post(Site site, float x, float y, float height)
    {
        site.Round(x, y, 12, 8, height, WallFinish.Plain(Wood));
        // The post starts at 12, so its top is at height + 12 and the ball sits 6 above that.
        site.Body.Ball(Iso.At(x, y, height + 18), 15, Palette.Gold);
    }

    private static void Pillow(Pen pen, SKPoint at)
    {
        using var pillow = Shapes.Smooth(new(at.X - 42, at.Y - 6), new(at.X, at.Y - 26), new(at.X + 42, at.Y - 4), new(at.X, at.Y + 16));
        pen.Shaded(pillow, Palette.Cream, 3);
        pen.Line(Shapes.Line(at.X - 14, at.Y - 8, at.X + 10, at.Y + 2), 4, Palette.Shade(Palette.Cream, 0.22f));
    }
}
