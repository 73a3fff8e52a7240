using Tessaroon.Rules;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>The five heroes who are worth the most together, within what a team may cost.</summary>
internal static class TeamChoice
{
    private const int Candidates = 40;

    /// <summary>The strongest as they are.</summary>
    public static List<OwnedHero> Now(Player player) => Best(player, hero => hero);

    /// <summary>The strongest once they have come a little further than the team has, so that a great newcomer is not overlooked.</summary>
    public static List<OwnedHero> Later(Player player)
    {
        const int Further = 5;
        var goal = Further + player.Team(1).Places.Select(place => player.Hero(place.Hero).TotalLevel).DefaultIfEmpty(Further).Average();
        return Best(player, hero => hero.TotalLevel >= goal ? hero : OwnedHero.At(hero.RowSn, (int)goal));
    }

    private static List<OwnedHero> Best(Player player, Func<OwnedHero, OwnedHero> grown)
    {
        var limit = TeamCheck.CostLimit(player);
        var heroes = player.Heroes().Select(hero => (Hero: hero, Then: grown(hero)))
            .Select(each => (each.Hero, each.Then.Power, each.Then.TeamCost))
            .OrderByDescending(each => each.Power).Take(Candidates);

        // The best team so far for each number of heroes and each cost.
        var best = new (int Power, List<OwnedHero> Team)[TeamRules.Positions + 1, limit + 1];
        for (var cost = 0; cost <= limit; cost++) best[0, cost].Team = [];
        foreach (var (hero, power, price) in heroes)
        {
            for (var count = TeamRules.Positions; count > 0; count--)
            {
                for (var cost = limit; cost >= price; cost--)
                {
                    var (before, team) = best[count - 1, cost - price];
                    if (team is not null && before + power > best[count, cost].Power) best[count, cost] = (before + power, [.. team, hero]);
                }
            }
        }

        return Enumerable.Range(0, TeamRules.Positions + 1).Select(count => best[count, limit]).MaxBy(each => each.Power).Team;
    }
}
