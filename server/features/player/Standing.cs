namespace Tessaroon.Server;

/// <summary>What the keeper of the server has forbidden a player: by a ban, or by making the account a sub-account.</summary>
public static class Standing
{
    /// <summary>The end of a ban that has none.</summary>
    public const long Forever = -1;

    public static bool IsBanned(this Player player, BanType kind) =>
        player.Get<Limits>().Bans.GetValueOrDefault(kind) is { } ban && (ban.Until == Forever || ban.Until > player.Now);

    public static void RefuseIfBanned(this Player player, BanType kind) => Refusal.Unless(!player.IsBanned(kind), "refusal_banned");

    public static bool IsSubAccount(this Player player) => player.Get<Limits>().Authorities is not null;

    /// <param name="authority">One of <see cref="PlayerAuthority"/>. A main account has them all.</param>
    public static bool HasAuthority(this Player player, int authority) =>
        player.Get<Limits>().Authorities?.Contains(authority) != false;

    /// <inheritdoc cref="HasAuthority"/>
    public static void RefuseWithout(this Player player, int authority) =>
        Refusal.Unless(player.HasAuthority(authority), "insufficient_authority");

    internal static SCHumanBaninfoUpdate DescribeBans(this Player player)
    {
        var message = new SCHumanBaninfoUpdate();
        foreach (var (kind, ban) in player.Get<Limits>().Bans)
        {
            message.baninfos.Add(new() { banType = (int)kind, banTime = player.IsBanned(kind) ? ban.Until : 0, banReason = ban.Reason });
        }

        return message;
    }

    internal sealed record Ban(long Until, string Reason);

    internal sealed class Limits
    {
        public Dictionary<BanType, Ban> Bans { get; set; } = [];

        /// <summary>What a sub-account may do; null for a main account.</summary>
        public List<int>? Authorities { get; set; }
    }
}
