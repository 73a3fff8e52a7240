/*
 * Draws the hatchery: Draw lays the yard and picks a tent, a ward or a hospital by level. The tent
 * gets a Nest, the two larger buildings an Incubator, and both helpers put a face from Shamblers
 * into a container by painting it between the back and the front. That order is what makes the
 * zombie look inside, so it must be kept.
 */
namespace Tessaroon.Art;

/// <summary>A clinic where tame zombies hatch: a tent with one egg, a ward, a hospital under glass domes.</summary>
public static class HatcheryArt
{
    private static readonly SKColor White = SKColor.Parse("#FFF7E8");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
        {
            site.Tent(-10, -14, 48, 40, 36, White, Palette.Mint, Palette.Plank);
            site.Sign(-32, 34, SignEmblems.Heart, White);
            Nest(site, 26, 24);
        }
        else if (level == 2)
        {
            var ward = new Block(-8, -12, 58, 46, 30);
            var (front, side) = site.Walls(ward, WallFinish.Plaster(White, Palette.Mint));
            front.Door(29, 17, 24, Palette.Mint);
            front.Window(9, 11, frame: Palette.Slate);
            front.Window(49, 11, frame: Palette.Slate);
            side.Window(23, 11, frame: Palette.Slate);
            var (_, gable) = site.Gable(ward, 34, RoofFinish.Tiles(Palette.Mint), White, WallFinish.Plain(White));
            gable.Carry(SignEmblems.Heart, 27, 11, 16);
            Incubator(site, 30, 28, 15);
            site.Sign(-34, 36, SignEmblems.Heart, White);
        }
        else
        {
            site.Box(new Block(0, -2, 88, 80, 5), WallFinish.Stones(Palette.Stone, 5));
            var wing = new Block(0, -16, 78, 44, 34, 5);
            var (_, side) = site.Walls(wing, WallFinish.Plain(White));
            side.Window(12, 11, 11, 16, Palette.Slate);
            side.Window(32, 11, 11, 16, Palette.Slate);
            site.Gable(wing, 34, RoofFinish.Tiles(Palette.Mint), Palette.Gold, WallFinish.Plain(White));
            // The tower overlaps the front of the wing and is painted after the wing's roof, which
            // it partly hides. Both start at 5, the top of the stone base.
            var tower = new Block(-8, 4, 40, 34, 60, 5);
            var (front, flank) = site.Walls(tower, WallFinish.Plain(White));
            front.Door(20, 18, 24, Palette.Mint);
            front.Carry(SignEmblems.Heart, 20, 41, 19);
            flank.Window(17, 38, 12, 16, Palette.Slate);
            site.Hip(tower, 32, RoofFinish.Tiles(Palette.Mint), Palette.Gold);
            Incubator(site, 32, 24, 17);
            // The steps meet the tower's front face: y 4 plus half its depth of 34 is 21.
            site.Steps(-8, 21, 24, 5, 2);
            site.Shambler(-38, 34, Palette.Mint, 1.05f, 1);
        }
    }

    /// <summary>A glass dome with a small zombie in it.</summary>
    private static void Incubator(Site site, float x, float y, float radius)
    {
        site.Round(x, y, 0, radius, 8, WallFinish.Metal(Palette.Slate, 12), lid: WallFinish.Plain(Palette.Mint));
        var p = Iso.At(x, y, 8);
        // The face comes before the glass, whose fill has an alpha of 50 out of 255 and so only
        // tints it.
        Shamblers.Face(site.Body, new(p.X, p.Y - radius * 0.7f), radius * 1.08f);
        var w = radius * 1.62f;
        using var glass = Shapes.Drawn(path =>
        {
            path.MoveTo(p.X - w, p.Y);
            // A curve of this kind reaches three quarters of the way to its control points. With
            // radius 15, w is 24.3 and the dome is about 38 high, not 51.
            path.CubicTo(p.X - w, p.Y - w * 2.1f, p.X + w, p.Y - w * 2.1f, p.X + w, p.Y);
            // The lower edge bulges downwards to follow the round base as seen from above.
            path.CubicTo(p.X + w * 0.6f, p.Y + w * 0.62f, p.X - w * 0.6f, p.Y + w * 0.62f, p.X - w, p.Y);
            path.Close();
        });
        site.Body.Fill(glass, Palette.Light(Palette.Water, 0.5f).WithAlpha(50));
        site.Body.Line(glass, 3);
        var shine = Shapes.Lines(new(p.X - w * 0.68f, p.Y - w * 0.4f),
            new(p.X - w * 0.56f, p.Y - w * 0.85f), new(p.X - w * 0.3f, p.Y - w * 1.15f));
        site.Body.Line(shine, 4, SKColors.White.WithAlpha(230));
        site.Air.Gleam(new(p.X, p.Y - w * 0.6f), w * 1.8f, Palette.Green, 50);
    }

    /// <summary>An egg shell in straw, already open.</summary>
    private static void Nest(Site site, float x, float y)
    {
        site.Round(x, y, 0, 14, 7, WallFinish.Planks(Palette.Straw, 4), -2, lid: WallFinish.Plain(Palette.Straw));
        var p = Iso.At(x, y, 7);
        // The face is centred 17 above the nest and the highest teeth of the shell reach 12.75, so
        // the shell, painted later, hides just its lower part.
        Shamblers.Face(site.Body, new(p.X, p.Y - 17), 13);
        const float w = 16, h = 15;
        using var shell = Shapes.Drawn(path =>
        {
            path.MoveTo(p.X - w, p.Y - h * 0.8f);
            path.CubicTo(p.X - w, p.Y + h * 0.7f, p.X + w, p.Y + h * 0.7f, p.X + w, p.Y - h * 0.8f);
            // The broken edge runs from right to left, with k as a share of the half width and up
            // as a share of h. Low and high points take turns, and Close draws the last piece to
            // the left rim.
            foreach (var (k, up) in ((float, float)[])[(0.6f, 0.4f), (0.2f, 0.85f), (-0.2f, 0.4f), (-0.6f, 0.85f)])
                path.LineTo(p.X + w * k, p.Y - h * up);
            path.Close();
        });
        site.Body.Shaded(shell, White, 3);
        site.Body.Fill(Shapes.Oval(p.X + 5, p.Y - 1, 3), Palette.Mint);
    }
}
