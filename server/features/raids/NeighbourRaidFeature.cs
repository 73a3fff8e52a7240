namespace Tessaroon.Server;

/// <summary>
/// Neighbours raid a player who has a watchtower while he is away, and he learns of it at his login. They fight by comparing teams, and an
/// hour after any raid they are as they were.
/// </summary>
internal sealed class NeighbourRaidFeature : IFeature
{
    private const int MostAtOnce = 2, Choice = 3;

    private const long Pause = 20 * TimeSpan.MillisecondsPerHour, RecoveryTime = TimeSpan.MillisecondsPerHour;

    public void Register(Registry on)
    {
        // By their names, the alliance is sent before this and the raids are reported after it.
        on.Login(LoginStage.Rest, CatchUp);
        on.Timer<Recovery>((neighbour, _, _) => Cast.Refresh(neighbour));
        on.Command("raid", "", "brings a raid by a neighbour", (player, _) => Raids.Report(player, Visit(player, player.Now)));
    }

    /// <summary>Call it after each raid, for raider and victim. People keep what they have won and lost.</summary>
    public static void Rest(Player player)
    {
        if (player.IsNeighbour()) player.SetTimer(new Recovery(), player.Now + RecoveryTime);
    }

    /// <summary>However long the player was away, only the latest raids that were due are carried out.</summary>
    private static void CatchUp(Player player)
    {
        if (player.Get<City>().Watchtower is null || player.Change.AllNeighbours().Count == 0) return;

        var visits = player.Get<Visits>();
        var profile = player.Get<Profile>();
        var first = visits.Last == 0 ? profile.Created + Opponents.SafeTime : visits.Last + Pause;
        if (first > player.Now) return;

        visits.Last = first + ((player.Now - first) / Pause * Pause);

        // Nobody comes while the player is looking, or before those who are in the list already.
        var earliest = Math.Max(profile.LastSeen, player.Get<RaidBook>().Logs.LastOrDefault()?.Time ?? 0);
        for (var time = Math.Max(first, visits.Last - ((MostAtOnce - 1) * Pause)); time <= visits.Last; time += Pause)
        {
            Visit(player, Math.Max(time, earliest));
        }
    }

    /// <summary>In turn by one of the next stronger neighbours, who wins, and by one of the next weaker ones.</summary>
    private static RaidLog Visit(Player player, long time)
    {
        var power = player.PowerOf(player.DefenceTeam());
        var neighbours = player.Change.AllNeighbours()
            .Where(each => Opponents.Protection(each, player) is not RaidRefusals.Ally)
            .ToLookup(each => each.PowerOf(each.DefenceTeam()) > power);
        Refusal.Unless(neighbours.Count > 0, RaidRefusals.NobodyThere);

        var visits = player.Get<Visits>();
        var isWin = neighbours.Contains(!visits.WasLost) ? !visits.WasLost : visits.WasLost;
        visits.WasLost = isWin;
        List<Player> nearest = [.. isWin ? neighbours[true].Take(Choice) : neighbours[false].TakeLast(Choice)];
        return Raids.Conclude(nearest[player.Dice.Next(nearest.Count)], player, PvpLogType.MATCH, isWin, time).Defence;
    }

    private sealed class Visits
    {
        /// <summary>When the last raid was due; 0 before the first.</summary>
        public long Last { get; set; }

        /// <summary>The last raid was won by a stronger neighbour, so a weaker one is next.</summary>
        public bool WasLost { get; set; }
    }

    private sealed record Recovery;
}
