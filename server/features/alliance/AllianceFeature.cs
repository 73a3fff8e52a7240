namespace Tessaroon.Server;

/// <summary>Sends a player's alliance at login, follows its members' coming and going, and answers searches.</summary>
internal sealed class AllianceFeature : IFeature
{
    private const int MostFound = 50;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, PushAlliance);
        on.AllianceSeat(SeatOf);
        on.Deed<CameOnline>((player, _) => Arrive(player));
        on.Deed<WentOffline>((player, _) => TellWhoIsOnline(player));
        on.Deed<LevelReached>((player, _) => player.ShowToAlliance());
        on.Deed<LanguageChosen>((player, _) => AllianceReports.TellAgain(player));
        on.Deed<LooksChanged>((player, _) => player.ShowToAlliance());
        on.Request<CSLeagueSearch>(Search, refused: _ => new SCLeagueSearch());
        on.Request<CSGetLeagueInfo>(Describe, refused: _ => new SCGetLeagueInfo());
    }

    private static AllianceSeat? SeatOf(Player player) =>
        player.Alliance() is { } alliance ? new(alliance.Id, alliance.Settings.Name, (int)alliance.Member(player.Id)!.Rank) : null;

    private static void PushAlliance(Player player) => player.Push(player.Alliance() is not { } alliance
        ? new SCLeagueInit { hasLeague = false }
        : new SCLeagueInit
        {
            hasLeague = true,
            leagueInfo = AllianceRecords.Of(player, alliance, forMember: true),
            members = AllianceRecords.Members(player.Change, alliance),
            requests = AllianceRecords.RequestsFor(player, alliance),
            bossInfo = Titans.Describe(player.Change, player.Change.TitanHunt(alliance.Id)),
        });

    private static void Arrive(Player player)
    {
        TellWhoIsOnline(player);
        var membership = player.Get<Membership>();
        var waiting = membership.Waiting;
        membership.Waiting = [];
        waiting.ForEach(notice => AllianceReports.Notify(player, notice.Type, notice.Names));
    }

    private static void TellWhoIsOnline(Player player)
    {
        if (player.Alliance() is { } alliance) AllianceReports.TellWhoIsOnline(player.Change, alliance);
    }

    // The very name comes first, so that an alliance is found however many others contain it.
    private static void Search(Player player, CSLeagueSearch request)
    {
        var words = AllianceCheck.Tidy(request.name ?? "");
        var found =
            from alliance in player.Change.AllAlliances()
            where alliance.Settings.Name.Contains(words, StringComparison.OrdinalIgnoreCase)
            let record = AllianceRecords.Of(player, alliance, forMember: false)
            orderby alliance.Settings.Name.Length == words.Length descending,
                record.totalMedals + record.titanScore + record.warScore descending, record.memberAmount descending
            select record;
        player.Push(new SCLeagueSearch { leagueInfo = [.. found.Take(MostFound)] });
    }

    private static void Describe(Player player, CSGetLeagueInfo request) => player.Push(
        player.Change.FindAlliance(request.leagueId) is not { } alliance
            ? new SCGetLeagueInfo()
            : new SCGetLeagueInfo
            {
                leagueInfo = AllianceRecords.Of(player, alliance, forMember: false),
                members = AllianceRecords.Members(player.Change, alliance),
            });
}
