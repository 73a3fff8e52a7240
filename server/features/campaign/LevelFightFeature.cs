/*
 * Takes a fight for a level from its request to its settlement. Begin checks the level, then hands
 * its key and energy to BeginFight as Terms, with a callback that stakes the energy and describes
 * the fight. Settle works from those Terms: a win is paid through WinLevel, and a loss gets back
 * what exceeds its small cost. GiveBack returns the whole stake.
 */
namespace Tessaroon.Server;

/// <summary>The fights for levels, lookouts and areas.</summary>
internal sealed class LevelFightFeature : FightKind<SCStageLevelBattle, LevelFightFeature.Terms>, IFeature
{
    private const int EnergyOfALoss = 1;

    public override BattleType Type => BattleType.Stage;

    /// <summary>Nobody else waits for it, and a game that was closed right after a win may bring the result days later.</summary>
    public override TimeSpan? Patience => null;

    public void Register(Registry on)
    {
        on.Fight(this);
        on.Request<CSStageLevelBattle>(
            (player, request) => Begin(player, request.teamId, request.levelId), refused: _ => new SCStageLevelBattle { result = false });

        // The guides ask this way.
        on.Request<CSStageLevelBattleNew>(
            (player, request) => Begin(player, request.teamId, request.levelId), refused: _ => new SCStageLevelBattle { result = false });
    }

    protected override FightStart Read(SCStageLevelBattle start) => FightStarts.Of(GameRows.Shipped, start);

    protected override void Settle(Player player, Terms terms, Fight fight, SCBattleResult answer)
    {
        answer.targetId = terms.Level;
        // A loss costs 1 energy at most: of 6 staked, 5 come back. For a level that costs 0,
        // nothing is spent or returned.
        var spent = fight.IsWon ? terms.Energy : Math.Min(terms.Energy, EnergyOfALoss);
        if (fight.IsWon)
        {
            // WinLevel decides for itself whether this is a first win, by what is won at this
            // moment and not by the isFirst sent at the start.
            answer.dropInfo.AddRange(player.WinLevel(terms.Level));
        }
        else if (terms.Energy - spent is > 0 and var back)
        {
            player.Give(ResourceIds.Energy, back);
            answer.dropInfo.Add(Reward.Resource(ResourceIds.Energy, back).Describe());
        }

        // Told last, like the win: a season that its experience begins counts both.
        player.Did(new ResourceSpent(ResourceIds.Energy, spent));
    }

    protected override void GiveBack(Player player, Terms terms) => player.Give(ResourceIds.Energy, terms.Energy);

    private static void Begin(Player player, int teamId, int levelId)
    {
        // A locked or finished level is refused here, before any energy is staked.
        var level = player.LevelToFight(levelId);
        player.BeginFight(new Terms(level.sn, level.energy), (token, seed) =>
        {
            player.Stake(ResourceIds.Energy, level.energy);
            return new SCStageLevelBattle
            {
                result = true,
                battleToken = token,
                seed = seed,
                serverSeed = player.Dice.Next(int.MaxValue),
                teamId = teamId,
                battleTeam = player.TeamForFight(teamId, BattleType.Stage),
                info = player.DescribeFight(level),
                isFirst = !player.HasWon(level.sn),
            };
        });
    }

    /// <summary>
    /// The energy is kept with the fight, so a refund follows what was staked even if the level's
    /// row has changed since.
    /// </summary>
    internal sealed record Terms(int Level, int Energy);
}
