/*
 * Adds details to a Surface, where u runs along the wall and v rises from its foot. Most methods
 * stack shapes from back to front: frame, filling, details, and a fresh outline where the details
 * covered it. Light goes straight to the wall's Pen through Map or At, so it is not toned like the
 * wall. Board and Carry are the shared pieces: Board draws edged strips for gates, patches and
 * banners, and Carry fits an emblem onto any surface.
 */
namespace Tessaroon.Art;

/// <summary>What walls carry: doors, gates, lit windows, boards over holes, banners.</summary>
public static class Fittings
{
    public static void Door(this Surface wall, float middle, float w = 14, float h = 22, SKColor? colour = null)
    {
        var wood = colour ?? Palette.Wood;
        // The stone frame is a larger arch under the door, showing 2 at each side and 2.5 on top,
        // with both feet at 0.
        wall.Solid(Shapes.Arch(middle - w / 2 - 2, 0, w + 4, h + 2.5f), Palette.Light(Palette.Stone, 0.2f));
        wall.Solid(Shapes.Arch(middle - w / 2, 0, w, h), wood);
        wall.Line(Shapes.Line(middle, 2, middle, h - 2), 2, wall.Tone(Palette.Shade(wood, 0.5f)));
        wall.Fill(Shapes.Oval(middle + w * 0.25f, h * 0.42f, 1.6f), Palette.Gold);
    }

    /// <summary>A double door for carts and armies, bound with metal.</summary>
    public static void Gate(this Surface wall, float middle, float w, float h, SKColor frame)
    {
        var wood = Palette.Wood;
        wall.Solid(Shapes.Arch(middle - w / 2 - 3.5f, 0, w + 7, h + 4), frame);
        var gate = Shapes.Arch(middle - w / 2, 0, w, h);
        wall.Solid(gate, wood);
        // Planks and bands are drawn as plain rectangles' lines up to the full height; the clip
        // trims them to the arch. With w 30 the planks are 5 apart.
        wall.Clipped(gate, () =>
        {
            for (var u = middle - w / 2; u < middle + w / 2; u += w / 6)
                wall.Line(Shapes.Line(u, 0, u, h), 2, wall.Tone(Palette.Shade(wood, 0.4f)));
            foreach (var v in (float[])[h * 0.24f, h * 0.66f])
                wall.Board(middle - w / 2, v, middle + w / 2, v, Palette.Gold, 3.6f);
            wall.Line(Shapes.Line(middle, 0, middle, h), 3);
        });
        // The bands and planks cover the inner half of the gate's outline, so it is drawn again.
        wall.Line(gate);
    }

    /// <summary>A window with light behind it, which also warms the wall around it.</summary>
    public static void Window(this Surface wall, float middle, float v, float w = 11, float h = 14,
        SKColor? frame = null, SKColor? light = null)
    {
        var wood = frame ?? Palette.DarkWood;
        var glow = light ?? Palette.Glow;
        // The halo comes first, so the frame lies on top of it, and it is clipped to the wall so
        // that no light spills past the edge. At the default height of 14 its size is 30.8.
        wall.Clipped(wall.Sheet(), () => wall.Pen.Gleam(wall.At(middle, v + h / 2), h * 2.2f, glow, 130));
        wall.Solid(Shapes.Arch(middle - w / 2 - 1.6f, v - 1, w + 3.2f, h + 2.6f), wood);
        var pane = Shapes.Arch(middle - w / 2, v, w, h);
        wall.Pen.Fill(wall.Map(pane), Palette.Light(glow, 0.35f));
        // A warmer tint over the lower part of the pane, up to nine tenths of its height.
        wall.Clipped(pane, () => wall.Wash(v - 3, v + h * 0.9f, Palette.Mix(glow, Palette.Fire, 0.45f)));
        wall.Line(Shapes.Line(middle, v, middle, v + h), 2.4f, wall.Tone(wood));
        wall.Line(Shapes.Line(middle - w / 2, v + h * 0.45f, middle + w / 2, v + h * 0.45f), 2.4f, wall.Tone(wood));
        // The sill comes last to cover the lower edge of the frame, and is 3 wider than the pane
        // on each side.
        wall.Solid(Shapes.Rect(middle - w / 2 - 3, v - 3, w + 6, 3, 1), Palette.Light(wood, 0.15f), 2.2f);
    }

    /// <summary>A gate or furnace mouth that glows from inside.</summary>
    public static void Mouth(this Surface wall, float middle, float w, float h, SKColor light, SKColor frame)
    {
        wall.Solid(Shapes.Arch(middle - w / 2 - 3, 0, w + 6, h + 3.5f), frame);
        var hole = Shapes.Arch(middle - w / 2, 0, w, h);
        // A dark base, on which the two glows at the foot of the opening build up: first the wide
        // one, then a smaller and lighter one.
        wall.Pen.Fill(wall.Map(hole), Palette.Mix(light, Palette.Plum, 0.8f));
        wall.Clipped(hole, () =>
        {
            wall.Pen.Gleam(wall.At(middle, 0), h * 1.5f, light, 255);
            wall.Pen.Gleam(wall.At(middle, 0), h * 0.9f, Palette.Light(light, 0.7f), 255);
        });
        wall.Line(hole);
    }

    /// <summary>Boards nailed over a hole.</summary>
    public static void Patch(this Surface wall, float u, float v, float w = 16, SKColor? colour = null)
    {
        var wood = colour ?? Palette.Plank;
        // The boards tilt against each other: the upper one falls from 4.5 to 1.5, the lower one
        // rises from -3 to -1.5.
        wall.Board(u, v + 4.5f, u + w, v + 1.5f, wood);
        wall.Board(u + 1, v - 3, u + w - 1, v - 1.5f, Palette.Shade(wood, 0.14f));
    }

    /// <summary>A piece of cloth tied over a leak.</summary>
    public static void Cloth(this Surface roof, float u, float v, float w, float h, SKColor colour)
    {
        roof.Solid(
            Shapes.Polygon(new(u, v + h * 0.08f), new(u + w * 0.94f, v), new(u + w, v + h * 0.9f), new(u + w * 0.08f, v + h)), colour);
        // Stitches near the four corners, given as fractions of the cloth so that they follow its
        // size.
        foreach (var (a, b) in ((float, float)[])[(0.12f, 0.15f), (0.84f, 0.12f), (0.86f, 0.82f), (0.18f, 0.88f)])
            roof.Fill(Shapes.Oval(u + w * a, v + h * b, 1.3f), Palette.Cream);
    }

    public static void Board(this Surface wall, float u1, float v1, float u2, float v2, SKColor colour, float thick = 6.5f)
    {
        var board = Shapes.Line(u1, v1, u2, v2);
        // The wider line beneath leaves an edge of 2.5 on both sides, whatever the thickness.
        wall.Line(board, thick + 5);
        wall.Line(board, thick, wall.Tone(colour));
    }

    /// <summary>Cloth hanging from a bar.</summary>
    public static void Banner(this Surface wall, float middle, float top, float w, float h, SKColor colour, Finish? emblem = null)
    {
        // The cloth hangs down from top and ends in two points. With h 20 the points lie 20 below
        // and the notch between them 15.6 below.
        var cloth = Shapes.Polygon(new(middle - w / 2, top), new(middle + w / 2, top), new(middle + w / 2, top - h),
            new(middle, top - h * 0.78f), new(middle - w / 2, top - h));
        wall.Solid(cloth, colour);
        wall.Line(Shapes.Line(middle - w / 2 + 2, top - h * 0.14f, middle + w / 2 - 2, top - h * 0.14f), 2.6f, wall.Tone(Palette.Gold));
        if (emblem != null)
            wall.Carry(emblem, middle, top - h * 0.45f, w * 0.72f);
        // The bar comes last, so it covers the upper edge of the cloth.
        wall.Board(middle - w / 2 - 1, top, middle + w / 2 + 1, top, Palette.Gold, 2.6f);
    }

    /// <summary>Puts an emblem on a wall.</summary>
    public static void Carry(this Surface wall, Finish emblem, float u, float v, float size) =>
        emblem(new Surface(wall.Pen, 20, 20, (a, b) => wall.At(u + (a / 20 - 0.5f) * size, v + (b / 20 - 0.5f) * size)));
}
