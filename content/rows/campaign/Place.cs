using static Tessaroon.Rows.ElementIds;
using static Tessaroon.Rows.Sleepwalker;

namespace Tessaroon.Rows;

/// <summary>One of the twelve landmarks, as the first map has it. <paramref name="Loot"/> is the bread, and the iron, of one win.</summary>
/// <param name="Short">What stands in the names of its twins on the later maps.</param>
internal sealed record Place(string Art, int Element, Sleepwalker Boss, int Loot, Words Name, Words Short)
{
    public static IReadOnlyList<Place> All { get; } =
    [
        new("gate", Water, Snuffle, 30, ("The Half-Open Gate", "Das halb offene Tor"), ("Gate", "Tor")),
        new("mill", Fire, Curla, 40, ("The Snoring Mill", "Die schnarchende Mühle"), ("Mill", "Mühle")),
        new("oven", Fire, AuntCrumble, 50, ("Oven Hill", "Ofenhügel"), ("Oven", "Ofen")),
        new("oak", Nature, Nipper, 65, ("The Tree House", "Das Baumhaus"), ("Tree House", "Baumhaus")),
        new("ship", Water, Dimmer, 85, ("The Dry Ship", "Das trockene Schiff"), ("Ship", "Schiff")),
        new("kettle", Light, Purr, 110, ("Teapot Inn", "Gasthof zur Kanne"), ("Teapot", "Kanne")),
        new("clock", Light, BigSnore, 145, ("The Great Clock", "Die große Uhr"), ("Clock", "Uhr")),
        new("springs", Water, Patches, 190, ("Warm Springs", "Warme Quellen"), ("Springs", "Quellen")),
        new("stones", Dark, Dimmer, 245, ("The Alarm Stones", "Die Weckersteine"), ("Stones", "Steine")),
        new("crypt", Dark, BigSnore, 320, ("The Quiet House", "Das stille Haus"), ("House", "Haus")),
        new("forge", Fire, AuntCrumble, 415, ("Mount Snooze", "Schlummerberg"), ("Mountain", "Berg")),
        new("bed", Dark, KingYawn, 540, ("The Great Bed", "Das große Bett"), ("Bed", "Bett")),
    ];
}
