using Tessaroon.Rows;
using Tessaroon.Rules;

namespace Tessaroon.Benchmarks;

/// <summary>How often Auto wins the campaign's levels, without potions, at the power that they ask for and below it.</summary>
public sealed class BalanceBenchmark : IBenchmark
{
    private const int Fights = 300;

    private static readonly (string Name, int Stage)[] Kinds = [("normal", 7), ("elite", 5), ("boss", LevelIds.BossStage)];
    private static readonly (int First, int Last)[] Chapters = [(1, 2), (3, 12), (13, 36), (37, 48)];

    public string Name => "balance";

    private static GameRows Rows => GameRows.Shipped;

    public IEnumerable<Figure> Run() =>
    [
        .. Chapters.SelectMany(range => Kinds.Select(kind => OfLevels(range.First, range.Last, kind.Name, kind.Stage))),
        .. ((int[])[100, 125, 150]).Select(OfRaids),
    ];

    private static Figure OfLevels(int first, int last, string kind, int stage)
    {
        var fights = Array.ConvertAll([100, 80, 60], percent => Play(seed =>
            FightStarts.Of(Rows, SampleFights.Level(Rows, LevelIds.Of(first + (seed % (last - first + 1)), stage), seed, percent))));
        var won = Array.ConvertAll(fights, Won);
        var moves = fights[0].Average(each => each.Moves);
        var stars = fights[0].Average(each => each.Stars);
        var isBoss = stage == LevelIds.BossStage;
        return new(
            $"chapters {first} to {last}, {kind}: {moves:0} moves, {stars:0.0} stars",
            $"{won[0]}, {won[1]}, {won[2]} % won",
            $"at 100, 80, 60 %: 95+, 60+{(isBoss ? ", 15 at most" : "")}",
            won[0] >= 95 && won[1] >= 60 && (!isBoss || won[2] <= 15));
    }

    private static Figure OfRaids(int percent)
    {
        var raids = Play(seed => FightStarts.Of(Rows, SampleFights.Raid(Rows, 700 + (5 * seed), seed, percent)));
        return new($"a raid on {percent} % of one's own power", $"{Won(raids)} % won", "", Met: null);
    }

    private static Fight[] Play(Func<int, FightStart> startOf) =>
        [.. Enumerable.Range(1, Fights).Select(seed => AutoPlayer.PlayToEnd(new(startOf(seed))))];

    private static int Won(Fight[] fights) => 100 * fights.Count(fight => fight.IsWon) / fights.Length;
}
