namespace Tessaroon.Benchmarks;

/// <summary>When somebody looks in each day and for how many minutes, and the days on which they do not come.</summary>
internal sealed record MonthPlan(string Name, (int Hour, int Minutes)[] Visits, params int[] DaysAway)
{
    public static MonthPlan ThreeVisits { get; } = new("three visits a day", [(8, 10), (13, 5), (19, 20)]);

    public static MonthPlan Holiday { get; } = new("away on days 10 to 12", ThreeVisits.Visits, 10, 11, 12);

    public static MonthPlan FourHours { get; } = new("four hours a day", [(8, 60), (13, 60), (18, 60), (21, 60)]);
}
