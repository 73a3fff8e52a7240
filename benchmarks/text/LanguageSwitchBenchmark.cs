/*
 * Builds thirty windows from one template, leaves the first three active and switches the language
 * in nine rounds. Before each round the labels get other keys and the host settles, so that Switch
 * times the change of language and not that of the keys. Switch then steps frames at the pace of a
 * 60 Hz screen until the main thread has no more work, and returns the longest frame and the
 * total.
 */
using System.Diagnostics;
using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>Thirty loaded windows of 21 keyed texts each, three of them open, while the language goes to German and back.</summary>
public sealed class LanguageSwitchBenchmark : WindowBenchmark
{
    private const int Windows = 30, Open = 3, Rows = 10, Rounds = 9;
    private const double FrameMilliseconds = 1000 / 60.0;

    private static readonly string Window = $"""
        <HitTester><Window title="@key"><ScrollView fill="50 150 50 40"><Repeat count="{Rows}">
          <Image sprite="theme/Row" height="150">
            <Text style="Body" alignment="Left" lines="2" fill="30 10 330 16">@key</Text>
            <Button right="16" width="290">@key</Button>
          </Image>
        </Repeat></ScrollView></Window></HitTester>
        """;

    public override string Name => "language";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        Shell.Boot();
        var template = Template.Parse(Window, "Window.xml", ResourcesManager.instance)!;
        var windows = Enumerable.Range(0, Windows).Select(_ => template.Copy()).ToArray();
        // Collected while all windows are still active: a title and ten rows of two texts make 21
        // each, 630 in all.
        var labels = windows.SelectMany(window => window.GetAllBelow<LanguageText>()).ToArray();
        // Keys with the same text in both languages are left out, as a switch would change nothing
        // on their labels.
        var keys = ConfKey.array.Where(row => row.German != row.English && row.German.Length < 60).Select(row => row.sn).ToArray();
        foreach (var window in windows[Open..]) window.Active = false;

        // Other keys each round, so that no picture of an earlier round serves again. The first round is the one that a player sees.
        var rounds = Enumerable.Range(0, Rounds).Select(round =>
        {
            // Each round starts 71 keys further on, so label 5 gets key 147 in round 2; the
            // remainder wraps round at the end of the list.
            foreach (var (i, label) in labels.Index()) label.SetKey(keys[(round * 71 + i) % keys.Length]);
            host.Settle();
            return Switch(host, round % 2 == 0 ? "de" : "en");
        }).ToArray();

        // The median round is the one with the middle total, index 4 of 9. Its longest frame comes
        // from that same round and is not a median itself.
        foreach (var (name, (longest, total)) in new[] { ("first", rounds[0]), ("median", rounds.OrderBy(Total).ElementAt(Rounds / 2)) })
        {
            yield return Figure.Within($"{labels.Length} texts in {Windows} windows, {name} switch: until all are new", total, Felt.Answer);
            yield return Figure.Within($"{labels.Length} texts in {Windows} windows, {name} switch: longest frame", longest, Felt.Jerk);
        }

        static double Total((Timing, Timing Total) round) => round.Total.Milliseconds;
    }

    private static (Timing LongestFrame, Timing Total) Switch(Host host, string language)
    {
        var start = Stopwatch.GetTimestamp();
        PlayerModel.Instance.SetLanguageSetting(language);
        List<Timing> frames = [];
        do
        {
            // Frame n starts no sooner than n times 16.7 ms after the switch: with three frames
            // done after 42 ms, 8 ms are left to wait. A late frame gives a negative wait, which
            // becomes 0.
            var wait = frames.Count * FrameMilliseconds - Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Thread.Sleep(Math.Max((int)Math.Ceiling(wait), 0));
            frames.Add(Timing.Once(() => host.Step()));
        }
        while (MainThread.IsBusy);

        // The total is elapsed time, with the waits and the call that sets the language, whereas a
        // frame's time covers its step alone.
        var total = new Timing(Stopwatch.GetElapsedTime(start).TotalMilliseconds, frames.Sum(frame => frame.AllocatedBytes));
        return (Timing.LongestOf(frames), total);
    }
}
