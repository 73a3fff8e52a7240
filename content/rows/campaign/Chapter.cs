using Tessaroon.Art;

namespace Tessaroon.Rows;

/// <summary>A chapter of the campaign. Each round of twelve visits the same places: in the meadow, the sand, the snow, the dream.</summary>
/// <param name="Index">Its place on its map, from 1.</param>
internal sealed record Chapter(int Number, int Map, int Index)
{
    public const int LastOpen = 48;

    private static readonly string[] Moods = ["meadow", "desert", "snow", "blight"];

    /// <summary>Also those at the end of the third map, which are not open and have no levels.</summary>
    public static IReadOnlyList<Chapter> OnMaps { get; } =
    [
        .. MapLayout.All.SelectMany((layout, map) => Enumerable.Range(1, layout.Places.Length).Select(index => (Map: map + 1, index)))
            .Select((each, before) => new Chapter(before + 1, each.Map, each.index)),
    ];

    /// <summary>Those that can be played.</summary>
    public static IReadOnlyList<Chapter> All { get; } = [.. OnMaps.Take(LastOpen)];

    /// <summary>The chapter of the first map that stands at the same landmark.</summary>
    public int Twin => ((Number - 1) % Place.All.Count) + 1;

    public Place Place => Place.All[Twin - 1];

    public (int X, int Y) Position => Layout.Places[Index - 1];

    /// <summary>The picture of the land on which its levels stand, in the tone of its plate on the map.</summary>
    public string Island => $"island_{Moods[Round]}_{((Twin - 1) / Layout.PerLand) + 1}";

    public bool HasLookout => Number >= 3;

    public int Element => Round == 0 ? Place.Element : Boss.Element;

    /// <summary>The places change hands from round to round; only the king keeps his bed.</summary>
    public Sleepwalker Boss => Twin == Place.All.Count ? Place.Boss : Place.All[(Twin - 1 + (2 * Round)) % (Place.All.Count - 1)].Boss;

    /// <summary>The bread, and the iron, of one win.</summary>
    public int Loot => Round == 0 ? Place.Loot : (int)(Place.All[^1].Loot * Math.Pow(1.03, Number - Place.All.Count));

    /// <summary>How many stars the materials have that its levels bring. A place has the same ones on every map.</summary>
    public int MaterialStars => (Twin + 3) / 4;

    public int Energy => Map + 4;

    public int Battlefield => Round switch
    {
        0 when Place.Element == ElementIds.Dark => Battlefields.Graveyard,
        0 when Place.Element == ElementIds.Light => Battlefields.Town,
        0 => Battlefields.Meadow,
        1 => Battlefields.Desert,
        2 => Battlefields.Snow,
        _ => Battlefields.Graveyard,
    };

    public Words Name => Round switch
    {
        0 => Place.Name,
        1 => ($"{Place.Short.English} of Sand", $"{Place.Short.German} im Sand"),
        2 => ($"{Place.Short.English} of Snow", $"{Place.Short.German} im Schnee"),
        3 => ($"Dream of the {Place.Short.English}", $"{Place.Short.German} im Traum"),
        _ => ("Not Dreamt Yet", "Noch nicht geträumt"),
    };

    private int Round => (Number - 1) / Place.All.Count;

    private MapLayout Layout => MapLayout.All[Map - 1];

    /// <summary>The zest in the box of the chapter at this place of its map.</summary>
    public static int ZestAt(int place) => 5 * ((place + 2) / 3);

    /// <summary>
    /// The power that a stage asks for. Three levels teach the game, and the fourth asks for 88 more than they do. From there it climbs, on
    /// each map slower, as teams do.
    /// </summary>
    public int PowerAt(int stage) => (((Number - 1) * LevelIds.BossStage) + stage) switch
    {
        <= 3 and var step => 150 + (20 * step),
        <= 120 and var step => 230 + (17 * step),
        <= 360 and var step => 2270 + (int)(13.5 * (step - 120)),
        var step => 5510 + (9 * (step - 360)),
    };
}
