using System.Diagnostics;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>
/// Boss fights in the whole game against its server, from the tap on Fight to the result, played by Auto at double speed: what a frame
/// costs, and how soon a board takes input.
/// </summary>
public sealed class FightBenchmark : WindowBenchmark
{
    // Each has another stage and other figures.
    private static readonly int[] Levels = [310, 1210, 1310, 2510];

    public override string Name => "fight";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        using var server = WholeGame.Enter(host, screen, Levels[^1]);
        Settings.Set(FightSwitches.AutoKey, 1);
        List<Timing> starts = [], openings = [], frames = [];
        foreach (var level in Levels)
        {
            var button = OpenEditor(screen, level);
            Settings.Set(FightSwitches.FastKey, 0);
            var clock = Stopwatch.StartNew();
            var opening = screen.Time(() => WholeGame.Tap(button), until: () => Screen_Battle.Director is { TakesInput: true });
            starts.Add(new(clock.Elapsed.TotalMilliseconds, 0));
            openings.Add(Timing.LongestOf(opening));

            Settings.Set(FightSwitches.FastKey, 1);
            while (!Screen_Battle.Director!.HasEnded) frames.AddRange(screen.Time(count: 1));
            screen.Time(null, until: () => WindowManager.IsOpen(WindowType.Window_BattleResult));
            WindowManager.HideWindow(WindowType.Window_BattleResult);
            screen.Time(null, until: () => WindowManager.IsOpen(WindowType.Window_ChapterInfo) && !WholeGame.IsFading);
        }

        yield return Figure.AsQuick($"a frame of {Levels.Length} fights ({frames.Count} frames)", Timing.MedianOf(frames), 0.235);
        yield return Figure.Within("  99 of 100", Timing.NinetyNinthOf(frames), Felt.Frame);
        yield return Figure.Aside("the longest, compiling included", Timing.LongestOf(frames).Milliseconds);
        yield return Figure.Within("from the tap on Fight to a board that takes input, at worst", Timing.LongestOf(starts.Skip(1)), 1500);
        yield return Figure.Aside("the longest frame on the way", Timing.LongestOf(openings.Skip(1)).Milliseconds);
        yield return Figure.Aside("in the first fight", starts[0].Milliseconds);
        yield return Figure.Aside("its longest frame on the way", openings[0].Milliseconds);
        yield return Frames.Uploading;
    }

    /// <summary>Gives the Fight button, when the player has had a moment to look at the team.</summary>
    internal static SceneObject OpenEditor(GameScreen screen, int level)
    {
        const int editor = WindowType.Window_EditTeam, moment = 60;
        screen.Time(count: moment);
        WindowManager.ShowWindow(editor, EditTeamParamMain.OfLevel(level));
        screen.Time(null, until: () => WindowManager.IsOpen(editor));
        screen.Time(count: moment);
        return ((UIWindow)WindowManager.GetWindow(editor)!).ViewRoot!.Find("Window/Foot/Go")!;
    }
}
