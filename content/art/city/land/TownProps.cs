/*
 * Draws small scenes centred on the Site's origin, put together from shared shapes such as poles,
 * boxes, barrels and Plants.Field. There is no sorting here: the order of calls decides what
 * covers what, so the far parts come first.
 */
namespace Tessaroon.Art;

/// <summary>The small things that stand between the plots.</summary>
public static class TownProps
{
    public static void Well(Site site)
    {
        // The far post precedes the stone ring, which hides its foot; the near post follows it and
        // starts at 8.
        site.Pole(-13, 0, 0, 34, Palette.DarkWood);
        site.Box(new Block(0, 0, 24, 24, 11), WallFinish.Stones(Palette.Stone, 6), WallFinish.Plain(Palette.Water));
        site.Pole(13, 0, 8, 34, Palette.DarkWood);
        site.Hip(new Block(0, 0, 24, 20, 2, 30), 14, RoofFinish.Tiles(Palette.Brick), Palette.Wood);
    }

    /// <summary>Flat and without the bold outline, so that it does not compete with the buildings.</summary>
    public static void FlowerBed(Site site, SKColor bloom)
    {
        site.Ground.Fill(Iso.Lay(Shapes.Rect(-20, -20, 40, 40, 12)), Palette.Shade(Palette.Earth, 0.2f));
        site.Ground.Fill(Iso.Lay(Shapes.Rect(-17, -17, 34, 34, 10)), Palette.Leaf);
        for (var i = 0; i < 9; i++)
        {
            // Remainder and quotient by 3 make a grid with steps of 11: i 5 lands at x 11, y 0.
            var at = Iso.At(i % 3 * 11 - 11, i / 3 * 11 - 11, 3);
            site.Ground.Dot(at.X, at.Y + 1, 7, Palette.Shade(Palette.Leaf, 0.5f));
            // Picks flowers 1 and 5 of the nine for the lighter tone.
            site.Ground.Dot(at.X, at.Y, 5.6f, i % 4 == 1 ? Palette.Light(bloom, 0.5f) : bloom);
            site.Ground.Dot(at.X, at.Y, 2, Palette.Cream);
        }
    }

    public static void Wheat(Site site) => site.Field(new(0, 0, 70, 70, 3), Palette.Straw, rows: 5);

    public static void Casks(Site site)
    {
        site.Barrel(-8, -6);
        site.Barrel(9, -4);
        site.Sack(0, 12);
    }

    public static void Washing(Site site)
    {
        site.Pole(-30, 0, 0, 30, Palette.Wood);
        site.Body.Rod(Iso.At(-30, 0, 28), Iso.At(30, 0, 28), Palette.Cream, 2.4f, 2);
        // Sheets are 14 wide and start 17 apart, leaving gaps of 3. They hang from the line at 28
        // down to 12.
        foreach (var (x, cloth) in ((float, SKColor)[])[(-24, Palette.Pink), (-7, Palette.Cream), (10, Palette.Mint)])
        {
            var sheet = Shapes.Polygon(Iso.At(x, 0, 28), Iso.At(x + 14, 0, 28), Iso.At(x + 14, 0, 12), Iso.At(x, 0, 12));
            site.Body.Shaded(sheet, cloth, 2.6f);
        }

        site.Pole(30, 0, 0, 30, Palette.Wood);
    }

    public static void GasPump(Site site)
    {
        site.Yard(3, 56);
        var (front, _, _) = site.Box(new Block(0, 0, 22, 16, 38), WallFinish.Plain(Palette.Red), WallFinish.Plain(Palette.Cream));
        front.Solid(Shapes.Rect(4, 22, 14, 11, 2), Palette.Milk);
        site.Barrel(20, 8);
    }
}
