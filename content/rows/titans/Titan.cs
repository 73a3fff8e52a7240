using static Tessaroon.Rows.ElementIds;

namespace Tessaroon.Rows;

/// <summary>A titan. There is one for each element.</summary>
/// <param name="Art">The name of the figure.</param>
internal sealed record Titan(int Element, int Battlefield, string Art, Words Name, Words Description)
{
    /// <summary>In the order of their elements.</summary>
    public static IReadOnlyList<Titan> All { get; } =
    [
        new(Fire, Battlefields.Desert, "Cinderbelly", ("Cinderbelly", "Glutbauch"),
            ("A stove on legs. Has not had breakfast.", "Ein Ofen auf Beinen. Noch ohne Frühstück.")),
        new(Nature, Battlefields.Meadow, "Grumblewood", ("Grumblewood", "Brummelbaum"),
            ("Has tenants. They are not to blame.", "Hat Untermieter. Die können nichts dafür.")),
        new(Water, Battlefields.Snow, "Soaker", ("Soaker", "Warmbader"),
            ("Is in the bath. Do not knock.", "Sitzt in der Wanne. Bitte nicht klopfen.")),
        new(Dark, Battlefields.Graveyard, "Underbed", ("Underbed", "Unterbett"),
            ("Lives there. Pays no rent.", "Wohnt dort. Zahlt keine Miete.")),
        new(Light, Battlefields.Town, "Daybreaker", ("Daybreaker", "Morgengrauen"),
            ("Crows three minutes early. Every day.", "Kräht drei Minuten zu früh. Jeden Tag.")),
    ];

    public string NameKey => $"titan_{Art.ToLowerInvariant()}_name";

    public string DescriptionKey => $"titan_{Art.ToLowerInvariant()}_des";
}
