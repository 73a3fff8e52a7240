namespace Tessaroon.Server;

/// <summary>Finds whom a player can raid, and shows them.</summary>
internal static class Opponents
{
    /// <summary>How long nobody raids a new player.</summary>
    public const long SafeTime = 3 * TimeSpan.MillisecondsPerDay;

    private const int TeamSize = 5, Choice = 6;

    /// <summary>Only so many of about the player's level are looked at, so that a crowded world costs no more.</summary>
    private const int MostCompared = 100;

    /// <summary>One of the six whose defence comes nearest to the player's strength.</summary>
    /// <param name="last">Who was offered last, and comes again only if there is nobody else.</param>
    /// <exception cref="Refusal">There is nobody.</exception>
    public static Player FindFor(Player player, long last)
    {
        var power = StrengthOf(player);
        var level = player.Get<Profile>().Level;
        var neighbours = player.Change.Survey<Neighbour>();
        var nearest =
            (from known in player.Change.Survey<Profile>()
             where known.Value.Created <= player.Now - SafeTime || neighbours.ContainsKey(known.Key)
             orderby Math.Abs(known.Value.Level - level), known.Key
             let other = player.Change.Player(known.Key)
             where Protection(player, other) is null
             select other)
            .Take(MostCompared)
            .OrderBy(other => Math.Abs(other.PowerOf(other.DefenceTeam()) - power))
            .Take(Choice)
            .ToList();
        Refusal.Unless(nearest.Count > 0, RaidRefusals.NobodyThere);
        if (nearest.Count > 1) nearest.RemoveAll(other => other.Id == last);
        return nearest[player.Dice.Next(nearest.Count)];
    }

    public static bool IsNewcomer(this Player player) =>
        !player.IsNeighbour() && (player.IsInTutorial() || player.Now < player.Get<Profile>().Created + SafeTime);

    /// <summary>The key of the reason why that one cannot be raided, or null.</summary>
    public static string? Protection(Player player, Player other) =>
        other == player || other.DefenceTeam().Places.Count == 0 ? RaidRefusals.NotOffered
        : player.Alliance() is { } alliance && alliance.Member(other.Id) is not null ? RaidRefusals.Ally
        : other.IsNewcomer() ? RaidRefusals.JustMovedIn
        : null;

    public static DMatchInfo Describe(Player raider, Player victim)
    {
        var profile = victim.Get<Profile>();
        var alliance = victim.Alliance();
        var medals = raider.Get<Profile>().Medals;
        return new DMatchInfo
        {
            isRobort = victim.IsNeighbour(),
            id = victim.Id,
            heros = victim.LineUp(victim.DefenceTeam()),
            globalRank = new Standings(raider.Change).PlaceOf(victim),
            leagueId = alliance?.Id ?? 0,
            leagueName = alliance?.Settings.Name ?? "",
            food = victim.Amount(ResourceIds.Bread),
            iron = victim.Amount(ResourceIds.Iron),
            foodReward = RaidStakes.Loot(raider, victim, ResourceIds.Bread),
            ironReward = RaidStakes.Loot(raider, victim, ResourceIds.Iron),
            winMedal = RaidRules.Gain(medals, profile.Medals),
            lossMedal = RaidRules.Loss(medals, profile.Medals),
            towerSn = victim.Get<City>().Watchtower?.RowSn ?? 0,
        }.Showing(victim);
    }

    /// <summary>The best heroes, or the best team if its troops and artifacts make it stronger.</summary>
    private static int StrengthOf(Player player)
    {
        var heroes = player.Heroes().Select(hero => hero.Power).OrderDescending().Take(TeamSize).Sum();
        return player.Get<TeamBook>().Saved.Select(player.PowerOf).Append(heroes).Max();
    }
}
