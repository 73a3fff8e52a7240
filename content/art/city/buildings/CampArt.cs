/*
 * Draws the troops' camp in one method: the yard first, then one of three fixed layouts chosen by
 * level. Tents, fences, targets and flags come ready-made from Site, so the code decides where
 * they stand and in which order they are painted, rear parts before front ones.
 */
namespace Tessaroon.Art;

/// <summary>The troops' camp: a tent, a camp, barracks with a yard for drill.</summary>
public static class CampArt
{
    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            site.Tent(-14, -16, 42, 40, 34, Palette.Parchment, Palette.Crimson, Palette.Wood);
            site.Dummy(30, 0);
            site.Campfire(10, 32);
        }
        else if (level == 2)
        {
            // The two fences follow the rear edges of the plot and leave the front open for the
            // tents and the drill gear.
            site.Palisade(-42, -42, 42, -42, 28);
            site.Palisade(-42, -36, -42, 6, 28);
            site.Tent(20, -18, 38, 38, 38, Palette.Crimson, Palette.Cream, Palette.Wood);
            site.Tent(-20, -6, 38, 38, 38, Palette.Crimson, Palette.Cream, Palette.Wood);
            site.Target(38, 24, 26);
            site.Dummy(6, 38);
            site.Flag(-38, 24, 0, 56, Palette.Crimson, 1.1f);
        }
        else
        {
            var stones = WallFinish.Stones(Palette.Parchment);
            var hall = new Block(-4, -20, 80, 42, 36);
            var (front, side) = site.Walls(hall, stones);
            front.Door(40, 20, 28, Palette.Crimson);
            front.Banner(16, 30, 13, 24, Palette.Gold);
            front.Banner(64, 30, 13, 24, Palette.Gold);
            side.Window(21, 12, 12, 16);
            var (_, gable) = site.Gable(hall, 36, RoofFinish.Tiles(Palette.Crimson), Palette.Gold, stones);
            gable.Carry(SignEmblems.Sword, 25, 11, 18);
            var tower = site.Round(-36, 2, 0, 13, 62, stones);
            tower.Window(tower.Width * 0.5f, 36, 9, 14);
            // The cone rises from 62 to 100. The flag starts at 96, so its foot is sunk in the tip
            // and does not float.
            site.Cone(-36, 2, 62, 19, 38, RoofFinish.Tiles(Palette.Crimson), Palette.Gold);
            site.Flag(-36, 2, 96, 18, Palette.Gold);
            site.Dummy(44, 22);
            site.Target(-14, 40, 26);
        }
    }
}
