namespace Tessaroon.Server;

/// <summary>Keeps the members' clients up to date.</summary>
public static class AllianceReports
{
    /// <summary>After a player's name, face, level or medals have changed. Nothing happens without an alliance.</summary>
    public static void ShowToAlliance(this Player player)
    {
        if (player.Alliance() is not { } alliance) return;

        TellMembers(player.Change, alliance, new() { memberMod = { AllianceRecords.Of(player.Change, alliance.Member(player.Id)!) } });
    }

    /// <summary>Sends an update to every member. It always carries the description, with its sums, and who is online.</summary>
    public static void TellMembers(Change change, Alliance alliance, DLeagueUpdateInfo update) =>
        Send(change.MembersOf(alliance), Completed(change, alliance, update));

    internal static void TellOfficers(Change change, Alliance alliance, DLeagueUpdateInfo update) => Send(
        from member in alliance.Members where member.May(AllianceJurisdiction.Invite) select change.Player(member.PlayerId), update);

    internal static void Welcome(Player newcomer, Alliance alliance)
    {
        var change = newcomer.Change;
        var record = AllianceRecords.Of(change, alliance.Member(newcomer.Id)!);
        var introduction = new DLeagueUpdateInfo
        {
            memberAdd = AllianceRecords.Members(change, alliance), bossInfo = Titans.Describe(change, change.TitanHunt(alliance.Id)),
        };
        Send([newcomer], Completed(change, alliance, introduction));
        Send(change.MembersOf(alliance).Where(member => member != newcomer), Completed(change, alliance, new() { memberAdd = { record } }));
    }

    /// <summary>For a member who has gained or lost the right to answer requests.</summary>
    internal static void ShowOrHideRequests(Player member, Alliance alliance)
    {
        var shown = AllianceRecords.RequestsFor(member, alliance);
        var hidden = shown.Count > 0 ? [] : alliance.Requests.ConvertAll(request => request.PlayerId);
        Send([member], new() { requestAdd = shown, requestDel = hidden });
    }

    /// <summary>Those who are away get the list when they come.</summary>
    internal static void TellWhoIsOnline(Change change, Alliance alliance) =>
        Send(change.MembersOf(alliance).Where(member => member.IsOnline), Completed(change, alliance, new()));

    /// <summary>For an absent player it waits until they are back.</summary>
    internal static void Notify(Player player, AllianceNoticeType type, params string[] names)
    {
        if (player.IsOnline) player.Push(new SCLeagueNotice { type = (int)type, msgParams = [.. names] });
        else if (!player.IsNeighbour()) player.Get<Membership>().Waiting.Add(new(type, names));
    }

    private static DLeagueUpdateInfo Completed(Change change, Alliance alliance, DLeagueUpdateInfo update)
    {
        update.leagueInfo = AllianceRecords.Of(change, alliance, forMember: true);
        update.needUpdateOnline = true;
        update.onlineMember = [.. from member in change.MembersOf(alliance) where member.IsOnline select member.Id];
        return update;
    }

    private static void Send(IEnumerable<Player> members, DLeagueUpdateInfo update)
    {
        update.hasLeague = true;
        foreach (var member in members) member.Push(new SCLeagueUpdate { updateInfo = update });
    }
}
