/*
 * Puts house parts together from the boxes and round bodies of Solids, handing each piece its
 * size, height and finish. Pieces that overlap are drawn from the back to the front and from the
 * bottom up, because later ones paint over earlier ones. Heights are chained by hand: a piece
 * starts at the z where the one below it ends.
 */
namespace Tessaroon.Art;

/// <summary>Parts of houses that stand up from them: chimneys, battlements, stairs.</summary>
public static class Masonry
{
    public static void Chimney(this Site site, float x, float y, float z, float height, float smoke = 0.8f, float size = 10,
        SKColor? colour = null)
    {
        var stone = colour ?? Palette.Brick;
        site.Box(new Block(x, y, size, size, height, z), WallFinish.Stones(stone, 5));
        // The rim sticks out 2 on each side and its dark lid passes for the opening. Smoke starts
        // at the rim's top, 4 above the shaft; a smoke of 0 or less gives none.
        var rim = new Block(x, y, size + 4, size + 4, 4, z + height);
        site.Box(rim, WallFinish.Plain(Palette.Light(stone, 0.25f)), WallFinish.Plain(Palette.Night));
        if (smoke > 0)
            site.Smoke(Iso.At(x, y, z + height + 4), smoke);
    }

    /// <summary>A stone rim with teeth around a flat top; what stands inside is drawn between back and front teeth.</summary>
    public static void Battlements(this Site site, Block top, Finish finish, int teeth = 4, Action? inside = null)
    {
        var rim = top with { H = 6 };
        site.Box(rim, finish);
        // Teeth and gaps share one width: 4 teeth and 3 gaps make 7 cells, so a rim 70 wide has
        // cells of 10. Depth is scaled by D / W, so the count also fits the other side.
        var size = rim.W / (2 * teeth - 1);
        void Tooth(float i, float j) => site.Box(new Block(rim.X - rim.W / 2 + size * (i + 0.5f),
            rim.Y - rim.D / 2 + rim.D / rim.W * size * (j + 0.5f), size, size * rim.D / rim.W, 7, rim.Top), finish);
        // Index of the last cell, 6 for 4 teeth. The loop bounds below draw each corner once: 4 +
        // 3 teeth at the back, then 2 + 3 in front.
        var last = 2 * teeth - 2;
        for (var i = 0; i <= last; i += 2)
            Tooth(i, 0);
        for (var j = 2; j <= last; j += 2)
            Tooth(0, j);
        inside?.Invoke();
        for (var j = 2; j < last; j += 2)
            Tooth(last, j);
        for (var i = 2; i <= last; i += 2)
            Tooth(i, last);
    }

    /// <summary>Steps that rise towards a left wall; y is where the wall stands.</summary>
    public static void Steps(this Site site, float x, float y, float width, float height, int steps = 3)
    {
        // Starts with the highest step at the wall and comes forward. For height 12 and 3 steps
        // the heights are 9, 6 and 3, which leaves one more rise of 3 to the full height.
        for (var i = steps; i > 0; i--)
        {
            site.Box(new Block(x, y + 5 * (steps - i) + 2.5f, width, 5, height * i / (steps + 1)),
                WallFinish.Plain(Palette.Light(Palette.Stone, 0.25f)));
        }
    }

    /// <summary>A round basin with a bowl and water that runs over.</summary>
    public static void Fountain(this Site site, float x, float y)
    {
        var stone = Palette.Light(Palette.Stone, 0.35f);
        var water = Palette.Light(Palette.Water, 0.3f);
        site.Round(x, y, 0, 25, 9, WallFinish.Stones(stone, 5), lid: WallFinish.Plain(stone));
        site.Body.Shaded(Iso.Lay(Shapes.Oval(x, y, 20), 9), water, 3);
        site.Round(x, y, 9, 4.5f, 17, WallFinish.Plain(stone));
        // The bowl stands on the stem's end, 9 + 17 = 26. Its lean of -1 widens it from 11 to 12,
        // and the jets spring from its top at 30.
        site.Round(x, y, 26, 11, 4, WallFinish.Plain(stone), -1, lid: WallFinish.Plain(water));
        var top = Iso.At(x, y, 30);
        foreach (var way in (float[])[-1, 1])
        {
            var jet = Shapes.Drawn(path =>
            {
                path.MoveTo(top);
                path.CubicTo(top.X + way * 6, top.Y - 20, top.X + way * 22, top.Y - 14, top.X + way * 25, top.Y + 28);
            });
            site.Air.Line(jet, 4.5f, SKColors.White.WithAlpha(210));
        }
    }
}
