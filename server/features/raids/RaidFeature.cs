namespace Tessaroon.Server;

/// <summary>Offers opponents and revenge, keeps the log, and pays the raid box.</summary>
internal sealed class RaidFeature : IFeature
{
    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Introduce);
        on.Deed<CameOnline>((player, _) => player.Get<RaidBook>().LastSeen = player.Get<RaidBook>().LastId);
        on.Request<CSPvpMatch>(
            (player, request) => Offer(player, request.pvpBattleType, request.pvpBattleParam, new SCPvpMatch { result = true }),
            refused: _ => new SCPvpMatch { result = false });
        on.Request<CSPvpRematch>(
            (player, request) => Offer(player, request.pvpBattleType, request.pvpBattleParam, new SCPvpRematch { result = true }),
            refused: _ => new SCPvpRematch { result = false });
        on.Request<CSGetBattleLog>((player, _) =>
            player.Push(new SCGetBattleLog { logs = player.Get<RaidBook>().Logs.ConvertAll(log => log.Describe(player.Change)) }));
        on.Request<CSOpenPvpBattleBox>(OpenBox, refused: _ => new SCOpenPvpBattleBox { result = false });
    }

    public static void ReportBox(Player player)
    {
        var wins = Math.Min(player.Get<RaidBook>().WinsInBox, RaidRules.WinsForBox);
        var status = wins == RaidRules.WinsForBox ? RaidBoxStatus.Full : RaidBoxStatus.Filling;
        player.Push(new SCPvpBattleBoxUpdate { progress = wins, status = (int)status });
    }

    /// <summary>The news come in one update of their own, because the client's report shows only the defences of the latest one.</summary>
    private static void Introduce(Player player)
    {
        var book = player.Get<RaidBook>();
        player.Push(new SCBattleLogInit { logs = Describe(log => !book.IsNews(log)) });
        if (Describe(book.IsNews) is { Count: > 0 } news) player.Push(new SCBattleLogUpdate { adds = news });
        ReportBox(player);

        List<DBattleLog> Describe(Predicate<RaidLog> which) => book.Logs.FindAll(which).ConvertAll(log => log.Describe(player.Change));
    }

    private static void Offer(Player player, int kind, long logId, msg_base accepted)
    {
        Refusal.Unless(player.Get<City>().Watchtower is not null, RaidRefusals.NoWatchtower);
        Refusal.Unless(kind is (int)PvpLogType.MATCH or (int)PvpLogType.REVERGE);
        var book = player.Get<RaidBook>();
        var offer = kind == (int)PvpLogType.REVERGE
            ? RevengeFor(player, logId)
            : new(Opponents.FindFor(player, last: book.Offered?.OpponentId ?? 0).Id, PvpLogType.MATCH, LogId: 0);
        book.Offered = offer;
        player.Push(accepted);
        player.Push(new SCPvpMatchResult
        {
            result = true,
            opponentInfo = Opponents.Describe(player, player.Change.Player(offer.OpponentId)),
            pvpBattleType = kind,
            pvpBattleParam = offer.LogId,
        });
    }

    private static RaidBook.Offer RevengeFor(Player player, long logId)
    {
        var log = player.Get<RaidBook>().Logs.Find(each => each.Id == logId);
        Refusal.Unless(log is { Revenges: > 0 }, RaidRefusals.NoRevenge);
        if (Opponents.Protection(player, player.Change.Player(log.OtherId)) is { } reason) throw new Refusal(reason);
        return new(log.OtherId, PvpLogType.REVERGE, log.Id);
    }

    private static void OpenBox(Player player, CSOpenPvpBattleBox request)
    {
        var book = player.Get<RaidBook>();
        Refusal.Unless(book.WinsInBox >= RaidRules.WinsForBox, RaidRefusals.BoxNotFull);
        book.WinsInBox -= RaidRules.WinsForBox;
        var rank = Rows.Of<ConfRaidRank>().Last(row => row.min <= player.Get<Profile>().Medals);
        player.Push(new SCOpenPvpBattleBox { result = true, dropInfo = player.GrantDrop(rank.rewardId, RewardSource.Raid) });
        ReportBox(player);
    }
}
