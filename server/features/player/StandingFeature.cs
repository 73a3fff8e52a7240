/*
 * Lets the console write a player's bans and authorities into Standing.Limits, and tells the
 * client of them. A ban is told at once, by a push or with the dismissal; authorities are pushed
 * at login.
 */
namespace Tessaroon.Server;

/// <summary>The console's bans and sub-accounts, and what a client is told of them.</summary>
internal sealed class StandingFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Command("ban", "account|chat|charge TIME|forever [REASON]", "bans; the time 0 lifts the ban", Ban);
        on.Command("sub", "off|[AUTHORITY...]", "makes a sub-account with these authorities, from the next login on", Limit);
        on.Login(LoginStage.Record, Report);
    }

    private static void Ban(Player player, Arguments words)
    {
        var word = words.Word();
        // TryParse also takes numbers and other names of the enum, so the kind is checked again
        // against the three allowed.
        if (!Enum.TryParse<BanType>(word, ignoreCase: true, out var kind)
            || kind is not (BanType.ACCOUNT or BanType.CHAT or BanType.CHARGE))
        {
            throw new FormatException($"{word} is not account, chat or charge.");
        }

        var time = words.Word();
        // A time of 0 ends the ban at this very moment. IsBanned wants an end later than now, so
        // the entry stays but is described with banTime 0.
        var until = time == "forever" ? Standing.Forever : player.Now + (long)new Arguments(time).Time().TotalMilliseconds;
        player.Get<Standing.Limits>().Bans[kind] = new(until, words.Rest);
        if (player.IsBanned(BanType.ACCOUNT)) player.Dismiss(player.DescribeBans());
        else player.Push(player.DescribeBans());
    }

    private static void Limit(Player player, Arguments words)
    {
        // Null makes a main account with every authority, while an empty list, from no words at
        // all, makes a sub-account with none.
        List<int>? authorities = words.Rest == "off" ? null : [];
        while (authorities is not null && words.Rest != "") authorities.Add(words.Number<int>());

        player.Get<Standing.Limits>().Authorities = authorities;
    }

    private static void Report(Player player)
    {
        var limits = player.Get<Standing.Limits>();
        if (limits.Bans.Count > 0) player.Push(player.DescribeBans());
        if (limits.Authorities is not { } authorities) return;

        player.Push(new SCMinorAccount { authority = [.. authorities] });
    }
}
