/*
 * Draws a stone shell inside scaffolding with a crane on top, for two sizes that share one Draw.
 * The order carries the depth: far pole, shell, crane, side poles, rails, and the nearest pole
 * last.
 */
namespace Tessaroon.Art;

/// <summary>The two tall buildings while a builder is at work on them.</summary>
public static class ScaffoldArt
{
    public static void Hall(Site site) => Draw(site, width: 58, storeys: 3);

    public static void Tower(Site site) => Draw(site, width: 34, storeys: 4);

    private static void Draw(Site site, float width, int storeys)
    {
        const float storey = 24;
        site.Yard(2);
        var shell = new Block(-4, -4, width, width, storey * storeys);
        var pen = site.Body;
        var top = storey * storeys + 12;
        // Turns corner signs into places 8 outside the walls: for width 58, an x of 1 lies 37 from
        // the shell's middle.
        SKPoint Pole(float x, float y, float z) => Iso.At(shell.X + x * (width / 2 + 8), shell.Y + y * (width / 2 + 8), z);
        pen.Rod(Pole(-1, -1, 0), Pole(-1, -1, top), Palette.Plank, 5);
        var (front, _, _) = site.Box(shell, WallFinish.Stones(Palette.Stone, 8), WallFinish.Plain(Palette.DarkWood));
        front.Mouth(width / 2, 15, 20, Palette.Orange, Palette.Plank);

        var mast = Iso.At(-4, -4, top + 34);
        var jib = Iso.At(26, -34, top + 34);
        pen.Rod(Iso.At(-4, -4, shell.Top), mast, Palette.Wood, 7);
        pen.Rod(Iso.At(-4, -4, top + 8), Iso.At(12, -20, top + 34), Palette.Plank, 5);
        pen.Rod(jib, Iso.At(26, -34, top + 8), Palette.Parchment, 3);
        pen.Ball(Iso.At(26, -34, top + 4), 10, Palette.Stone);
        // The beam passes over the mast, since all its points keep x + y at -8, and sticks out a
        // little behind it.
        pen.Rod(Iso.At(-12, 4, top + 34), jib, Palette.Wood, 7);

        pen.Rod(Pole(1, -1, 0), Pole(1, -1, top), Palette.Plank, 5);
        pen.Rod(Pole(-1, 1, 0), Pole(-1, 1, top), Palette.Plank, 5);
        // Gives one ring of rails a storey, each 4 above a floor: 28, 52 and 76 for three storeys,
        // where top is 84.
        for (var z = storey + 4; z < top; z += storey)
        {
            pen.Rod(Pole(-1.1f, 1, z), Pole(1.1f, 1, z), Palette.Wood, 7);
            pen.Rod(Pole(1, 1.1f, z), Pole(1, -1.1f, z), Palette.Wood, 7);
        }

        pen.Rod(Pole(1, 1, 0), Pole(1, 1, top), Palette.Plank, 5);
        site.Ingots(42, 16, 2, Palette.Stone);
        site.Sign(-24, 44, SignEmblems.Hammer, Palette.Orange, 12, 24);
    }
}
