/*
 * Makes the pictures of a map from its route: the whole land, one trail of stones for each leg,
 * and the landmarks. OnMap puts land and trails into the same canvas units, while Paint works in
 * the units of the route. Plates choose their mood by how many landmarks come before them, and
 * plants fill what road, places, ponds and peaks leave free.
 */
namespace Tessaroon.Art;

/// <summary>The pictures of one world map. Land and trails have their base point in the map's middle, so they lie on each other.</summary>
internal sealed class WorldMap(int map, params Mood[] moods)
{
    private const int Shore = 120, StoneReach = 24;

    private readonly MapRoute route = MapRoute.Of(map);

    /// <summary>"Land", the landmarks, and as "Trail2" the golden stones that lead to the second place.</summary>
    public IEnumerable<Drawing> Drawings()
    {
        var all = route.AllLand.Select(land => land.Bounds).Aggregate(SKRect.Union);
        // Union changes the frame in place. The 60 here and the 120 of Shore leave 180 around each
        // base point, enough for the whale, which reaches 160 to the side, and for the compass of
        // 112.
        foreach (var (x, y) in new[] { (route.Whale.X, route.Whale.Y), (route.Compass.X, route.Compass.Y) })
            all.Union(new SKRect(x - 60, y - 60, x + 60, y + 60));
        yield return OnMap("Land", SKRect.Inflate(all, Shore, Shore), Paint) with { Density = 1 };
        foreach (var to in Enumerable.Range(1, route.Places.Length - 1))
        {
            // The bounds follow the line of the leg only, and a stone reaches 17 beyond it.
            var frame = SKRect.Inflate(route.Leg(to).Bounds, StoneReach, StoneReach);
            yield return OnMap($"Trail{to + 1}", frame, pen => MapRoad.Stones(pen, route.Leg(to), Palette.Gold)) with { Density = 1 };
        }

        foreach (var (name, draw) in MapPlaces.All) yield return CityPiece.Drawing(draw, name: name);
    }

    private static Drawing OnMap(string name, SKRect frame, Action<Pen> paint)
    {
        // The middle moves to the origin before the scaling, so the translation ends up scaled
        // too: TransX is -1080 * 0.86 = -928.8. Place can therefore take it as it is.
        var toCanvas = SKMatrix.CreateTranslation(-MapRoute.Middle.X, -MapRoute.Middle.Y)
            .PostConcat(SKMatrix.CreateScale(MapRoute.Scale, MapRoute.Scale));
        var shown = SKRectI.Round(toCanvas.MapRect(frame));
        return Drawing.Around(shown, pen => pen.Place(toCanvas.TransX, toCanvas.TransY, () => paint(pen), MapRoute.Scale), name);
    }

    /// <summary>Neither behind a landmark nor where its number lies.</summary>
    private static bool Clear(SKPoint place, SKPoint at) => MathF.Abs(place.X - at.X) > 205 || at.Y - place.Y is < -190 or > 240;

    /// <summary>
    /// Tests four points around the foot, so that no plant hangs over the shore.
    /// </summary>
    private static bool Inside(SKPath land, SKPoint at) => land.Contains(at.X - 46, at.Y) && land.Contains(at.X + 46, at.Y)
        && land.Contains(at.X, at.Y + 34) && land.Contains(at.X, at.Y - 30);

    /// <summary>The landmarks begin anew when all have had their place, each round of them in the next mood.</summary>
    private Mood MoodOf(int land) => moods[land * route.PerLand / MapPlaces.All.Count % moods.Length];

    /// <summary>
    /// A point on no plate gives -1, which becomes the first plate.
    /// </summary>
    private Mood MoodAt(float x, float y) => MoodOf(Math.Max(0, Array.FindIndex(route.Lands, land => land.Contains(x, y))));

    private void Paint(Pen pen)
    {
        MapLand.Shallows(pen, moods[0], route.AllLand);
        // Later plates lie higher in the picture and are painted first, so a nearer plate covers
        // the edge of the one behind.
        foreach (var (index, land) in route.Lands.Index().Reverse())
        {
            // Counts the plates within one round of the twelve landmarks: with four to a plate the
            // tones run 0, 1, 2, 0, 1, 2.
            var tone = index * route.PerLand % MapPlaces.All.Count / route.PerLand;
            MapLand.Plate(pen, land, MoodOf(index).Lands[tone], MoodOf(index).Bank, index);
        }

        if (route.Islet is { } islet) MapLand.Plate(pen, islet, moods[0].Lands[0], moods[0].Bank, seed: 0);
        foreach (var (x, y, half) in route.Ponds) MapLand.Pond(pen, x, y, half, MoodAt(x, y));
        MapSea.Whale(pen, route.Whale.X, route.Whale.Y, moods[0]);
        MapSea.Compass(pen, route.Compass.X, route.Compass.Y, 112);
        MapRoad.Draw(pen, moods[0], route);
        // Sorted by Y across both kinds, so that whatever stands nearer covers what is behind it.
        foreach (var (at, size, piece) in Mountains().Concat(Plants()).OrderBy(each => each.At.Y)) piece.Draw(pen.Canvas, at.X, at.Y, size);
    }

    private IEnumerable<(SKPoint At, float Size, CityPiece Piece)> Mountains() =>
        from peak in route.Peaks
        let mood = MoodAt(peak.X, peak.Y)
        let rock = Palette.Mix(mood.Bank, Palette.Slate, 0.6f)
        select (new SKPoint(peak.X, peak.Y), peak.Size, CityPiece.Of(site => site.Peak(0, 0, 1.5f, rock, mood.Cloud)));

    /// <summary>Wherever neither road nor landmark is.</summary>
    private IEnumerable<(SKPoint At, float Size, CityPiece Piece)> Plants()
    {
        using var road = Shapes.Thick(route.Road(), 130);
        // The fixed seed puts the plants in the same spots at every painting.
        var chance = new Random(8);
        foreach (var (index, land) in route.Lands.Index())
        {
            var box = land.Bounds;
            var kinds = MoodOf(index).Plants();
            for (var y = box.Top; y < box.Bottom; y += 46)
            {
                for (var x = box.Left; x < box.Right; x += 60)
                {
                    var at = new SKPoint(x + 46 * chance.NextSingle(), y + 36 * chance.NextSingle());
                    var kind = kinds[chance.Next(kinds.Length)];
                    // The draw stands before the tests, so each cell uses up the same random
                    // numbers whether or not it gets a plant. Behind them, moving one pond would
                    // reshuffle all later plants.
                    if (chance.NextSingle() < 0.6f && Inside(land, at) && HasRoom(at, road)) yield return (at, 1.05f, kind);
                }
            }
        }
    }

    /// <summary>
    /// A plant rises from its foot, so the road is also tested 70 higher, and more room is kept
    /// below a pond than above it.
    /// </summary>
    private bool HasRoom(SKPoint at, SKPath road) =>
        !road.Contains(at.X, at.Y) && !road.Contains(at.X, at.Y - 70) && route.Places.All(place => Clear(place, at))
        && route.Ponds.All(pond => MathF.Abs(pond.X - at.X) > pond.Half + 40 || at.Y - pond.Y is < -50 or > 180)
        && route.Peaks.All(peak => MathF.Abs(peak.X - at.X) > 130 || at.Y > peak.Y + 30 || at.Y < peak.Y - 130);
}
