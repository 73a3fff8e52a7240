namespace Tessaroon.Server;

/// <summary>The ways into and out of an alliance. Each checks, alters and tells all concerned, or throws a <see cref="Refusal"/>.</summary>
public static class AllianceJoining
{
    private const int MostRequests = 30;

    public static Alliance FoundAlliance(this Player founder, AllianceSettings settings)
    {
        founder.RefuseWithout(PlayerAuthority.ALLIANCE_CHANGE);
        AllianceCheck.RefuseIfTooYoung(founder);
        Refusal.Unless(founder.Alliance() is null, AllianceFoundingRefusal.HasAlliance);
        var price = GameRows.Shipped.ValueOf(GameConstants.ALLIANCE_CREATE_COST);
        Refusal.Unless(founder.Amount(ResourceIds.Zest) >= price, AllianceFoundingRefusal.TooPoor);
        var sound = AllianceCheck.Sound(founder.Change, settings, null, (
            AllianceFoundingRefusal.BadName, AllianceFoundingRefusal.BadDescription, AllianceFoundingRefusal.NameTaken));

        founder.Pay(ResourceIds.Zest, price);
        var alliance = Alliances.Create(founder.Change, sound);
        Admit(founder, alliance, AllianceMemberType.Leader);
        return alliance;
    }

    /// <summary>The checks of <see cref="AskToJoin"/> alone.</summary>
    public static Alliance AllianceToAsk(this Player player, long allianceId)
    {
        player.RefuseWithout(PlayerAuthority.ALLIANCE_CHANGE);
        AllianceCheck.RefuseIfTooYoung(player);
        Refusal.Unless(player.Alliance() is null, AllianceJoiningRefusal.HasAlliance);
        var alliance = player.Change.FindAlliance(allianceId) ?? throw new Refusal(AllianceJoiningRefusal.Gone);
        if (alliance.Settings.NeedsRequest)
        {
            Refusal.Unless(!player.Get<Membership>().Asked.Contains(allianceId), AllianceJoiningRefusal.AskedAlready);
            Refusal.Unless(alliance.Requests.Count < MostRequests, AllianceJoiningRefusal.TooManyRequests);
        }

        Refusal.Unless(alliance.HasRoom(), AllianceJoiningRefusal.Full);
        var hasMedals = player.IsNeighbour() || player.Get<Profile>().Medals >= alliance.Settings.NeededMedals;
        Refusal.Unless(hasMedals, AllianceJoiningRefusal.TooFewMedals);
        return alliance;
    }

    /// <summary>Joins an open alliance at once; at another it leaves a request.</summary>
    public static void AskToJoin(this Player player, long allianceId, string words = "")
    {
        var alliance = player.AllianceToAsk(allianceId);
        if (!alliance.Settings.NeedsRequest)
        {
            Admit(player, alliance, AllianceMemberType.Member);
            return;
        }

        var request = new JoinRequest(player.Id, player.Now, AllianceCheck.Description(words, AllianceJoiningRefusal.BadWords));
        alliance.Requests.Add(request);
        player.Get<Membership>().Asked.Add(allianceId);
        AllianceReports.TellOfficers(player.Change, alliance, new() { requestAdd = { AllianceRecords.Of(player.Change, request) } });
        player.Did(new AllianceAsked(allianceId));
    }

    public static void AcceptRequest(this Player officer, long applicantId)
    {
        var (alliance, applicant) = RequestBefore(officer, applicantId);
        Refusal.Unless(alliance.HasRoom(), AllianceRequestRefusal.Full);
        Admit(applicant, alliance, AllianceMemberType.Member);
    }

    public static void RejectRequest(this Player officer, long applicantId)
    {
        var (alliance, applicant) = RequestBefore(officer, applicantId);
        DropRequest(applicant, alliance);
    }

    /// <summary>A leader goes last, and the alliance ends with that.</summary>
    public static void LeaveAlliance(this Player player)
    {
        player.RefuseWithout(PlayerAuthority.ALLIANCE_CHANGE);
        var (alliance, seat) = player.Acting(AllianceJurisdiction.Leave, AllianceLeavingRefusal.NotYours);
        Refusal.Unless(seat.Rank != AllianceMemberType.Leader || alliance.Members.Count == 1, AllianceLeavingRefusal.StillLeads);

        Remove(player, alliance);
        player.TellAlliance(alliance.Id, AllianceRows.Left, player.Get<Profile>().Name);
        player.Did(new AllianceLeft(alliance.Id, WasDismissed: false));
    }

    public static void DismissMember(this Player officer, long memberId)
    {
        var (alliance, seat) = officer.Acting(AllianceJurisdiction.Kick, AllianceDismissalRefusal.NoRight);
        var dismissed = alliance.Member(memberId) ?? throw new Refusal(AllianceDismissalRefusal.NoMember);
        Refusal.Unless(seat.Outranks(dismissed), AllianceDismissalRefusal.NoRight);

        var member = officer.Change.Player(memberId);
        var officerName = officer.Get<Profile>().Name;
        Remove(member, alliance);
        AllianceReports.Notify(member, AllianceNoticeType.Dismissed, alliance.Settings.Name, officerName);
        member.TellAlliance(alliance.Id, AllianceRows.Dismissed, member.Get<Profile>().Name, officerName);
        member.Did(new AllianceLeft(alliance.Id, WasDismissed: true));
    }

    private static (Alliance Alliance, Player Applicant) RequestBefore(Player officer, long applicantId)
    {
        var (alliance, _) = officer.Acting(AllianceJurisdiction.Invite, AllianceRequestRefusal.NoRight);
        Refusal.Unless(alliance.Requests.Exists(request => request.PlayerId == applicantId), AllianceRequestRefusal.NoRequest);
        return (alliance, officer.Change.Player(applicantId));
    }

    private static void DropRequest(Player applicant, Alliance alliance)
    {
        applicant.Get<Membership>().Asked.Remove(alliance.Id);
        alliance.Requests.RemoveAll(request => request.PlayerId == applicant.Id);
        AllianceReports.TellOfficers(applicant.Change, alliance, new() { requestDel = { applicant.Id } });
    }

    private static void Admit(Player player, Alliance alliance, AllianceMemberType rank)
    {
        var membership = player.Get<Membership>();
        foreach (var asked in membership.Asked.ToArray()) DropRequest(player, player.Change.FindAlliance(asked)!);

        membership.AllianceId = alliance.Id;
        alliance.Members.Add(new(player.Id, player.Now) { Rank = rank });
        AllianceReports.Welcome(player, alliance);
        player.PushAllianceChat();

        var isFounder = rank == AllianceMemberType.Leader;
        if (!isFounder) AllianceReports.Notify(player, AllianceNoticeType.Joined, alliance.Settings.Name);
        player.TellAlliance(alliance.Id, isFounder ? AllianceRows.Founded : AllianceRows.Joined, player.Get<Profile>().Name);
        player.Did(new AllianceJoined(alliance.Id, isFounder));
    }

    private static void Remove(Player player, Alliance alliance)
    {
        var membership = player.Get<Membership>();
        membership.AllianceId = 0;
        membership.Waiting.RemoveAll(notice => notice.Type != AllianceNoticeType.Dismissed);
        alliance.Members.RemoveAll(member => member.PlayerId == player.Id);
        player.Push(new SCLeagueUpdate { updateInfo = new() { hasLeague = false } });
        player.PushAllianceChat();
        if (!IsDeserted(player.Change, alliance))
        {
            AllianceReports.TellMembers(player.Change, alliance, new() { memberDel = { player.Id } });
            return;
        }

        var left = player.Change.MembersOf(alliance);
        left.ForEach(neighbour => neighbour.Get<Membership>().AllianceId = 0);
        alliance.Members.Clear();

        foreach (var request in alliance.Requests.ToArray()) DropRequest(player.Change.Player(request.PlayerId), alliance);

        Alliances.End(player.Change, alliance);
        left.ForEach(neighbour => neighbour.Did(new AllianceLeft(alliance.Id, WasDismissed: false)));
    }

    /// <summary>Neighbours do not keep an alliance that people have founded.</summary>
    private static bool IsDeserted(Change change, Alliance alliance) =>
        alliance.Members.Count == 0 || (!alliance.CameWithWorld && change.MembersOf(alliance).TrueForAll(member => member.IsNeighbour()));
}
