using Tessaroon.Rows;
using Tessaroon.Rules;

namespace Tessaroon.Benchmarks;

/// <summary>How often Auto wins the campaign's levels, without potions, at the power that they ask for and below it.</summary>
public sealed class BalanceBenchmark : IBenchmark
{
    private const int Fights = 300;

    private static readonly (string Name, int Stage)[] Kinds = [("normal", 7), ("elite", LevelIds.EliteStage), ("boss", LevelIds.BossStage)];
    private static readonly (int First, int Last)[] Chapters = [(1, 2), (3, 12), (13, 36), (37, 48)];

    public string Name => "balance";

    public IEnumerable<Figure> Run()
    {
        foreach (var (first, last) in Chapters)
        {
            foreach (var (kind, stage) in Kinds)
            {
                var fights = Array.ConvertAll([100, 80, 60], percent => Play(seed => FightStarts.Of(
                    GameRows.Shipped, SampleFights.Level(GameRows.Shipped, LevelIds.Of(first + (seed % (last - first + 1)), stage), seed, percent))));
                var won = Array.ConvertAll(fights, Won);
                var isBoss = stage == LevelIds.BossStage;
                yield return new(
                    FormattableString.Invariant(
                        $"chapters {first} to {last}, {kind}: {fights[0].Average(each => each.Moves):0} moves, {fights[0].Average(each => each.Stars):0.0} stars"),
                    $"{won[0]}, {won[1]}, {won[2]} % won",
                    $"at 100, 80, 60 %: 95+, 60+{(isBoss ? ", 15 at most" : "")}",
                    won[0] >= 95 && won[1] >= 60 && (!isBoss || won[2] <= 15));
            }
        }

        foreach (var percent in (int[])[100, 125, 150])
        {
            var raids = Play(seed => FightStarts.Of(GameRows.Shipped, SampleFights.Raid(GameRows.Shipped, 700 + (5 * seed), seed, percent)));
            yield return new($"a raid on {percent} % of one's own power: {raids.Average(each => each.Moves):0} moves", $"{Won(raids)} % won", "", null);
        }
    }

    private static Fight[] Play(Func<int, FightStart> startOf) =>
        [.. Enumerable.Range(1, Fights).Select(seed => AutoPlayer.PlayToEnd(new(startOf(seed))))];

    private static int Won(Fight[] fights) => 100 * fights.Count(fight => fight.IsWon) / fights.Length;
}
