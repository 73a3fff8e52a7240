/*
 * Answers a request about another player with a snapshot put together on the spot from their
 * profile, defence team, ranking and alliance seat. Coming online and going offline both stamp
 * LastSeen, from which the answer dates somebody who is away. An id that finds nobody gets the
 * same empty message as a refusal.
 */
namespace Tessaroon.Server;

/// <summary>Shows anybody another player: who they are, when they were last here, their defence team and their alliance.</summary>
internal sealed class PlayerInfoFeature : IFeature
{
    private const long OnlineNow = 0;

    public void Register(Registry on)
    {
        on.Deed<CameOnline>((player, _) => See(player));
        on.Deed<WentOffline>((player, _) => See(player));
        on.Request<CSGetPlayerInfo>(Show, refused: _ => new SCGetPlayerInfo());
    }

    private static void See(Player player) => player.Get<Profile>().LastSeen = player.Now;

    private static void Show(Player asker, CSGetPlayerInfo request) =>
        asker.Push(asker.Change.Find(request.humanId) is { } player ? new SCGetPlayerInfo { result = Describe(player) } : new());

    private static DPlayerInfo Describe(Player player)
    {
        var profile = player.Get<Profile>();
        var record = new DPlayerInfo
        {
            id = player.Id,
            heros = player.LineUp(player.DefenceTeam()),
            globalRank = new Standings(player.Change).PlaceOf(player),
        }.Showing(player);

        // LastSeen is 0 for somebody who was never online, the same number as OnlineNow, so the
        // field is then left alone.
        if (player.IsOnline) record.lastActiveTime = OnlineNow;
        else if (profile.LastSeen > 0) record.lastActiveTime = profile.LastSeen;

        if (player.Alliance() is { } alliance)
        {
            // The alliance was reached through this very player, so a seat is expected; without
            // one, reading its rank would throw.
            var seat = alliance.Member(player.Id)!;
            record.leagueId = alliance.Id;
            record.leagueName = alliance.Settings.Name;
            record.banner = alliance.Settings.Sign;
            record.bannerBack = alliance.Settings.Cloth;
            record.rank = (int)seat.Rank;
            record.joinTime = seat.Joined;
        }

        return record;
    }
}
