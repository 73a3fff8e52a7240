using System.Globalization;

namespace Tessaroon.Server;

/// <summary>A player's code for friends: the id, as long as the client shows it.</summary>
internal static class InviteCodes
{
    public static string InviteCode(this Player player) => player.Id.ToString("D6", CultureInfo.InvariantCulture);

    /// <summary>Null for a code that nobody has.</summary>
    public static Player? FindHost(this Change change, string? code) =>
        long.TryParse(code?.Trim(), NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? change.Find(id) : null;
}
