namespace Tessaroon.Rules.HeroDispatch;

/// <summary>Who can go on an errand together, and how well they do. The window and the server both ask here.</summary>
public static class Staffing
{
    /// <summary>For each condition, whether it is met. A hero meets at most one of each type: the hardest that he can.</summary>
    public static bool[] Met(IReadOnlyList<Condition> conditions, IEnumerable<Runner> team)
    {
        var met = new bool[conditions.Count];
        var hardestFirst = conditions.Index().OrderByDescending(each => each.Item.value).ToList();
        foreach (var hero in team)
        {
            var open = hardestFirst.Where(each => !met[each.Index] && each.Item.Match(hero));
            foreach (var (index, _) in open.DistinctBy(each => each.Item.Type).ToList()) met[index] = true;
        }

        return met;
    }

    /// <summary>All places are taken, by different characters, and all conditions met.</summary>
    public static bool Fits(IReadOnlyList<Condition> conditions, IReadOnlyList<Runner> team, int places) =>
        team.Count == places && team.DistinctBy(hero => hero.Row.sn).Count() == places && Met(conditions, team).All(isMet => isMet);

    /// <summary>The first team that fits, with more stars and then higher ranks preferred. Empty if there is none.</summary>
    public static List<Runner> Pick(IReadOnlyList<Condition> conditions, IEnumerable<Runner> heroes, int places)
    {
        var candidates = heroes.OrderByDescending(hero => hero.Row.star).ThenByDescending(hero => hero.Rank)
            .DistinctBy(hero => hero.Row.sn).ToList();
        var team = new List<Runner>();
        if (Met(conditions, candidates).All(isMet => isMet)) Complete(from: 0);
        return team;

        // The order within a team does not matter, so each is tried once.
        bool Complete(int from)
        {
            if (team.Count >= places) return Fits(conditions, team, places);
            for (var next = from; next < candidates.Count; next++)
            {
                team.Add(candidates[next]);
                if (Complete(next + 1)) return true;
                team.RemoveAt(team.Count - 1);
            }

            return false;
        }
    }

    /// <summary>The index into the row's <c>exp</c> and <c>showrank</c> that this much power earns.</summary>
    public static int Bracket(ConfDispatchTask row, int power) => Math.Max(row.power.TakeWhile(least => least <= power).Count() - 1, 0);
}
