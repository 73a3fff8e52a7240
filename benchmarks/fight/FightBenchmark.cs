using System.Diagnostics;
using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Engine;
using Tessaroon.Rules;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>Boss fights that Auto plays at double speed in the window: what a frame costs, and how soon a board takes input.</summary>
public sealed class FightBenchmark : WindowBenchmark
{
    private static readonly int[] Levels = [310, 1210, 1310, 2510];

    public override string Name => "fight";

    protected override HostOptions Options => new() { PackagedFolder = ContentFolders.Data };

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        Shell.Boot();
        Settings.Set(FightSwitches.AutoKey, 1);
        List<Timing> starts = [], frames = [];
        foreach (var level in Levels)
        {
            // Each has another stage and other figures, and opens at the usual speed.
            var message = SampleFights.Level(LoadedRows.Instance, level, seed: level);
            Settings.Set(FightSwitches.FastKey, 0);
            var clock = Stopwatch.StartNew();
            screen.Time(() => Open(message), until: () => Screen_Battle.Director is { TakesInput: true });
            starts.Add(new(clock.Elapsed.TotalMilliseconds, 0));

            Settings.Set(FightSwitches.FastKey, 1);
            while (!Screen_Battle.Director!.HasEnded) frames.AddRange(screen.Time(count: 30));
            ScreenManager.HideScreen(ScreenType.BATTLE_SCREEN);
        }

        yield return Figure.Within($"a frame of {Levels.Length} fights ({frames.Count} frames)", Timing.MedianOf(frames), 2);
        yield return Figure.Within("  99 of 100", Timing.NinetyNinthOf(frames), 16);
        yield return Figure.Aside("the longest, compiling included", Timing.LongestOf(frames).Milliseconds);
        yield return Figure.Within("from the start message to a board that takes input, at worst", Timing.LongestOf(starts.Skip(1)), 1500);
        yield return Figure.Aside("in the first fight", starts[0].Milliseconds);
    }

    private static void Open(msg.SCStageLevelBattle message)
    {
        BattleServerModel.Instance.TakeLevel(message, isLocal: true);
        BattleManager.Instance.OpenScreen();
    }
}
