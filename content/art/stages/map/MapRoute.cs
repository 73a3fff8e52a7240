/*
 * Turns the layout of a map into the shapes that the painter needs. Of converts the places, then
 * takes drawn plates for the first map and grows them from the rows of places for the others.
 * Lands follow the rows, so the plate at index i carries the places from i * PerLand on, and the
 * road, the moods and the plants rely on that. Leg and Road build a new path at each call.
 */
namespace Tessaroon.Art;

/// <summary>The shape of a world map: plates of land, and one road through the places on them.</summary>
/// <remarks>It is measured in the units of the painter, y downwards; the game shows it at <see cref="Scale"/>.</remarks>
internal sealed record MapRoute(int PerLand, SKPoint[] Places, SKPath[] Lands)
{
    public const float Scale = 0.86f;

    public static readonly SKPoint Middle = new(1080, 1188);

    /// <summary>Mountains between the places: base point and size.</summary>
    public (float X, float Y, float Size)[] Peaks { get; init; } = [];

    /// <summary>Ponds, by their middle and half width.</summary>
    public (float X, float Y, float Half)[] Ponds { get; init; } = [];

    public SKPoint Whale { get; init; }
    public SKPoint Compass { get; init; }

    /// <summary>Land without a place on the road, on which the player's city stands.</summary>
    public SKPath? Islet { get; init; }

    /// <summary>
    /// The islet is added only here, for the shallows and the frame; in Lands it would count as a
    /// row of places.
    /// </summary>
    public SKPath[] AllLand => Islet is null ? Lands : [.. Lands, Islet];

    /// <param name="map">From 1.</param>
    public static MapRoute Of(int map)
    {
        var layout = MapLayout.All[map - 1];
        // Dividing by Scale undoes the scale at which the map is shown, and the minus turns y
        // downwards. The first place, (-585, -741), comes to about (400, 2050), on the lowest
        // plate.
        var places = Array.ConvertAll(layout.Places, place => Middle + new SKPoint(place.X / Scale, -place.Y / Scale));
        // The number of the map is the seed, so a map gets the same coast each time it is built.
        return map == 1 ? MorningSide(layout.PerLand, places) : Winding(layout.PerLand, places, new Random(map));
    }

    /// <summary>The road that leads to a place, by its index, from the one before.</summary>
    public SKPath Leg(int to) => Shapes.Drawn(path =>
    {
        var a = Places[to - 1];
        var b = Places[to];
        var step = to % PerLand;
        path.MoveTo(a);
        // Step 0 is the first place of the next plate. The road comes up to it from straight
        // below, as its last control point lies 260 under the place.
        if (step == 0)
        {
            path.CubicTo((a.X + b.X * 2) / 3, a.Y - 40, b.X, b.Y + 260, b.X, b.Y);
        }
        else
        {
            // Both control points lie below their places, so each leg sags; the two pairs of
            // depths alternate to keep the legs from looking alike.
            var (dipAfter, dipBefore) = step % 2 == 1 ? (70, 60) : (50, 90);
            path.CubicTo((a.X * 2 + b.X) / 3, a.Y + dipAfter, (a.X + b.X * 2) / 3, b.Y + dipBefore, b.X, b.Y);
        }
    });

    public SKPath Road() => Shapes.Drawn(path =>
    {
        // Extend joins the legs into one contour. SKPathMeasure measures one contour at a time, so
        // with separate ones the planks would end after the first leg.
        for (var to = 1; to < Places.Length; to++) path.AddPath(Leg(to), SKPathAddMode.Extend);
    });

    private static MapRoute MorningSide(int perLand, SKPoint[] places) => new(perLand, places,
    [
        Shapes.Smooth(new(80, 1900), new(260, 1790), new(520, 1850), new(830, 1900),
            new(1150, 1870), new(1450, 1800), new(1760, 1790), new(1900, 1890),
            new(1850, 2100), new(1640, 2240), new(1330, 2230), new(1010, 2310), new(600, 2250), new(260, 2290), new(90, 2160)),
        Shapes.Smooth(new(400, 1420), new(600, 1270), new(860, 1330), new(1180, 1400),
            new(1480, 1330), new(1700, 1240), new(1960, 1270), new(2090, 1440),
            new(2070, 1640), new(1860, 1700), new(1560, 1690), new(1300, 1780), new(1000, 1790), new(700, 1700), new(450, 1660)),
        Shapes.Smooth(new(80, 880), new(260, 740), new(520, 760), new(800, 860),
            new(1120, 850), new(1380, 750), new(1640, 760), new(1760, 900),
            new(1700, 1110), new(1460, 1170), new(1200, 1260), new(880, 1240), new(560, 1160), new(300, 1210), new(90, 1120)),
        Shapes.Smooth(new(330, 330), new(540, 170), new(850, 190), new(1120, 290),
            new(1400, 250), new(1690, 150), new(1960, 220), new(2090, 420),
            new(2060, 610), new(1840, 690), new(1540, 650), new(1290, 750), new(1000, 740), new(700, 640), new(420, 620)),
    ])
    {
        Peaks =
        [
            (900, 330, 1.1f), (1500, 330, 1.2f), (1010, 400, 0.85f), (1400, 400, 0.9f),
            (640, 900, 1), (1240, 960, 0.9f), (1530, 1430, 0.9f),
        ],
        Ponds = [(690, 1960, 84), (1250, 1970, 72), (960, 1450, 76), (1930, 1590, 64), (1219, 1187, 56), (1960, 330, 62)],
        Whale = new(170, 1480),
        Compass = new(2100, 2150),
        Islet = Shapes.Smooth(new(-330, 1740), new(-250, 1650), new(-110, 1640), new(-10, 1710), new(-50, 1810), new(-220, 1830)),
    };

    /// <summary>One long plate under each row of places, with a pond or a mountain between any two of them.</summary>
    private static MapRoute Winding(int perLand, SKPoint[] places, Random chance)
    {
        // Every other row runs from right to left. Sorting by X gives each row its left end first,
        // which the gaps and LandUnder count on.
        var rows = places.Chunk(perLand).Select(row => row.OrderBy(place => place.X).ToArray()).ToArray();
        // Skip(1) shifts the index by one, so row[index] is the left neighbour of right. Four
        // places in a row give three gaps.
        var gaps = rows.SelectMany(row => row.Skip(1).Select((right, index) => (X: (row[index].X + right.X) / 2, Y: Level(row)))).ToArray();
        var (left, right) = (places.Min(place => place.X), places.Max(place => place.X));
        return new(perLand, places, [.. rows.Select(row => LandUnder(row, chance))])
        {
            // Of every five gaps, the second and fourth get a mountain, the first a pond, and two
            // stay empty. Mountains draw from chance after the plates and before the ponds, so a
            // change in that order changes the map.
            Peaks = [.. gaps.Where((_, at) => at % 5 is 1 or 3).Select(gap => (gap.X, gap.Y - 90, 0.8f + chance.NextSingle() / 4))],
            Ponds = [.. gaps.Where((_, at) => at % 5 == 0).Select(gap => (gap.X, gap.Y - 100, 60f + chance.Next(20)))],
            Whale = new(right + 440, Level(rows[2]) + 40),
            Compass = new(left - 440, Level(rows[1])),
        };
    }

    private static float Level(SKPoint[] row) => row.Average(place => place.Y);

    private static SKPath LandUnder(SKPoint[] row, Random chance)
    {
        var level = Level(row);
        var (left, right) = (row[0].X - 320, row[^1].X + 320);
        var steps = 2 * row.Length;
        // One side of the plate, from left to right, each point up to 28 off its level. A row of
        // four places gets eight points.
        SKPoint[] Shore(float down) =>
        [
            .. Enumerable.Range(0, steps).Select(step =>
                new SKPoint(float.Lerp(left + 130, right - 130, step / (steps - 1f)), level + down + chance.Next(-28, 28))),
        ];
        // The outline runs around the plate: left tip, upper shore, right tip, then the lower
        // shore reversed, without which it would cross itself.
        return Shapes.Smooth([new(left, level - 30), .. Shore(-220), new(right, level - 10), .. Enumerable.Reverse(Shore(165))]);
    }
}
