using Tessaroon.Rows;

namespace Tessaroon.Benchmarks;

/// <summary>
/// What the rows make of a month: the days of one player, and whether it stays a game for three kinds of players. Of each kind there are
/// several, who differ only in their luck.
/// </summary>
public sealed class MonthBenchmark : IBenchmark
{
    private const int Days = 30, FirstDays = 12, FullDaysOfHeavyPlayer = 20;

    private static readonly int[] Seeds = [1, 2, 3];

    public string Name => "month";

    public IEnumerable<Figure> Run()
    {
        var usual = Play(MonthPlan.ThreeVisits, Days);
        yield return new($"{MonthPlan.ThreeVisits.Name}, the first of {Seeds.Length} players at the end of each day:", "", "", Met: null);
        foreach (var day in usual[0].GroupBy(visit => visit.Day)) yield return DayRow(day);
        foreach (var limit in Limits(MonthPlan.ThreeVisits, usual)) yield return limit;
        foreach (var limit in Limits(MonthPlan.Holiday, Play(MonthPlan.Holiday, Days))) yield return limit;

        var heavy = Play(MonthPlan.FourHours, FullDaysOfHeavyPlayer);
        yield return new(
            $"{MonthPlan.FourHours.Name}: chapter on day {FullDaysOfHeavyPlayer}",
            string.Join(", ", heavy.Select(month => month[^1].Next / 100)),
            "the road has not ended",
            heavy.TrueForAll(month => month[^1].Next > 0));
    }

    private static List<List<MonthVisit>> Play(MonthPlan plan, int days) =>
        [.. Seeds.AsParallel().AsOrdered().Select(seed => MonthPlayer.Play(plan, seed, days))];

    private static Figure DayRow(IGrouping<int, MonthVisit> day)
    {
        var end = day.Last();
        return new(
            $"day {end.Day}: City Hall {end.Hall}, next level {end.Next / 100}-{end.Next % 100}, "
                + $"won {day.Sum(visit => visit.Won)}, lost {day.Sum(visit => visit.Lost)}",
            $"power {end.Power}, asked {end.Asked}",
            $"bread {end.Bread:N0} of {end.BreadRoom:N0}, iron {end.Iron:N0} of {end.IronRoom:N0}, {end.Gems} gems",
            Met: null);
    }

    private static IEnumerable<Figure> Limits(MonthPlan plan, List<List<MonthVisit>> months)
    {
        yield return Limit("visits in a row without a new win, days 1 to 12", LongestStandstill, 0, 2);
        yield return Limit("fights lost from day 13 on", month => month.Sum(visit => visit.Day > FirstDays ? visit.Lost : 0), 15, 60);
        yield return Limit("visits that end before the same boss", LongestHold, 0, 6);
        yield return Limit("bread in % of the stores' room", month => 100 * month[^1].Bread / month[^1].BreadRoom, 0, 200);
        yield return Limit("iron in % of the stores' room", month => 100 * month[^1].Iron / month[^1].IronRoom, 0, 200);

        Figure Limit(string what, Func<List<MonthVisit>, long> measure, int least, int most)
        {
            var measured = months.ConvertAll(month => measure(month));
            return new(
                $"{plan.Name}: {what}", string.Join(", ", measured), least > 0 ? $"{least} to {most}" : $"{most} at most",
                measured.TrueForAll(each => each >= least && each <= most));
        }
    }

    private static long LongestHold(List<MonthVisit> month) => month.CountBy(visit => visit.Next)
        .Where(level => level.Key % 100 == LevelIds.BossStage).Select(boss => boss.Value).DefaultIfEmpty().Max();

    private static long LongestStandstill(List<MonthVisit> month)
    {
        var longest = 0;
        var run = 0;
        foreach (var visit in month.Where(visit => visit.Day <= FirstDays))
        {
            run = visit.Won == 0 ? run + 1 : 0;
            longest = Math.Max(longest, run);
        }

        return longest;
    }
}
