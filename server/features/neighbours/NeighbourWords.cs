namespace Tessaroon.Server;

/// <summary>
/// What the neighbours' alliances say of themselves. An alliance keeps finished words, these in English, and everybody reads them in the
/// chosen language. What a player has written stays as it is.
/// </summary>
internal static class NeighbourWords
{
    private static readonly Dictionary<string, ConfKey> Rows = GameRows.Shipped.Of<ConfKey>()
        .Where(row => row.sn.StartsWith("neighbour_", StringComparison.Ordinal)).ToDictionary(row => row.English);

    public static string Kept(string key) => new Locale().Text(key, []);

    public static string For(Player reader, string words) => Rows.TryGetValue(words, out var row) ? reader.Get<Locale>().Wording(row) : words;
}
