using System.Diagnostics;
using System.Runtime.InteropServices;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>
/// Six rounds of a player of day 30 through the whole game, against its server: the city, every window, the maps, a chapter, a fight and
/// the war. It tells how soon windows open, how many frames were slow, and what memory the process holds in the end.
/// </summary>
public sealed class RoundBenchmark : WindowBenchmark
{
    /// <summary>By then nearly all is there that stays, such as textures and decoded pictures.</summary>
    private const int Filled = 2;

    private const int Rounds = 6, Level = 4303, Fought = 310, Moment = 15, Rest = 300;
    private const double Megabyte = 1 << 20, MostKept = 700, MostGrowth = 20;

    private readonly Dictionary<int, List<double>> openings = [];
    private readonly List<Timing> frames = [];
    private readonly List<string> unopened = [];

    public override string Name => "round";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        using var server = WholeGame.Enter(host, screen, Level);
        JoinAlliance(screen);
        Settings.Set(FightSwitches.AutoKey, 1);
        Settings.Set(FightSwitches.FastKey, 1);

        var kept = new List<(double All, double Textures)>();
        for (var round = 1; round <= Rounds; round++)
        {
            server.Command("give * energy 100");
            foreach (var (window, data) in WindowVisits.All) Visit(screen, window, data);
            VisitMaps(screen);
            Fight(screen);
            Go(screen, () => JumpManager.Instance.EnterWarScreen(false, false), ScreenType.SCREEN_ALLIANCE_WAR);
            GoHome(screen);

            // A player who rests in the city: what the round has left behind is given up meanwhile.
            screen.Time(count: Rest);
            if (round >= Filled) kept.Add((Kept(), screen.TextureBytes / Megabyte));
            if (round > 1) continue;
            yield return Slow("the first round", limit: 3);
            frames.Clear();
        }

        yield return Slow("five further rounds", limit: 1);
        yield return Slowest("first", times => times[0], 150);
        yield return Slowest("later", times => Median(times[1..]), Felt.Jerk);
        yield return new("windows that did not open", $"{unopened.Count}", string.Join(", ", unopened.Distinct()), unopened.Count == 0);
        var (filled, last) = (kept[0], kept[^1]);
        yield return new($"kept after {Rounds} rounds, with the server", $"{last.All:0} MB", $"limit {MostKept} MB", last.All <= MostKept);

        // Textures are no leak: a round needs a few more or fewer, and a software driver keeps them in the process.
        var growth = last.All - last.Textures - (filled.All - filled.Textures);
        yield return new(
            $"  more than after {Filled}, textures left out", $"{growth:+0;-0;0} MB", $"limit +{MostGrowth} MB", growth <= MostGrowth);
        yield return Frames.Uploading;
    }

    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);

    /// <summary>The collector and the C library give free memory back when they like, and their 90 MB more or less would hide a leak.</summary>
    private static double Kept()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        if (OperatingSystem.IsLinux()) _ = malloc_trim(0);
        using var process = Process.GetCurrentProcess();
        return process.WorkingSet64 / Megabyte;
    }

    /// <summary>The neighbours come a moment after the first login, with a letter. Their open alliance takes anybody.</summary>
    private static void JoinAlliance(GameScreen screen)
    {
        screen.Time(null, until: () => EmailModel.Instance.totalEmailDatas is not []);
        for (var id = 1; id <= 4 && !AllianceModel.Instance.HasLeague; id++)
        {
            AllianceModel.Instance.CSLeagueRequest(id, "");
            screen.Time(count: 30);
        }

        WindowManager.HideAllWindow();
        screen.Time(count: Moment);
    }

    [DllImport("libc")]
    private static extern int malloc_trim(nuint pad);

    private static bool Settled(bool isThere) => isThere && !WholeGame.IsFading && !MainThread.IsBusy;

    /// <summary>Opens a window, looks at it for a moment and closes it again with all that came of it.</summary>
    private void Visit(GameScreen screen, int window, Func<object?> data)
    {
        var patience = 120;
        var opening = screen.Time(
            () => WindowManager.ShowWindow(window, data()), until: () => WindowManager.IsOpen(window) || --patience == 0);
        if (patience == 0) unopened.Add($"{window}");
        if (!openings.TryGetValue(window, out var times)) openings[window] = times = [];
        times.Add(opening.Sum(frame => frame.Milliseconds));
        frames.AddRange(opening);
        frames.AddRange(screen.Time(count: Moment));
        WindowManager.HideAllWindow();
        frames.AddRange(screen.Time(count: 2));
    }

    private void VisitMaps(GameScreen screen)
    {
        Go(screen, () => JumpManager.Instance.EnterMapScreen(false, 0, isEffect: false), ScreenType.SELECT_GATE);
        var chapter = WorldMapModel.Instance.GetChapterInfo(Fought / 100)!;
        var map = (WorldMapScreen)ScreenManager.GetScreen(ScreenType.SELECT_GATE)!;
        frames.AddRange(screen.Time(
            () => map.EnterMapChapter(chapter, isEffect: true), until: () => WindowManager.IsOpen(WindowType.Window_ChapterInfo)));
        frames.AddRange(screen.Time(count: 2 * Moment));
        Go(screen, () => JumpManager.Instance.EnterMapS2Screen(false, 0, isEffect: false), ScreenType.SELECT_GATE_S2);
        Go(screen, () => JumpManager.Instance.EnterMapS3Screen(false, 0, isEffect: false), ScreenType.SELECT_GATE_S3);
    }

    private void Fight(GameScreen screen)
    {
        const int editor = WindowType.Window_EditTeam;
        frames.AddRange(screen.Time(
            () => WindowManager.ShowWindow(editor, EditTeamParamMain.OfLevel(Fought)), until: () => Settled(WindowManager.IsOpen(editor))));
        frames.AddRange(screen.Time(count: 3 * Moment));
        var button = ((UIWindow)WindowManager.GetWindow(editor)!).ViewRoot!.Find("Window/Foot/Go")!;
        frames.AddRange(screen.Time(() => WholeGame.Tap(button), until: () => Screen_Battle.Director is { TakesInput: true }));
        while (!Screen_Battle.Director!.HasEnded) frames.AddRange(screen.Time(count: 1));
        frames.AddRange(screen.Time(null, until: () => WindowManager.IsOpen(WindowType.Window_BattleResult)));
        WindowManager.HideWindow(WindowType.Window_BattleResult);
        frames.AddRange(screen.Time(null, until: () => Settled(WindowManager.IsOpen(WindowType.Window_ChapterInfo))));
    }

    private void Go(GameScreen screen, Action way, int goal)
    {
        frames.AddRange(screen.Time(way, until: () => Settled(ScreenManager.IsOpen(goal))));
        frames.AddRange(screen.Time(count: 2 * Moment));
    }

    private void GoHome(GameScreen screen) => Go(screen, () => JumpManager.Instance.EnterHomeScreen(false, true), ScreenType.HOME_SCREEN);

    /// <param name="limit">Of 100 frames.</param>
    private Figure Slow(string what, int limit)
    {
        var smooth = Yardstick.Stretch(Felt.Frame);
        var slow = frames.Count(frame => frame.Milliseconds > smooth);
        var measured = $"{slow} of {frames.Count}, longest {Timing.LongestOf(frames).Milliseconds:0} ms";
        return new($"{what}: frames over {smooth:0} ms", measured, $"limit {limit} of 100", slow * 100 <= limit * frames.Count);
    }

    private Figure Slowest(string which, Func<List<double>, double> timeOf, double milliseconds)
    {
        var limit = Yardstick.Stretch(milliseconds);
        var windows = openings.Select(each => (Id: each.Key, Time: timeOf(each.Value))).OrderByDescending(each => each.Time).ToList();
        var slow = windows.FindAll(each => each.Time > limit);
        var names = string.Join(", ", slow.Take(8).Select(each => $"{each.Id}: {each.Time:0}"));
        return new(
            $"a {which} opening of {windows.Count} windows, at worst", $"{windows[0].Time:0.0} ms",
            $"limit {limit:0} ms{(slow.Count == 0 ? "" : $", over it {slow.Count}: {names}")}", slow.Count == 0);
    }
}
