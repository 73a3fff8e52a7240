/*
 * Turns a player's state into fights and sweeps, offered lazily in order of preference, since the
 * caller takes the first wish it may still try. Of starts with the alliance, goes on to areas and
 * open levels within the team's reach, and ends with the best level already won. NextLevel and
 * WaitsFor apply the same tests to tell a report where the player stands and what holds them up.
 */
using System.Globalization;
using msg;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>Areas, lookouts and the next level; titans with an alliance; and sweeps once there is nothing new to win.</summary>
internal static class FightWishes
{
    /// <summary>
    /// LeastPercent is the share of the asked power with which a team still dares to fight.
    /// </summary>
    private const int FightSeconds = 90, Patience = 2, LeastPercent = 60;

    private static GameRows Rows => GameRows.Shipped;

    /// <summary>
    /// The first open level in the order of the rows; null once none is open. Lookouts are passed
    /// over, though Of still offers them.
    /// </summary>
    public static ConfLevelInfo? NextLevel(Player player) => Open(player).FirstOrDefault(level => level.type != LevelTypes.Lookout);

    public static int PowerAsked(ConfLevelInfo level) => int.Parse(level.enemyPower, CultureInfo.InvariantCulture);

    /// <param name="left">The seconds until the player has to go.</param>
    /// <param name="lost">The fights that this visit has lost. After a few of them everybody does something else.</param>
    public static IEnumerable<Wish> Of(Player player, double left, int lost)
    {
        if (left >= FightSeconds)
        {
            foreach (var wish in Alliance(player)) yield return wish;

            var mostAsked = MostAsked(player);
            // Both limits are tested level by level, so one that is too strong doesn't hide a
            // weaker one behind it.
            foreach (var level in Areas(player).Concat(Open(player)).Where(level => lost < Patience && PowerAsked(level) <= mostAsked))
            {
                if (player.Amount(ResourceIds.Energy) >= level.energy) yield return Fight(level);
                else if (player.ItemCount(ItemIds.Coffee) > 0) yield return new(new CSItemUse { sn = ItemIds.Coffee, count = 1 });
            }
        }

        // The last match in row order counts as the best, so the result depends on how the rows
        // are sorted.
        var best = Rows.Of<ConfLevelInfo>()
            .LastOrDefault(level => level is { chapter: > 0, type: LevelTypes.Normal } && player.HasWon(level.sn));
        if (best is null || player.Amount(ResourceIds.Energy) < best.energy) yield break;
        // With 34 energy, a price of 6 and 3 tickets this gives 3, the smaller of 3 and 34 / 6 =
        // 5. The line above has made sure of energy for one, so zero means that there are no
        // tickets.
        var sweeps = (int)Math.Min(player.ItemCount(ItemIds.ExpressTicket), player.Amount(ResourceIds.Energy) / best.energy);
        if (sweeps > 0) yield return new(new CSSweepStageLevel { levelId = best.sn, amount = sweeps });
        else if (left >= FightSeconds) yield return Fight(best);
    }

    /// <returns>Null if only time has run out.</returns>
    public static string? WaitsFor(Player player, int lost) => NextLevel(player) switch
    {
        null => null,
        var next when lost >= Patience || PowerAsked(next) > MostAsked(player) => "a stronger team",
        var next when player.Amount(ResourceIds.Energy) < next.energy => "energy",
        _ => null,
    };

    /// <summary>
    /// A team of 600 may face 100 * 600 / 60 = 1000. Multiplying first keeps the integer division
    /// from losing the fraction.
    /// </summary>
    private static int MostAsked(Player player) => 100 * player.PowerOf(player.Team(1)) / LeastPercent;

    private static Wish Fight(ConfLevelInfo level) => new(new CSStageLevelBattle { teamId = 1, levelId = level.sn }, FightSeconds);

    private static IEnumerable<ConfLevelInfo> Areas(Player player) => Rows.Of<ConfBuildingZombies>()
        .Where(area => area.sn <= player.Get<City>().Hall.openArea && !player.HasArea(area.sn))
        .Select(area => Rows.Get<ConfLevelInfo>(area.levelId)!);

    /// <summary>
    /// A level with an empty unlock list is open from the start, because All holds for no elements.
    /// </summary>
    private static IEnumerable<ConfLevelInfo> Open(Player player) =>
        Rows.Of<ConfLevelInfo>().Where(level => level.chapter > 0 && !player.HasWon(level.sn) && level.unlock.All(player.HasWon));

    private static IEnumerable<Wish> Alliance(Player player)
    {
        var medals = player.Get<Profile>().Medals;
        if (player.Alliance() is { } alliance)
        {
            if (player.Amount(ResourceIds.TitanHorns) > 0 && player.Change.TitanHunt(alliance.Id).IsUp)
            {
                yield return new(new CSLeagueBossBattle { teamId = 1, leagueId = alliance.Id }, FightSeconds);
            }
        }
        else
        {
            // Only alliances that take the player without asking count, and just the first of them
            // gets a request.
            var open = player.Change.AllAlliances().Where(each => !each.Settings.NeedsRequest && each.Settings.NeededMedals <= medals);
            foreach (var each in open.Take(1)) yield return new(new CSLeagueRequest { leagueId = each.Id, content = "" });
        }
    }
}
