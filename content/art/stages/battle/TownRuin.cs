/*
 * Draws one ruined house around the base point of a site. The ground floor with its openings comes
 * first, then broken pieces of the upper wall, beams, the rest of the gable roof, and stones last.
 * Later pieces are painted over earlier ones, so the order of the calls decides what hides what.
 */
namespace Tessaroon.Art;

/// <summary>Houses with half a roof, in bright colours.</summary>
public static class TownRuin
{
    private static readonly SKColor Dark = SKColor.Parse("#5A4468");

    /// <param name="look">How much is left: 0 to 2.</param>
    public static void Draw(Site site, SKColor colour, SKColor roof, int look)
    {
        var wall = WallFinish.Plaster(colour, Palette.Brick, 7);
        var house = new Block(0, 0, 66, 54, 38);
        var (left, right, _) = site.Box(house, wall, WallFinish.Plain(Dark));
        left.Solid(Shapes.Arch(11, 0, 18, 27), Dark);
        left.Patch(9, 14, 22);
        left.Window(48, 11, 14, 17);
        right.Window(18, 11, 14, 17);
        right.Solid(Shapes.Arch(34, 9, 13, 17), Dark);

        void Rest(float x, float y, float w, float d, float height) => site.Box(new Block(x, y, w, d, height, house.Top), wall);
        // From look 0 to 2 this piece grows 24, 30, 36 and the last one 9, 13, 17, while the one
        // before it shrinks 15, 12, 9 and the roof narrows 34, 30, 26.
        Rest(18, -23, 16, 8, 24 + look * 6);
        Rest(28, -16, 10, 20, 12);
        site.Body.Rod(Iso.At(-4, -2, house.Top + 26), Iso.At(34, -2, house.Top + 22), Palette.Wood, 7);
        site.Gable(new Block(-16, 0, 34 - look * 4, 54, 38), 32, RoofFinish.Tiles(roof, 11), Palette.Wood, WallFinish.Plain(Dark), sag: 5);
        site.Body.Rod(Iso.At(2, 16, house.Top + 12), Iso.At(30, 16, house.Top + 4), Palette.Plank, 6);
        Rest(29, 12, 8, 18, 15 - look * 3);
        Rest(25, 23, 16, 8, 9 + look * 4);
        site.Rock(44, 34, 11, Palette.Shade(colour, 0.2f));
        site.Rock(-30, 44, 9, Palette.Shade(colour, 0.2f));
    }
}
