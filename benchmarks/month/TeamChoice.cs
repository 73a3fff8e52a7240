using Tessaroon.Rules;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>The heroes whom the button in the team window takes: the strongest first, as long as the team may cost it.</summary>
internal static class TeamChoice
{
    /// <summary>The strongest as they are.</summary>
    public static List<OwnedHero> Now(Player player) => Strongest(player, hero => hero);

    /// <summary>The strongest once they have come a little further than the team has, so that a great newcomer is not overlooked.</summary>
    public static List<OwnedHero> Later(Player player)
    {
        const int Further = 5;
        var goal = Further + player.Team(1).Places.Select(place => player.Hero(place.Hero).TotalLevel).DefaultIfEmpty(Further).Average();
        return Strongest(player, hero => hero.TotalLevel >= goal ? hero : OwnedHero.At(hero.RowSn, (int)goal));
    }

    private static List<OwnedHero> Strongest(Player player, Func<OwnedHero, OwnedHero> grown)
    {
        var left = TeamCheck.CostLimit(player);
        List<OwnedHero> team = [];
        foreach (var (hero, then) in player.Heroes().Select(hero => (hero, then: grown(hero))).OrderByDescending(each => each.then.Power))
        {
            if (team.Count == TeamRules.Positions || then.TeamCost > left) continue;
            left -= then.TeamCost;
            team.Add(hero);
        }

        return team;
    }
}
