using static Tessaroon.Rows.ElementIds;
using static Tessaroon.Rows.Sleepwalker;

namespace Tessaroon.Rows;

/// <summary>A place on the first map. <paramref name="Loot"/> is the bread, and the iron, of one win.</summary>
internal sealed record Chapter(int Number, string Place, (int X, int Y) Position, int Element, Sleepwalker Boss, int Loot, Words Name)
{
    // Positions are counted from the middle of the map, y upwards.
    public static IReadOnlyList<Chapter> All { get; } =
    [
        new(1, "gate", (-680, -862), Water, Snuffle, 30, ("The Half-Open Gate", "Das halb offene Tor")),
        new(2, "mill", (-120, -942), Fire, Curla, 40, ("The Snoring Mill", "Die schnarchende Mühle")),
        new(3, "oven", (460, -852), Fire, AuntCrumble, 50, ("Oven Hill", "Ofenhügel")),
        new(4, "oak", (720, -332), Nature, Nipper, 65, ("The Tree House", "Das Baumhaus")),
        new(5, "ship", (170, -432), Water, Dimmer, 85, ("The Dry Ship", "Das trockene Schiff")),
        new(6, "kettle", (-400, -312), Light, Purr, 110, ("Teapot Inn", "Gasthof zur Kanne")),
        new(7, "clock", (-720, 178), Light, BigSnore, 145, ("The Great Clock", "Die große Uhr")),
        new(8, "springs", (-160, 88), Water, Patches, 190, ("Warm Springs", "Warme Quellen")),
        new(9, "stones", (410, 188), Dark, Dimmer, 245, ("The Alarm Stones", "Die Weckersteine")),
        new(10, "crypt", (720, 688), Dark, BigSnore, 320, ("The Quiet House", "Das stille Haus")),
        new(11, "forge", (150, 598), Fire, AuntCrumble, 415, ("Mount Snooze", "Schlummerberg")),
        new(12, "bed", (-440, 738), Dark, KingYawn, 540, ("The Great Bed", "Das große Bett")),
    ];

    public bool HasLookout => Number >= 3;

    /// <summary>The zest in the box of the chapter at this place of its map.</summary>
    public static int ZestAt(int place) => 5 * ((place + 2) / 3);

    /// <summary>The team power that a stage asks for.</summary>
    public int PowerAt(int stage) => 150 + (20 * (((Number - 1) * 10) + stage));
}
