/*
 * Draws the alchemist's house for a given level onto the Site passed in. Draw lays the yard, then
 * picks one of three designs, and the helpers add the cauldron, the stills and the round bottles
 * at coordinates on that same site. Parts are issued roughly from the back of the plot to the
 * front, because later paint covers earlier paint. Nothing is kept between calls besides two fixed
 * colours.
 */
namespace Tessaroon.Art;

/// <summary>The alchemist's house: a cauldron, a copper still, a tower around a giant flask.</summary>
public static class AlchemyArt
{
    private static readonly SKColor Brew = SKColor.Parse("#8BE04A"), Wall = SKColor.Parse("#8E86A8");

    /// <summary>
    /// Levels 1 and 2 have their own branch; any other number, 0 or 4 included, gets the third
    /// design.
    /// </summary>
    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            var shed = new Block(-12, -16, 42, 36, 24, Lean: -1);
            var planks = WallFinish.Planks(Palette.Plank);
            var (front, side) = site.Walls(shed, planks);
            front.Door(14, colour: Palette.Copper);
            side.Window(18, 8, light: Brew);
            var (roof, _) = site.Gable(shed, 27, RoofFinish.Shingles(Palette.Copper), Palette.DarkWood, planks, sag: 7);
            roof.Cloth(22, 12, 17, 16, Palette.Violet);
            Cauldron(site, 26, 24);
        }
        else if (level == 2)
        {
            Still(site, 22, -22, 44);
            var lab = site.Round(-10, -2, 0, 27, 40, WallFinish.Stones(Wall));
            // Places on this curved wall are shares of its Width, so the door and the window keep
            // their spacing if the radius changes.
            lab.Door(lab.Width * 0.36f, 15, 23, Palette.Copper);
            lab.Window(lab.Width * 0.72f, 16, 13, 16, light: Brew);
            site.Cone(-10, -2, 40, 33, 42, RoofFinish.Tiles(Palette.Copper), Palette.DarkWood);
            Bottle(site, 28, 18, 0, 18, Brew);
            site.Barrel(6, 40);
            site.Sign(-34, 34, SignEmblems.Flask, Palette.Violet);
        }
        else
        {
            Still(site, -28, -24, 66);
            Still(site, 30, -24, 54);
            // The heights stack without gaps: the plinth ends at 6, the hall runs from 6 to 42,
            // the copper slab from 42 to 48, and the big bottle stands at 48. A change to one
            // height means moving what stands above it.
            site.Box(new Block(0, 0, 84, 76, 6), WallFinish.Stones(Palette.Stone, 6));
            var hall = new Block(0, 2, 62, 56, 36, 6);
            var (front, side) = site.Walls(hall, WallFinish.Stones(Wall));
            front.Door(31, 18, 26, Palette.Copper);
            front.Window(10, 12, 11, 16, light: Brew);
            front.Window(52, 12, 11, 16, light: Brew);
            side.Window(16, 12, 12, 17, light: Palette.Violet);
            side.Window(40, 12, 12, 17, light: Palette.Violet);
            site.Box(new Block(0, 2, 70, 64, 6, 42), WallFinish.Plain(Palette.Copper), WallFinish.Plain(Palette.Copper));
            Bottle(site, 0, 2, 48, 40, Brew);
            Bottle(site, 42, 34, 0, 14, Palette.Violet);
            site.Steps(0, 38, 26, 6, 2);
        }
    }

    /// <summary>A round bottle of something that glows.</summary>
    private static void Bottle(Site site, float x, float y, float z, float radius, SKColor brew)
    {
        var pen = site.Body;
        site.Round(x, y, z, radius * 0.42f, 5, WallFinish.Plain(Palette.Gold));
        site.Shadow(Solids.Circle(x, y, radius * 0.5f), z + radius, z);
        // The glass starts 3 above z, within the gold foot that is 5 high, so no gap shows between
        // them. The rest is drawn flat on the screen, where a smaller Y is higher.
        var p = Iso.At(x, y, z + 3);
        var middle = new SKPoint(p.X, p.Y - radius);
        // The neck runs from 0.7 to 1.7 radii above the middle. Its lower end lies within the
        // circle, so the glass painted next hides the joint.
        var neck = Shapes.Polygon(new(p.X - radius * 0.3f, p.Y - radius * 1.7f), new(p.X + radius * 0.3f, p.Y - radius * 1.7f),
            new(p.X + radius * 0.3f, p.Y - radius * 2.7f), new(p.X - radius * 0.3f, p.Y - radius * 2.7f));
        pen.Shaded(neck, Palette.Light(brew, 0.75f), 3);
        var glass = Shapes.Oval(middle.X, middle.Y, radius);
        pen.Shaded(glass, Palette.Light(brew, 0.72f), 3);
        pen.Inside(glass, () =>
        {
            using var liquid = Shapes.Drawn(path =>
            {
                // The liquid's sides and bottom are straight and reach 5 below the glass; Inside
                // trims them to the circle. Only the wavy top, a little above the middle, keeps
                // its own shape.
                path.MoveTo(p.X - radius, middle.Y - radius * 0.2f);
                path.CubicTo(p.X - radius * 0.3f, middle.Y - radius * 0.5f, p.X + radius * 0.3f, middle.Y + radius * 0.1f,
                    p.X + radius, middle.Y - radius * 0.25f);
                path.LineTo(p.X + radius, p.Y + 5);
                path.LineTo(p.X - radius, p.Y + 5);
                path.Close();
            });
            pen.FillShaded(liquid, brew);
            // Bubble offsets and sizes are shares of the radius: with radius 40 the first lies 12
            // right of and 12 below the middle and has a radius of 6.
            foreach (var (dx, dy, r) in ((float, float, float)[])[(0.3f, 0.3f, 0.15f), (-0.15f, 0.55f, 0.11f), (0.1f, 0, 0.09f)])
                pen.Fill(Shapes.Oval(middle.X + dx * radius, middle.Y + dy * radius, r * radius), Palette.Light(brew, 0.6f));
        });
        // The outline comes after the liquid, which would otherwise paint over its inner half.
        pen.Line(glass, 3);
        var shine = Shapes.Lines(new(middle.X - radius * 0.66f, middle.Y + radius * 0.1f),
            new(middle.X - radius * 0.6f, middle.Y - radius * 0.3f), new(middle.X - radius * 0.36f, middle.Y - radius * 0.6f));
        pen.Line(shine, radius * 0.15f, SKColors.White.WithAlpha(220));
        var rim = Shapes.Line(p.X - radius * 0.36f, p.Y - radius * 2.7f, p.X + radius * 0.36f, p.Y - radius * 2.7f);
        pen.Rod(rim, Palette.Gold, radius * 0.16f + 2);
        site.Air.Gleam(middle, radius * 2, brew, 80);
    }

    private static void Still(Site site, float x, float y, float height)
    {
        const float radius = 15;
        site.Round(x, y, 0, radius, height, WallFinish.Metal(Palette.Copper, 14));
        site.Dome(x, y, height, radius + 1, radius, Palette.Copper, Palette.Gold, 3);
        // The chimney pipe starts where the dome ends. With height 44 the dome spans 44 to 59, the
        // pipe 59 to 71, and the smoke leaves at 71.
        site.Pole(x, y, height + radius, height + radius + 12, Palette.Copper, 8);
        site.Smoke(Iso.At(x, y, height + radius + 12), 0.8f, Palette.Mix(Brew, Palette.Cream, 0.45f));
    }

    private static void Cauldron(Site site, float x, float y)
    {
        site.Round(x, y, 2, 12, 14, WallFinish.Plain(Palette.Slate), belly: 2.5f, lid: WallFinish.Plain(Brew));
        // The pot stands from 2 to 16, so bubbles, glow and smoke are placed from the height of
        // its brew-coloured lid.
        var top = Iso.At(x, y, 16);
        site.Body.Ball(new(top.X - 6, top.Y - 3), 5, Brew);
        site.Body.Ball(new(top.X + 6, top.Y - 6), 6.5f, Brew);
        site.Air.Gleam(top, 40, Brew, 130);
        site.Smoke(new(top.X + 3, top.Y - 10), 0.6f, Palette.Mix(Brew, Palette.Cream, 0.45f));
    }
}
