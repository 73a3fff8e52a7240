namespace Tessaroon.Server;

/// <summary>Turns each request into its operation of <see cref="AllianceJoining"/> or <see cref="AllianceOffices"/>.</summary>
internal sealed class AllianceRequestFeature : IFeature
{
    private const int Granted = (int)AnswerCode.Granted;

    public void Register(Registry on)
    {
        Serve<CSCreateLeague>(
            (player, request) => player.FoundAlliance(SettingsOf(request)),
            code => new SCCreateLeague { result = code == Granted, errorCode = code });
        Serve<CSCanRequest>(
            (player, request) => player.AllianceToAsk(request.leagueId),
            code => new SCCanRequest { result = code == Granted, errorCode = code });
        Serve<CSLeagueRequest>(
            (player, request) => player.AskToJoin(request.leagueId, request.content ?? ""),
            code => new SCLeagueRequest { result = code == Granted, errorCode = code });
        Serve<CSLeagueRequestAccept>(
            (player, request) => In(player, request.leagueId, AllianceRequestRefusal.Gone, AllianceRequestRefusal.NoRight)
                .AcceptRequest(request.humanId),
            code => new SCLeagueRequestAccept { result = code == Granted, errorCode = code });
        Serve<CSLeagueRequestReject>(
            (player, request) => In(player, request.leagueId, AllianceRequestRefusal.Gone, AllianceRequestRefusal.NoRight)
                .RejectRequest(request.humanId),
            code => new SCLeagueRequestReject { result = code == Granted, errorCode = code });
        Serve<CSLeagueLeave>(
            (player, request) => In(player, request.leagueId, AllianceLeavingRefusal.Gone, AllianceLeavingRefusal.NotYours)
                .LeaveAlliance(),
            code => new SCLeagueLeave { result = code == Granted, errorCode = code });
        Serve<CSLeagueKick>(
            (player, request) => In(player, request.leagueId, AllianceDismissalRefusal.Gone, AllianceDismissalRefusal.NotYours)
                .DismissMember(request.humanId),
            code => new SCLeagueKick { result = code == Granted, errorCode = code });
        Serve<CSLeagueChangeRank>(
            (player, request) => In(player, request.leagueId, AllianceRankRefusal.Gone, AllianceRankRefusal.NotYours)
                .ChangeRank(request.humanId, (AllianceMemberType)request.rank),
            code => new SCLeagueChangeRank { result = code == Granted, errorCode = code });
        Serve<CSLeagueDismiss>(
            (player, request) => In(player, request.leagueId, AllianceRecallRefusal.Gone, AllianceRecallRefusal.NotYours)
                .RecallLeader(request.leaderId),
            code => new SCLeagueDismiss { result = code == Granted, errorCode = code });
        Serve<CSLeagueChangeSetting>(
            (player, request) => In(player, request.leagueId, AllianceSettingRefusal.Gone, AllianceSettingRefusal.NotYours)
                .EditAlliance(now => Changed(now, request)),
            code => new SCLeagueChangeSetting { result = code == Granted, errorCode = code });
        Serve<CSLeagueChangeLabel>(
            (player, request) => In(player, request.leagueId, AllianceSettingRefusal.Gone, AllianceSettingRefusal.NotYours)
                .EditAlliance(now => now with { Labels = request.labels }),
            code => new SCLeagueChangeLabel { result = code == Granted, errorCode = code });

        void Serve<T>(Action<Player, T> operation, Func<int, msg_base> answer)
            where T : msg_base => on.Request<T>(
            (player, request) =>
            {
                operation(player, request);
                player.Push(answer(Granted));
            },
            refused: (_, code) => answer(code));
    }

    /// <summary>A request names the alliance that its sender saw, and must not hit another that they have joined since.</summary>
    private static Player In(Player player, long allianceId, Enum gone, Enum notYours)
    {
        var alliance = player.Change.FindAlliance(allianceId) ?? throw new Refusal(gone);
        Refusal.Unless(player.Alliance() == alliance, notYours);
        return player;
    }

    private static AllianceSettings SettingsOf(CSCreateLeague request) => new()
    {
        Name = request.name ?? "",
        Description = request.description ?? "",
        Cloth = request.bannerBackgroud,
        Sign = request.banner,
        Language = request.language,
        Labels = request.labels,
        NeedsRequest = request.needRequest,
        NeededMedals = request.requiredTrophies,
    };

    private static AllianceSettings Changed(AllianceSettings now, CSLeagueChangeSetting request) => now with
    {
        Name = request.nameSpecified ? request.name! : now.Name,
        Description = request.descriptionSpecified ? request.description! : now.Description,
        Notice = request.leagueNoticeSpecified ? request.leagueNotice! : now.Notice,
        Cloth = request.bannerBackgroudSpecified ? request.bannerBackgroud : now.Cloth,
        Sign = request.bannerSpecified ? request.banner : now.Sign,
        Language = request.languageSpecified ? request.language : now.Language,
        NeedsRequest = request.needRequestSpecified ? request.needRequest : now.NeedsRequest,
        NeededMedals = request.requiredTrophiesSpecified ? request.requiredTrophies : now.NeededMedals,
        GoesToWar = request.battleOpenSpecified ? request.battleOpen : now.GoesToWar,
    };
}
