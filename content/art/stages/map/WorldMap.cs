namespace Tessaroon.Art;

/// <summary>A campaign map. One road leads through twelve places; clouds lie over what is still locked.</summary>
public static class WorldMap
{
    public const int Width = 2160, Height = 2376;

    private const float PlaceSize = 1.28f;

    /// <param name="open">How many places are open; the last of them is the next to win. One more than there are: all won.</param>
    public static void Draw(SKCanvas canvas, Mood mood, int open)
    {
        var pen = new Pen(canvas);
        var lands = MapRoute.Lands();
        MapLand.Sea(pen, new(0, 0, Width, Height), mood, lands);
        for (var i = lands.Length - 1; i >= 0; i--)
            MapLand.Plate(pen, lands[i], mood.Lands[i], mood.Bank, i);
        foreach (var (x, y, half) in MapRoute.Ponds)
            MapLand.Pond(pen, x, y, half, mood);
        MapSea.Whale(pen, 226, 1480, mood);
        MapSea.Compass(pen, 1986, 2150, 112);
        MapRoad.Draw(pen, mood, lands, open);
        if (open <= MapRoute.Places.Length)
            MapSigns.Next(pen, MapRoute.Places[open - 1]);
        Pieces(canvas, mood, lands);
        Warmth(pen);
        Clouds(pen, mood, open);
        for (var i = 0; i < MapRoute.Places.Length; i++)
            Sign(canvas, i, open);
        MapSea.Paper(pen, Width, Height);
    }

    /// <summary>Landmarks, and plants wherever neither road nor landmark is, from back to front.</summary>
    private static void Pieces(SKCanvas canvas, Mood mood, SKPath[] lands)
    {
        var pieces = MapRoute.Places.Select((at, i) => (At: at, Size: PlaceSize, Piece: CityPiece.Of(MapPlaces.All[i].Draw))).ToList();
        using var road = Shapes.Thick(MapRoute.Road(MapRoute.Places.Length), 130);
        foreach (var (x, y, size) in MapRoute.Peaks)
            pieces.Add(
                (new(x, y), size, CityPiece.Of(site => site.Peak(0, 0, 1.5f, Palette.Mix(mood.Bank, Palette.Slate, 0.6f), mood.Cloud))));
        var chance = new Random(8);
        for (var y = 200f; y < Height - 60; y += 46)
            for (var x = 80f; x < Width - 60; x += 60)
            {
                var (at, kind, luck) = (new SKPoint(x + 46 * chance.NextSingle(), y + 36 * chance.NextSingle()),
                    chance.Next(100), chance.NextSingle());
                if (luck < 0.6f && !road.Contains(at.X, at.Y) && !road.Contains(at.X, at.Y - 70) && MapRoute.Places.All(p => Clear(p, at))
                    && MapRoute.Ponds.All(p => MathF.Abs(p.X - at.X) > p.Half + 40 || at.Y - p.Y is < -50 or > 180)
                    && MapRoute.Peaks.All(p => MathF.Abs(p.X - at.X) > 130 || at.Y > p.Y + 30 || at.Y < p.Y - 130)
                        && lands.Any(land => Inside(land, at)))
                    pieces.Add((at, 1.05f, CityPiece.Of(site => mood.Grow(site, kind))));
            }
        foreach (var (at, size, piece) in pieces.OrderBy(p => p.At.Y))
            piece.Draw(canvas, at.X, at.Y, size);
    }

    /// <summary>Neither behind a landmark nor where its number lies.</summary>
    private static bool Clear(SKPoint place, SKPoint at) => MathF.Abs(place.X - at.X) > 205 || at.Y - place.Y is < -190 or > 240;

    private static bool Inside(SKPath land, SKPoint at) => land.Contains(at.X - 46, at.Y) && land.Contains(at.X + 46, at.Y)
        && land.Contains(at.X, at.Y + 34) && land.Contains(at.X, at.Y - 30);

    private static void Clouds(Pen pen, Mood mood, int open)
    {
        foreach (var at in MapRoute.Places.Skip(open).Reverse())
            CloudArt.Bank(pen, mood.Cloud, (at.X - 150, at.Y + 4, 1.4f), (at.X + 160, at.Y - 6, 1.5f), (at.X + 10, at.Y + 40, 1.7f),
                (at.X - 180, at.Y + 104, 1.4f), (at.X + 190, at.Y + 110, 1.4f), (at.X, at.Y + 150, 1.7f));
    }

    private static void Sign(SKCanvas canvas, int i, int open)
    {
        var at = MapRoute.Places[i];
        if (i >= open)
            MapSigns.Lock(canvas, at);
        else if (i == open - 1)
            MapSigns.Plate(canvas, at, Palette.Orange);
        else
            MapSigns.Plate(canvas, at, Palette.Blue, 3 - i % 2);
    }

    /// <summary>Lamplight on an old map: warm in the middle, brown towards the edge.</summary>
    private static void Warmth(Pen pen)
    {
        using var shader = SKShader.CreateRadialGradient(new(Width / 2f, Height / 2f), Height * 0.7f,
            [SKColor.Parse("#FFFAEE"), SKColor.Parse("#FFF3DC"), SKColor.Parse("#DCAB70")], [0, 0.6f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Multiply };
        pen.Canvas.DrawRect(0, 0, Width, Height, paint);
    }
}
