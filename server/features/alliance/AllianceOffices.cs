namespace Tessaroon.Server;

/// <summary>What officers do to ranks and settings. Each checks, alters and tells all members, or throws a <see cref="Refusal"/>.</summary>
public static class AllianceOffices
{
    private static GameRows Rows => GameRows.Shipped;

    /// <summary>Moves a lower member one rank up or down. A leader who makes another the leader takes that one's rank.</summary>
    public static void ChangeRank(this Player officer, long memberId, AllianceMemberType rank)
    {
        var handsOver = rank == AllianceMemberType.Leader;
        var right = handsOver ? AllianceJurisdiction.Transfer : AllianceJurisdiction.ChangeRank;
        var (alliance, seat) = officer.Acting(right, AllianceRankRefusal.NoRight);
        var member = alliance.Member(memberId) ?? throw new Refusal(AllianceRankRefusal.NoMember);
        Refusal.Unless(Enum.IsDefined(rank), AllianceRankRefusal.NoRight);

        // Only one step is ever offered, so another officer has been quicker.
        Refusal.Unless(Math.Abs(rank - member.Rank) == 1, AllianceRankRefusal.NoMember);
        Refusal.Unless(seat.Outranks(member), AllianceRankRefusal.NoRight);
        Refusal.Unless(handsOver || alliance.HasPlaceFor(rank), AllianceRankRefusal.NoPlace);

        if (handsOver) Appoint(officer.Change, alliance, (seat, member.Rank), (member, rank));
        else Appoint(officer.Change, alliance, (member, rank));
    }

    /// <summary>Changes places with a leader who has been away for long, or has never been online.</summary>
    public static void RecallLeader(this Player player, long leaderId)
    {
        var (alliance, seat) = player.Acting(AllianceJurisdiction.Recell, AllianceRecallRefusal.NoRight);
        var leader = alliance.Leader();
        Refusal.Unless(leader != seat, AllianceRecallRefusal.IsLeader);
        Refusal.Unless(leader.PlayerId == leaderId, AllianceRecallRefusal.NotTheLeader);
        Refusal.Unless(player.Now - seat.Joined >= Rows.ValueOf(GameConstants.RECELL_LEADER_NEED_JOIN_TIME), AllianceRecallRefusal.TooNew);

        var recalled = player.Change.Player(leaderId);
        Refusal.Unless(recalled.IsLongAway(), AllianceRecallRefusal.LeaderAwake);

        Appoint(player.Change, alliance, (leader, seat.Rank), (seat, AllianceMemberType.Leader));
        AllianceReports.Notify(recalled, AllianceNoticeType.Recalled, player.Get<Profile>().Name);
    }

    /// <summary>As long as a leader must be away to be recalled. Always true for neighbours, who are never online.</summary>
    internal static bool IsLongAway(this Player player) => !player.IsOnline
        && player.Now - player.Get<Profile>().LastSeen >= Rows.ValueOf(GameConstants.RECELL_LEADER_NEED_INACTIVE_TIME);

    /// <summary>For settings, labels and the notice alike: <c>officer.EditAlliance(now => now with { Notice = "…" })</c>.</summary>
    public static void EditAlliance(this Player officer, Func<AllianceSettings, AllianceSettings> edit)
    {
        officer.RefuseWithout(PlayerAuthority.ALLIANCE_CHANGE);
        var (alliance, seat) = officer.Acting(AllianceJurisdiction.AllianceSetting, AllianceSettingRefusal.NoRight);
        var before = alliance.Settings;
        var after = AllianceCheck.Sound(officer.Change, edit(before), alliance, (
            AllianceSettingRefusal.BadName, AllianceSettingRefusal.BadDescription, AllianceSettingRefusal.NameTaken));
        var mayTurnWar = seat.May(AllianceJurisdiction.AllianceActive);
        Refusal.Unless(after.GoesToWar == before.GoesToWar || mayTurnWar, AllianceSettingRefusal.NoRight);

        alliance.Settings = after;
        AllianceReports.TellMembers(officer.Change, alliance, new());
        if (after.Notice != before.Notice) AnnounceNotice(officer, alliance);
        officer.Did(new AllianceEdited());
    }

    private static void AnnounceNotice(Player author, Alliance alliance)
    {
        var isRemoved = alliance.Settings.Notice == "";
        author.TellAlliance(alliance.Id, isRemoved ? AllianceLine.RemoveNotice : AllianceLine.SetNewNotice);
        foreach (var reader in author.Change.MembersOf(alliance).Where(member => member != author))
        {
            reader.Get<Membership>().Waiting.RemoveAll(notice => notice.Type == AllianceNoticeType.BoardChanged);
            if (!isRemoved) AllianceReports.Notify(reader, AllianceNoticeType.BoardChanged);
        }
    }

    private static void Appoint(Change change, Alliance alliance, params (AllianceMember Member, AllianceMemberType Rank)[] moves)
    {
        var answeredRequests = Array.ConvertAll(moves, move => move.Member.May(AllianceJurisdiction.Invite));
        foreach (var (member, rank) in moves)
        {
            member.Rank = rank;
        }

        var records = moves.Select(move => AllianceRecords.Of(change, move.Member));
        AllianceReports.TellMembers(change, alliance, new() { memberMod = [.. records] });
        foreach (var ((member, rank), answered) in moves.Zip(answeredRequests))
        {
            var player = change.Player(member.PlayerId);
            if (answered != member.May(AllianceJurisdiction.Invite)) AllianceReports.ShowOrHideRequests(player, alliance);
            player.TellAlliance(alliance.Id, AllianceRows.Became((int)rank), player.Get<Profile>().Name);
            player.Did(new MemberChanged());
        }
    }
}
