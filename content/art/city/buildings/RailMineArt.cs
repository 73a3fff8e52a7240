/*
 * Draws a mine mouth in a hillside, richer at each level. Portal builds the framed block and
 * returns its front, so that a level can add its own patch or emblem. Two crags are drawn before
 * the portal to stand behind it and one after it to overlap its side. The rails go on the ground
 * layer, which is painted beneath the body, so the cart covers them.
 */
namespace Tessaroon.Art;

/// <summary>A tunnel into the hill with rails out of it: boarded, framed, and a gate of gold.</summary>
public static class RailMineArt
{
    private static readonly SKColor Stone = SKColor.Parse("#8C7F97");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        site.Ground.Rails(Shapes.Line(0, 0, 0, 50));
        if (level == 1)
        {
            site.Crag(4, -26, 28, 1.1f);
            site.Crag(-26, -18, 18, 1);
            Portal(site, 34, 32, Palette.Plank, WallFinish.Planks(Palette.Wood)).Patch(-3, 28, 18);
            site.Crag(27, -4, 13, 0.8f);
            site.Bush(38, 8, 0.8f);
            site.Cart(0, 37, Stone, Palette.Violet);
        }
        else if (level == 2)
        {
            site.Crag(4, -28, 38, 1.25f);
            site.Crag(-30, -18, 24, 1.2f);
            Portal(site, 42, 40, Palette.Wood, WallFinish.Stones(Palette.Stone));
            site.Crag(33, -4, 16, 1);
            site.Bush(42, 12, 0.9f);
            site.Crystal(-36, 8, 0, 14, Palette.Violet);
            site.Cart(0, 37, Stone, Palette.Violet);
            site.Lamp(26, 24, 24);
        }
        else
        {
            site.Crag(4, -28, 46, 1.55f);
            site.Crag(-33, -18, 28, 1.45f);
            var gate = Portal(site, 50, 54, Palette.Gold, WallFinish.Stones(Palette.Light(Palette.Stone, 0.4f)));
            // The pick is centred on the gate's width of 50 and spans 37 to 53 in height, between
            // the mouth's top at 34.56 and the wall's at 54.
            gate.Carry(SignEmblems.Pick, 25, 45, 16);
            site.Crag(38, -6, 19, 1.2f);
            site.Bush(48, 4, 1.1f);
            site.Crystal(-38, 10, 0, 18, Palette.Violet);
            site.Crystal(40, 18, 0, 19, Palette.Violet);
            site.Cart(0, 38, Palette.Gold, Palette.Violet);
            site.Lamp(-26, 32, 30);
        }
    }

    private static Surface Portal(Site site, float w, float h, SKColor frame, Finish finish)
    {
        var (front, _, _) = site.Box(new Block(0, -8, w, 14, h, Lean: 1), finish);
        front.Mouth(w / 2, w * 0.64f, h * 0.64f, Palette.Orange, frame);
        return front;
    }
}
