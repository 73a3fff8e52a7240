namespace Tessaroon.Server;

/// <summary>Keeps the members' clients up to date.</summary>
public static class AllianceReports
{
    /// <summary>After a player's name, face, level or medals have changed. Nothing happens without an alliance.</summary>
    public static void ShowToAlliance(this Player player)
    {
        if (player.Alliance() is not { } alliance) return;

        TellMembers(player.Change, alliance, new() { memberMod = { AllianceRecords.Of(player.Change, alliance.Member(player.Id)!) } });
        player.Did(new MemberChanged());
    }

    /// <summary>Sends an update to every member. It always carries the description, with its sums, and who is online.</summary>
    public static void TellMembers(Change change, Alliance alliance, DLeagueUpdateInfo update) =>
        SendCompleted(change, change.MembersOf(alliance), alliance, update);

    /// <summary>For a player who now reads it in another language.</summary>
    internal static void TellAgain(Player player)
    {
        if (player.Alliance() is { } alliance) SendCompleted(player.Change, [player], alliance, new());
    }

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
        SendCompleted(change, [newcomer], alliance, introduction);
        SendCompleted(change, change.MembersOf(alliance).Where(member => member != newcomer), alliance, new() { memberAdd = { record } });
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
        SendCompleted(change, change.MembersOf(alliance).Where(member => member.IsOnline), alliance, new());

    /// <summary>For an absent player it waits until they are back.</summary>
    internal static void Notify(Player player, AllianceNoticeType type, params string[] names)
    {
        if (player.IsOnline) player.Push(new SCLeagueNotice { type = (int)type, msgParams = [.. names] });
        else if (!player.IsNeighbour()) player.Get<Membership>().Waiting.Add(new(type, names));
    }

    private static void SendCompleted(Change change, IEnumerable<Player> readers, Alliance alliance, DLeagueUpdateInfo update)
    {
        update.needUpdateOnline = true;
        update.onlineMember = [.. from member in change.MembersOf(alliance) where member.IsOnline select member.Id];
        foreach (var reader in readers)
        {
            update.leagueInfo = AllianceRecords.Of(reader, alliance, forMember: true);
            Send([reader], update);
        }
    }

    private static void Send(IEnumerable<Player> members, DLeagueUpdateInfo update)
    {
        update.hasLeague = true;
        foreach (var member in members) member.Push(new SCLeagueUpdate { updateInfo = update });
    }
}
