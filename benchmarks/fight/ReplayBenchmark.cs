using msg;
using Tessaroon.Protocol;
using Tessaroon.Rows;
using Tessaroon.Rules;

namespace Tessaroon.Benchmarks;

/// <summary>What the server does to judge a result: reading the start message and the result, and playing the fight again.</summary>
public sealed class ReplayBenchmark : IBenchmark
{
    private const int Fights = 1000;

    public string Name => "replay";

    public IEnumerable<Figure> Run()
    {
        var rows = GameRows.Shipped;
        var played = Enumerable.Range(1, Fights).Select(seed =>
        {
            var start = SampleFights.Level(rows, LevelIds.Of(1 + (seed % 48), 1 + (seed % 10)), seed, percent: 85);
            var fight = AutoPlayer.PlayToEnd(new(FightStarts.Of(rows, start)));
            return (Start: start, Result: MessageCodec.Write(FightReport.Of(fight)), fight.Moves);
        }).ToList();

        var timing = Timing.Median(rounds: 5, work: () => played.ForEach(each =>
            _ = FightReplay.Judge(FightStarts.Of(rows, each.Start), MessageCodec.Read<DBattleResult>(each.Result))
                ?? throw new InvalidOperationException("A true result was refused")));
        yield return Figure.Within($"{Fights} fights of {played.Average(each => each.Moves):0} moves, on one core", timing, 1000);
    }
}
