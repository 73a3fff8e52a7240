/*
 * Plays the same plan once for each seed and turns the visits into figures. All months are played
 * while the object is being created, so the constructor takes the time and the methods only read
 * the results. Days shows the first player alone; the others compare all players. Limits judges
 * the months against fixed bounds, while Days and Standstill only inform and leave Met null.
 */
using Tessaroon.Rows;

namespace Tessaroon.Benchmarks;

/// <summary>Several players of one plan, who differ only in their luck, and whether the month has stayed a game for each of them.</summary>
internal sealed class MonthReport(MonthPlan plan, int days)
{
    private const int FirstDays = 12;

    private static readonly int[] Seeds = [1, 2, 3, 4, 5, 6, 7, 8];

    /// <summary>
    /// The months run side by side, each with its own server, and the constructor blocks until all
    /// are done. WhenAll keeps the order of the seeds, so months[0] belongs to seed 1 whichever
    /// ends first.
    /// </summary>
    private readonly List<List<MonthVisit>> months =
        [.. Task.WhenAll(Seeds.Select(seed => Task.Run(() => MonthPlayer.Play(plan, seed, days)))).GetAwaiter().GetResult()];

    /// <summary>The first player at the end of each day.</summary>
    public IEnumerable<Figure> Days()
    {
        yield return new(
            $"{plan.Name}, the first of {Seeds.Length} players", "power, asked", "bread and iron, each of its limit, gems, what is waited for", Met: null);
        foreach (var day in months[0].GroupBy(visit => visit.Day))
        {
            // Visits are in order of time, so the last of the group is the state at the end of the
            // day, while wins and losses are summed over the whole day.
            var end = day.Last();
            yield return new(
                $"day {end.Day}: City Hall {end.Hall}, next level {NameOf(end.Next)}, "
                    + $"won {day.Sum(visit => visit.Won)}, lost {day.Sum(visit => visit.Lost)}",
                $"{end.Power}, {end.Asked}",
                $"{end.Bread:N0} of {end.BreadRoom:N0}, {end.Iron:N0} of {end.IronRoom:N0}, {end.Gems}, {end.Waits}",
                Met: null);
        }
    }

    public IEnumerable<Figure> Limits()
    {
        yield return Limit("visits in a row without a new win, days 1 to 12", LongestHoldAtFirst, 2);
        yield return LostFights();
        yield return Limit("visits that end before the same boss", LongestHoldByBoss, 6);
        // Stock at the end of the last visit: 3000 bread with room for 2000 is 150 %. More than
        // 100 is possible, and up to 200 is accepted.
        yield return Limit("bread in % of the stores' room", month => 100 * month[^1].Bread / month[^1].BreadRoom, 200);
        yield return Limit("iron in % of the stores' room", month => 100 * month[^1].Iron / month[^1].IronRoom, 200);
    }

    /// <summary>
    /// For each player the longest run and the level it ended before; of runs equally long, the
    /// first is shown.
    /// </summary>
    public Figure Standstill() => new(
        $"{plan.Name}: most visits in a row without a new win",
        string.Join(", ", months.Select(month => Holds(month).MaxBy(hold => hold.Visits)).Select(hold => $"{hold.Visits} at {NameOf(hold.Level)}")),
        "",
        Met: null);

    public Figure End() => new(
        $"{plan.Name}: next level on day {days}",
        string.Join(", ", months.Select(month => NameOf(month[^1].Next))),
        "the road has not ended",
        months.TrueForAll(month => month[^1].Next > 0));

    /// <summary>
    /// The last two digits are the stage, and those before them the chapter: 1203 becomes 12-3.
    /// </summary>
    private static string NameOf(int level) => level == 0 ? "none" : $"{level / 100}-{level % 100}";

    private static long LongestHoldAtFirst(List<MonthVisit> month) =>
        Holds([.. month.TakeWhile(visit => visit.Day <= FirstDays)]).Max(hold => hold.Visits);

    /// <summary>
    /// Counts the visits that ended with the same boss as the next level, and takes the highest
    /// count. A player who never stopped at a boss gets 0 through DefaultIfEmpty.
    /// </summary>
    private static long LongestHoldByBoss(List<MonthVisit> month) => month.CountBy(visit => visit.Next)
        .Where(level => level.Key % 100 == LevelIds.BossStage).Select(boss => boss.Value).DefaultIfEmpty().Max();

    /// <summary>After each visit, how many in a row have won nothing new, and before which level.</summary>
    private static IEnumerable<(int Visits, int Level)> Holds(List<MonthVisit> month)
    {
        var run = 0;
        foreach (var visit in month)
        {
            // New wins of 1, 0, 0, 2, 0 give runs of 0, 1, 2, 0, 1. The level is the one ahead
            // after the visit.
            run = visit.Won == 0 ? run + 1 : 0;
            yield return (run, visit.Next);
        }
    }

    /// <summary>Luck alone makes one player lose twice as many as another, so only their average says something about the rows.</summary>
    private Figure LostFights()
    {
        const int least = 15, most = 60;
        // Losses up to day 12 count as 0, and each player's sum enters the average. Too few losses
        // miss the target as well as too many.
        var average = months.Average(month => month.Sum(visit => visit.Day > FirstDays ? visit.Lost : 0));
        return new($"{plan.Name}: fights lost from day 13 on, on average", $"{average:0.0}", $"{least} to {most}", average is >= least and <= most);
    }

    private Figure Limit(string what, Func<List<MonthVisit>, long> measure, int most)
    {
        // One value for each player; a single one above the bound is enough to miss the target.
        var measured = months.ConvertAll(month => measure(month));
        return new($"{plan.Name}: {what}", string.Join(", ", measured), $"{most} at most", measured.TrueForAll(each => each <= most));
    }
}
