namespace Tessaroon.Client;

/// <summary>The heroes whom the player has locked. No message carries a lock, so the device keeps them, for each player apart.</summary>
internal static class HeroLocks
{
    private static string Key => $"HeroLocks_{PlayerModel.Instance.Uid}_{PlayerModel.Instance.ID}";

    public static HashSet<long> Read() =>
        [.. Settings.GetText(Key).Split(',').Select(word => long.TryParse(word, out var id) ? id : 0).Where(id => id != 0)];

    public static void Write(IEnumerable<long> ids) => Settings.Set(Key, string.Join(',', ids));
}
