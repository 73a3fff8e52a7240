/*
 * Describes one thing in the bag and supplies a fixed set of samples. Samples puts the list
 * together from groups made by Kind, whose things share a pocket and a description. Each call
 * makes new objects, so changing an Amount in one list leaves other lists alone.
 */
namespace Tessaroon.Client;

/// <summary>A made-up thing in the gallery's bag.</summary>
/// <param name="Pocket">The tab that shows it, besides the first.</param>
internal sealed record GalleryGood(string Icon, int Quality, int Pocket, string Name, string Words)
{
    /// <summary>
    /// Numbers of the tabs, starting at 1 because 0 is left for the first tab.
    /// </summary>
    private const int Gifts = 1, Sips = 2, Lore = 3, Bits = 4;

    /// <summary>
    /// Can change after creation and still counts when two records are compared. Goods that differ
    /// only in amount are unequal, and changing it alters the hash code, so don't use a good as a
    /// dictionary key.
    /// </summary>
    public int Amount { get; set; }

    /// <summary>
    /// The list keeps the order written here. Each entry gives icon, quality, amount and name, and
    /// swapping the two numbers would still compile.
    /// </summary>
    public static List<GalleryGood> Samples() =>
    [
        .. Kind(Sips, "Gives energy. Best before the yawning starts.",
            ("Drinks1", 1, 14, "Coffee"), ("Drinks2", 2, 3, "Orange Juice"), ("Drinks3", 3, 2, "Fizz"), ("Drinks5", 5, 1, "Royal Mocha")),
        .. Kind(Gifts, "Calls a hero. Somebody usually answers.", ("Tickets5", 5, 6, "Royal Invitation")),
        .. Kind(Gifts, "Builders finish sooner. They will not say how.", ("Clocks1", 1, 9, "Egg Timer"), ("Clocks3", 3, 4, "Early Start")),
        .. Kind(Gifts, "Farms and mines make double for one day. Nobody tell the clock.", ("Clocks5", 5, 2, "Long Morning")),
        .. Kind(Gifts, "It rattles. That is usually good.", ("Gifts1", 1, 22, "Lucky Sack"), ("Gifts3", 3, 5, "Neighbour's Gift")),
        .. Kind(Sips, "Heals a hero, and tastes like it.",
            ("Potions1", 1, 31, "Small Sip"), ("Potions2", 2, 12, "Good Gulp"), ("Potions4", 4, 3, "Tonic"), ("Potions5", 5, 1, "Elixir")),
        .. Kind(Lore, "A hero learns from it, awake or not.",
            ("Books1", 1, 40, "Leaflet"), ("Books2", 2, 17, "Bedtime Story"), ("Books4", 4, 4, "Heavy Reading")),
        .. Kind(Lore, "Makes a troop of its element stronger. Also holds doors.", ("RuneFire", 3, 8, "Fire Rune"),
            ("RuneWater", 3, 12, "Water Rune"), ("RuneNature", 3, 5, "Nature Rune"), ("RuneLight", 3, 2, "Light Rune")),
        .. Kind(Bits, "The forge makes something of it. Brunna knows what.",
            ("Timber2", 2, 140, "Logs"), ("Ore4", 4, 11, "Night Ore"), ("Cloth3", 3, 36, "Awning"), ("Leather2", 2, 58, "Leather"),
            ("Gears1", 1, 96, "Wooden Cog"), ("Gears3", 3, 25, "Clockwork"), ("Crystals2", 2, 64, "Amber"),
            ("Crystals5", 5, 3, "Dream Crystal"), ("Timber5", 5, 1, "Waking Birch"), ("Ore1", 1, 210, "Pebbles"), ("Cloth1", 1, 88, "Rag")),
    ];

    /// <summary>
    /// Turns short entries into goods with the shared pocket and words. The first drink, with
    /// quality 1 and amount 14, becomes a good in pocket 2. Select does its work only when read,
    /// which the spread in Samples does at once.
    /// </summary>
    private static IEnumerable<GalleryGood> Kind(
        int pocket, string words, params (string Icon, int Quality, int Amount, string Name)[] all) =>
        all.Select(each => new GalleryGood(each.Icon, each.Quality, pocket, each.Name, words) { Amount = each.Amount });
}
