namespace Tessaroon.Benchmarks;

/// <summary>The same month for somebody who is away for some days, and for somebody who plays all evening.</summary>
public sealed class OtherMonthsBenchmark : IBenchmark
{
    private const int FullDaysOfHeavyPlayer = 20;

    public string Name => "other-months";

    public IEnumerable<Figure> Run()
    {
        var holiday = new MonthReport(MonthPlan.Holiday, MonthBenchmark.Days);
        foreach (var figure in (Figure[])[.. holiday.Limits(), holiday.Standstill()]) yield return figure;

        var heavy = new MonthReport(MonthPlan.FourHours, FullDaysOfHeavyPlayer);
        foreach (var figure in (Figure[])[.. heavy.Days(), heavy.End(), heavy.Standstill()]) yield return figure;
    }
}
