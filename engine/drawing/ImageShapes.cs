namespace Tessaroon.Engine;

/// <summary>The geometry of pictures that are more than one stretched rectangle.</summary>
internal static class ImageShapes
{
    /// <summary>Beyond this many a side, tiles grow: a tiny picture on a huge rectangle must not stop the game.</summary>
    private const int MostTiles = 128;

    /// <summary>Draws as much of a piece as lies within <paramref name="shown"/>.</summary>
    public static void Cropped(Brush brush, Sprite? sprite, Rect area, Rect part, Rect shown)
    {
        var kept = area.Intersect(shown);
        if (kept.IsEmpty) return;
        var ratio = part.Size / area.Size;
        brush.Quad(sprite, kept, new Rect(part.Min + (kept.Min - area.Min) * ratio, part.Max - (area.Max - kept.Max) * ratio));
    }

    public static void Slices(Brush brush, Sprite sprite, Rect area, Rect shown, float scale)
    {
        var edges = sprite.Edges;
        var (low, high) = (new Vector2(edges.Left, edges.Bottom), new Vector2(edges.Right, edges.Top));

        // Both directions shrink alike, so that the round ends of a short bar stay round.
        var room = area.Size / Vector2.Max(edges.Total, new(float.Epsilon));
        scale = Math.Min(scale, Math.Min(room.X, room.Y));

        ReadOnlySpan<Vector2> cuts = [area.Min, area.Min + low * scale, area.Max - high * scale, area.Max];
        ReadOnlySpan<Vector2> shares = [Vector2.Zero, low / sprite.Size, Vector2.One - high / sprite.Size, Vector2.One];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
                Cropped(brush, sprite, Cell(cuts, column, row), Cell(shares, column, row), shown);
        }

        static Rect Cell(ReadOnlySpan<Vector2> lines, int column, int row) =>
            new(new(lines[column].X, lines[row].Y), new(lines[column + 1].X, lines[row + 1].Y));
    }

    public static void Tiles(Brush brush, Sprite sprite, Rect area, Rect shown, float scale)
    {
        var tile = Vector2.Max(sprite.Size * scale, area.Size / MostTiles);
        for (var row = 0; row * tile.Y < area.Height; row++)
        {
            for (var column = 0; column * tile.X < area.Width; column++)
            {
                var cell = new Vector2(column, row);
                Cropped(brush, sprite, new(area.Min + cell * tile, area.Min + (cell + Vector2.One) * tile), Brush.Whole, shown);
            }
        }
    }

    /// <summary>A fan from the middle, which opens at the top. Angles are taken as if the rectangle were a square.</summary>
    /// <param name="sweep">Degrees, clockwise.</param>
    public static void Sector(Brush brush, Sprite? sprite, Rect area, float sweep)
    {
        var from = sweep < 0 ? 360 + sweep : 0;
        var end = from + Math.Abs(sweep);
        var middle = At(Vector2.Zero);
        for (var corner = MathF.Floor((from + 45) / 90) * 90 + 45; from < end; corner += 90)
        {
            var to = Math.Min(corner, end);
            brush.Triangles(sprite, [middle, OnBorder(from), OnBorder(to)], [0, 1, 2]);
            from = to;
        }

        BrushPoint OnBorder(float degrees)
        {
            var (x, y) = float.SinCosPi(degrees / 180);
            return At(new Vector2(x, y) / Math.Max(Math.Abs(x), Math.Abs(y)));
        }

        BrushPoint At(Vector2 reach) => new(area.Centre + reach * area.Size / 2, (reach + Vector2.One) / 2);
    }
}
