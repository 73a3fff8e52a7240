/*
 * Carries an attack on a titan from the request to its result. Begin checks the player and the
 * hunt, stakes one horn and sends the start of the fight, while Terms keeps the alliance and the
 * number of the hunt. Settle looks the hunt up again, as it may have ended or been struck by
 * others meanwhile, and either refuses the result or passes damage and darts to
 * TitanCourse.Strike.
 */
namespace Tessaroon.Server;

/// <summary>The attacks on titans. What they do comes off the health that the titan has when they end.</summary>
internal sealed class TitanFightFeature : FightKind<SCLeagueBossBattle, TitanFightFeature.Terms>, IFeature
{
    private const int MostDarts = 3;

    /// <summary>The best first, with the hits that each counts for.</summary>
    private static readonly (int Dart, int Hits)[] Darts = [(ItemIds.GoodNightDart, 12), (ItemIds.SleepyDart, 4), (ItemIds.DrowsyDart, 1)];

    public override BattleType Type => BattleType.Titan;

    public void Register(Registry on)
    {
        on.Fight(this);
        on.Deed<AllianceLeft>((player, _) => player.LeaveFight(Type));
        on.Request<CSLeagueBossBattle>((player, request) => Begin(player, request.teamId, request.leagueId), refused: _ => Refused());
        on.Request<CSLeagueBossBattleNew>((player, request) => Begin(player, request.teamId, request.leagueId), refused: _ => Refused());
    }

    protected override FightStart Read(SCLeagueBossBattle start) => FightStarts.Of(GameRows.Shipped, start);

    protected override void Settle(Player player, Terms terms, Fight fight, SCBattleResult answer)
    {
        var hunt = player.Change.TitanHunt(terms.Alliance);
        // A titan being up is not enough, it must be the same one: an attack begun on hunt 7 is
        // too late once Number is 8.
        var isOver = !hunt.IsUp || hunt.Number != terms.Hunt;
        if (isOver || player.Alliance()?.Id != terms.Alliance)
        {
            answer.result = answer.win = false;
            answer.errorCode = (int)(isOver ? FightRefusal.TooLate : FightRefusal.NoMember);

            // Whoever got the horn back for leaving could join again and repeat the attack until it goes well.
            if (isOver) GiveBack(player, terms);
            return;
        }

        answer.finishTime = hunt.Until;
        answer.bossId = hunt.Titan;
        // ThrowDarts runs here, after the refusal above, so a late attack costs no darts. Damage
        // beyond the range of int is capped instead of wrapping round.
        answer.damge = TitanCourse.Strike(
            player.Change, hunt, player, int.CreateSaturating(fight.Damage), ThrowDarts(player), player.Now);
        // Read after Strike, so that the health and the win show what this attack has left.
        answer.bossHp = hunt.Health;
        answer.win = hunt.Health == 0;
        answer.topName = player.Change.Player(hunt.Ranking()[0].PlayerId).Get<Profile>().Name;
        // The horn was staked in Begin but is reported as spent here, so an attack refused above
        // does not count as spending.
        player.Did(new ResourceSpent(ResourceIds.TitanHorns, 1));
        RecordFeature.Note(player, best =>
        {
            best.HighestTitanDamage = Math.Max(best.HighestTitanDamage, answer.damge);
            if (answer.win) best.FinishingTitanStrikes++;
        });
    }

    protected override void GiveBack(Player player, Terms terms) => player.Give(ResourceIds.TitanHorns, 1);

    private static SCLeagueBossBattle Refused() => new() { result = false };

    private static void Begin(Player player, int teamId, long allianceId)
    {
        player.RefuseWithout(PlayerAuthority.PVE_TITAN);
        Refusal.Unless(player.Alliance()?.Id == allianceId, TitanMessageTexts.NoAlliance);
        var hunt = player.Change.TitanHunt(allianceId);
        Refusal.Unless(hunt.IsUp, TitanMessageTexts.NoneUp);
        player.BeginFight(new Terms(allianceId, hunt.Number), (token, seed) =>
        {
            player.Stake(ResourceIds.TitanHorns, 1);
            return new SCLeagueBossBattle
            {
                result = true,
                battleToken = token,
                seed = seed,
                teamId = teamId,
                battleTeam = player.TeamForFight(teamId, BattleType.Titan),
                bossId = hunt.Titan,
                bossHp = hunt.Health,
                bossTime = hunt.Until,
            };
        });
    }

    /// <returns>What they count for.</returns>
    private static int ThrowDarts(Player player)
    {
        var left = MostDarts;
        var hits = 0;
        // Better darts go first until three are thrown. With 1 good-night dart and 5 sleepy ones,
        // 1 and 2 are taken, for 1 * 12 + 2 * 4 = 20 hits. Without darts the result is 0.
        foreach (var (dart, worth) in Darts)
        {
            var thrown = Math.Min(left, player.ItemCount(dart));
            if (thrown > 0) player.TakeItem(dart, thrown);
            left -= thrown;
            hits += thrown * worth;
        }

        return hits;
    }

    internal sealed record Terms(long Alliance, int Hunt);
}
