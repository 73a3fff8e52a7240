namespace Tessaroon.Server;

/// <summary>The fights of raids. Only the player who was offered can be raided, once for each offer.</summary>
internal sealed class RaidFightFeature : FightKind<SCPvpBattle, RaidFightFeature.Terms>, IFeature
{
    public override BattleType Type => BattleType.Raid;

    /// <summary>As with levels, nobody else waits for it, and its result may come days later.</summary>
    public override TimeSpan? Patience => null;

    public void Register(Registry on)
    {
        on.Fight(this);
        on.Request<CSPvpBattle>((player, request) => Begin(player, request.teamId, request.pvpBattleType), refused: _ => Refused());
        on.Request<CSPvpBattleNew>((player, request) => Begin(player, request.teamId, request.pvpBattleType), refused: _ => Refused());
    }

    protected override FightStart Read(SCPvpBattle start) => FightStarts.Of(GameRows.Shipped, start);

    protected override void Settle(Player player, Terms terms, Fight fight, SCBattleResult answer)
    {
        var victim = player.Change.Player(terms.OpponentId);
        var (attack, defence, loot) = Raids.Conclude(player, victim, terms.Kind, fight.IsWon, player.Now);
        answer.targetId = terms.OpponentId;
        answer.pvpBattleType = (int)terms.Kind;
        answer.pvpBattleParam = terms.LogId;
        answer.medalChange = attack.Medals;
        answer.dropInfo = loot;
        Raids.Report(player, attack);
        Raids.Report(victim, defence);
        if (fight.IsWon) player.Get<RaidBook>().WinsInBox++;
        RaidFeature.ReportBox(player);
        player.Did(new ResourceSpent(ResourceIds.RaidFlags, 1));
        player.Did(new RaidFought(fight.IsWon));
    }

    protected override void GiveBack(Player player, Terms terms)
    {
        player.Give(ResourceIds.RaidFlags, 1);
        CountRevenges(player, terms.LogId, 1);
    }

    private static SCPvpBattle Refused() => new() { result = false };

    private static void Begin(Player player, int teamId, int kind)
    {
        var book = player.Get<RaidBook>();
        var offer = book.Offered;
        Refusal.Unless(offer is not null && (int)offer.Kind == kind, RaidRefusals.NotOffered);
        var victim = player.Change.Player(offer.OpponentId);
        if (Opponents.Protection(player, victim) is { } reason) throw new Refusal(reason);
        player.BeginFight(new Terms(offer.OpponentId, offer.Kind, offer.LogId), (token, seed) =>
        {
            player.Stake(ResourceIds.RaidFlags, 1);
            return new SCPvpBattle
            {
                result = true,
                battleToken = token,
                seed = seed,
                teamId = teamId,
                battleTeam = player.TeamForFight(teamId, BattleType.Raid),
                enermyHeros = victim.LineUp(victim.DefenceTeam()),
                enemySkillRate = FightStarts.DefenderRate,
            };
        });
        book.Offered = null;
        CountRevenges(player, offer.LogId, 0);
    }

    /// <summary>Of a raid that has left the log meanwhile there is nothing to tell.</summary>
    private static void CountRevenges(Player player, int logId, int left)
    {
        if (player.Get<RaidBook>().Logs.Find(each => each.Id == logId) is not { } log) return;

        log.Revenges = left;
        player.Push(new SCBattleLogUpdate { mods = { log.Describe(player.Change) } });
    }

    internal sealed record Terms(long OpponentId, PvpLogType Kind, int LogId);
}
