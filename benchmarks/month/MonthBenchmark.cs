namespace Tessaroon.Benchmarks;

/// <summary>What the rows make of a month: the days of a player who looks in three times a day, and whether it stays a game.</summary>
public sealed class MonthBenchmark : IBenchmark
{
    public const int Days = 30;

    public string Name => "month";

    public IEnumerable<Figure> Run()
    {
        var usual = new MonthReport(MonthPlan.ThreeVisits, Days);
        return [.. usual.Days(), .. usual.Limits(), usual.Standstill()];
    }
}
