/*
 * Adds plants and a mountain to a site as extension methods. Each lays its shadow around the
 * ground point, turns that point into canvas units with Iso.At and then paints from back to front
 * on the site's body. The cactus multiplies its own measures by size, while the others draw in
 * fixed units inside Place and hand the size to it.
 */
namespace Tessaroon.Art;

/// <summary>Plants for lands without a meadow.</summary>
public static class MoodPlants
{
    private static readonly SKColor Green = SKColor.Parse("#5FAE5A"), Snow = SKColor.Parse("#F6FBFF"), Fir = SKColor.Parse("#4B8C86");

    public static void Cactus(this Site site, float x, float y, float size = 1)
    {
        site.Shadow(Solids.Circle(x, y, 7 * size), 30 * size);
        var pen = site.Body;
        var p = Iso.At(x, y);
        // Measures from the foot of the plant, with up counted as positive, and so turns the sign
        // for a canvas whose y runs downwards.
        SKPoint At(float dx, float up) => new(p.X + dx * size, p.Y - up * size);
        pen.Rod(Shapes.Lines(At(-2, 24), At(-19, 26), At(-20, 42)), Green, 11 * size, 3);
        pen.Rod(Shapes.Lines(At(2, 16), At(19, 18), At(20, 32)), Green, 11 * size, 3);
        // The trunk comes after the arms to cover their roots, which start only 2 from its middle
        // while it is 17 wide.
        pen.Rod(At(0, 4), At(0, 58), Green, 17 * size, 3);
        pen.Ball(At(2, 68), 6 * size, Palette.Pink);
    }

    public static void Palm(this Site site, float x, float y, float size = 1)
    {
        site.Shadow(Solids.Circle(x, y, 12 * size), 40 * size, 26 * size);
        var pen = site.Body;
        pen.Place(Iso.At(x, y), () =>
        {
            pen.Rod(Shapes.Svg("M0,0 C-2,-24 4,-40 12,-58"), Palette.Plank, 10, 3);
            // Every leaf starts and ends at (12, -58), the tip of the trunk, so a change to the
            // trunk's curve must move them all. Later leaves lie over earlier ones.
            string[] leaves =
            [
                "M12,-58 C30,-82 56,-70 58,-44 C46,-56 32,-56 12,-58Z", "M12,-58 C-4,-86 -36,-78 -38,-50 C-26,-60 -8,-60 12,-58Z",
                "M12,-58 C34,-58 44,-40 38,-24 C30,-36 22,-46 12,-58Z", "M12,-58 C-10,-62 -26,-46 -22,-28 C-12,-42 0,-48 12,-58Z",
                "M12,-58 C6,-80 16,-96 34,-96 C30,-84 24,-72 12,-58Z",
            ];
            for (var i = 0; i < leaves.Length; i++)
                pen.Shaded(Shapes.Svg(leaves[i]), Palette.Light(Green, i % 2 * 0.2f), 3);
        }, size);
    }

    public static void SnowPine(this Site site, float x, float y, float size = 1)
    {
        site.Shadow(Solids.Circle(x, y, 8 * size), 34 * size);
        var pen = site.Body;
        pen.Place(Iso.At(x, y), () =>
        {
            pen.Rod(new SKPoint(0, 0), new(0, -14), Palette.DarkWood, 7);
            for (var i = 0; i < 3; i++)
            {
                // Tiers go from the bottom up, each over the tip of the one below. They stand at
                // -12, -31 and -50 with scales 1, 0.8 and 0.6; the lowest tip is at -12 - 34 =
                // -46, well above the foot of the second tier.
                pen.Place(0, -12 - i * 19, () =>
                {
                    pen.Shaded(Shapes.Svg("M0,-34 C10,-14 18,-8 27,-2 C10,8 -10,8 -27,-2 C-18,-8 -10,-14 0,-34Z"), Fir, 3);
                    pen.Fill(Shapes.Svg(
                        "M0,-34 C10,-14 17,-9 23,-4 C16,2 12,-6 6,-2 C0,4 -4,-6 -10,-2 C-16,2 -18,-4 -23,-4 C-17,-9 -10,-14 0,-34Z"), Snow);
                }, 1 - i * 0.2f);
            }
        }, size);
    }

    public static void Toadstool(this Site site, float x, float y, float size, SKColor colour)
    {
        site.Shadow(Solids.Circle(x, y, 8 * size), 20 * size);
        var pen = site.Body;
        pen.Place(Iso.At(x, y), () =>
        {
            pen.Shaded(Shapes.Svg("M-9,2 C-5,-10 -6,-20 -8,-28 L8,-28 C6,-20 5,-10 9,2Z"), Palette.Cream, 3);
            // The cap is painted after the stem and reaches below the stem's top at -28, which
            // hides the joint.
            pen.Shaded(Shapes.Svg("M-28,-22 C-28,-50 -12,-58 0,-58 C12,-58 28,-50 28,-22 C12,-16 -12,-16 -28,-22Z"), colour, 3);
            foreach (var (dx, dy, r) in ((float, float, float)[])[(-13, -36, 5), (4, -46, 4.5f), (14, -30, 5)])
                pen.Fill(Shapes.Oval(new(dx, dy), r, r * 0.85f), Palette.Light(colour, 0.7f));
        }, size);
    }

    /// <summary>A fat mountain with a bright cap.</summary>
    public static void Peak(this Site site, float x, float y, float size, SKColor rock, SKColor cap)
    {
        site.Shadow(Solids.Circle(x, y, 30 * size), 44 * size);
        var pen = site.Body;
        pen.Place(Iso.At(x, y), () =>
        {
            // Kept in a variable because it is drawn twice: the shaded side and the cap are filled
            // right up to the edge and cover the inner half of the outline, so the last line draws
            // it again.
            using var body = Shapes.Svg("M-72,8 L-44,-44 L-30,-52 L0,-104 L22,-74 L34,-70 L72,6 L36,18 L-30,20Z");
            pen.Shaded(body, rock, 3.4f);
            pen.Fill(Shapes.Svg("M0,-104 L22,-74 L34,-70 L72,6 L36,18 L8,19 L20,-20 L2,-50 L10,-76Z"), Palette.Shade(rock, 0.26f));
            pen.Fill(Shapes.Svg("M0,-104 L22,-74 L34,-70 L26,-56 L14,-62 L8,-46 L-6,-58 L-16,-44 L-24,-62Z"), cap);
            pen.Line(body, 3.4f);
        }, size);
    }
}
