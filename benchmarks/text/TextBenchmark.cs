/*
 * Times how long 300 texts take to show new values, in Latin and then in Chinese, and counts the
 * frames that pass before 40 newly made texts are complete. Run makes the 300 once, has Change set
 * them and wait for their pictures in each round, and yields its figures as they are asked for.
 * They are destroyed before Open runs, because both waits compare the vertex count of the whole
 * frame.
 */
using System.Diagnostics;
using System.Numerics;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>300 outlined texts that all change at once to values never seen before, rendered at full size. No round is left out.</summary>
public sealed class TextBenchmark : WindowBenchmark
{
    private const int Count = 300, InWindow = 40, Columns = 5, Rounds = 25;

    private static readonly TextStyle Label = new() { Size = 36, Outline = 8 };

    public override string Name => "text";

    protected override (int Width, int Height) Size => (Units.DesignWidth, Units.DesignHeight);

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        var texts = Enumerable.Range(0, Count).Select(Write).ToArray();
        screen.Settle();

        (string Name, Func<int, string> Value)[] cases =
            [("Latin", n => $"{n:N0} iron"), ("Chinese", n => $"{(char)(0x4E00 + n % 500)}级 {n}")];
        foreach (var (name, value) in cases)
        {
            // The page is in this language before it changes. For Chinese that includes finding and loading a font of the system.
            var (_, coming) = Change(screen, texts, [.. texts.Select(_ => value(0))]);
            // Each round starts 300 numbers further on, so no number comes twice: round 0 uses
            // 10,000 to 10,299, and round 24 ends at 17,499.
            var rounds = Enumerable.Range(0, Rounds)
                .Select(round => Change(screen, texts, [.. texts.Select((_, i) => value(10_000 + round * Count + i))]))
                .ToArray();
            var frames = rounds.SelectMany(round => round.Frames).ToArray();
            var totals = rounds.Select(round => round.Total).ToArray();
            var what = $"300 {name} texts change {Rounds} times: 99 in 100 of {frames.Length} frames";
            yield return Figure.Within(what, Timing.NinetyNinthOf(frames), Felt.Frame);
            yield return Figure.Within("  until all are new: the median", Timing.MedianOf(totals), Felt.Answer);
            yield return Figure.Within("  until all are new: the longest", Timing.LongestOf(totals), Felt.Standstill);
            yield return Figure.Aside("before that, until their first text is there", coming.Milliseconds);
        }

        yield return Frames.Collecting;
        yield return Frames.Uploading;
        Array.ForEach(texts, text => text.SceneObject.DestroyNow());
        // Item 12 of the 25 sorted counts is their median.
        var late = Enumerable.Range(0, Rounds).Select(round => Open(screen, round)).Order().ElementAt(Rounds / 2);
        yield return new("40 new texts appear: frames without all of them", $"{late}", "limit 0", late == 0);
    }

    private static int Open(GameScreen screen, int round)
    {
        var texts = Enumerable.Range(0, InWindow).Select(Write).ToArray();
        for (var i = 0; i < InWindow; i++) texts[i].Value = $"Level {round}.{i}";
        // Each text adds four vertices, so 40 make exactly 160. Any other text left in the scene
        // would keep the count from matching.
        var frames = screen.Time(null, until: () => Painter.Frame.Vertices.Count == 4 * InWindow);
        Array.ForEach(texts, text => text.SceneObject.DestroyNow());
        // The last frame is the one that has all texts, so a single timed frame gives 0.
        return frames.Count - 1;
    }

    /// <summary>
    /// False while there is no picture yet, or while the picture still shows the earlier value.
    /// </summary>
    private static bool IsNew(Text text) => text.Picture?.Layout.Text.Shown == text.Value;

    private static Text Write(int index)
    {
        var label = new SceneObject("Label");
        label.Transform.Size = new(260, 40);
        // Integer division gives the row: 300 texts fill five columns from -420 to 420 and 60 rows
        // from -900 to 870.
        label.Transform.LocalPosition = new Vector2(index % Columns - 2, index / Columns - 30) * new Vector2(210, 30);
        return label.Add(new Text { Value = "0", Style = Label });
    }

    /// <summary>Whole frames, the setting of the values included.</summary>
    private static (List<Timing> Frames, Timing Total) Change(GameScreen screen, Text[] texts, string[] values)
    {
        var start = 0L;
        var frames = screen.Time(Set, until: () => Array.TrueForAll(texts, IsNew) && Painter.Frame.Vertices.Count == 4 * Count);
        return (frames, new(Stopwatch.GetElapsedTime(start).TotalMilliseconds, frames.Sum(frame => frame.AllocatedBytes)));

        void Set()
        {
            // The clock starts here, after the caller has built the strings, so formatting them is
            // not counted.
            start = Stopwatch.GetTimestamp();
            for (var i = 0; i < texts.Length; i++) texts[i].Value = values[i];
        }
    }
}
