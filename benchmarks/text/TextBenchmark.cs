using System.Diagnostics;
using System.Numerics;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>300 outlined texts that all change at once to values never seen before, at sixty frames a second and full size.</summary>
public sealed class TextBenchmark : IBenchmark
{
    private const int Count = 300, InWindow = 40, Columns = 5, WarmUpRounds = 10, Rounds = 15;
    private const double FrameMilliseconds = 1000 / 60.0;

    private static readonly TextStyle Label = new() { Size = 36, Outline = 8 };

    public string Name => "text";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();

        // With a window, copying the new pictures to the graphics card is part of each frame.
        using var screen = new GameScreen(host);
        Display.PixelsPerUnit = 1;
        var texts = Enumerable.Range(0, Count).Select(Write).ToArray();
        host.Settle();

        (string Name, Func<int, string> Value)[] cases =
            [("Latin", n => $"{n:N0} iron"), ("Chinese", n => $"{(char)(0x4E00 + n % 500)}级 {n}")];
        foreach (var (name, value) in cases)
        {
            var all = Enumerable.Range(0, WarmUpRounds + Rounds)
                .Select(round => Change(host, texts, [.. texts.Select((_, i) => value(10_000 + round * Count + i))]))
                .ToArray();
            var rounds = all[WarmUpRounds..];
            var longest = Middle(rounds.Select(round => round.LongestFrame));
            yield return Figure.Within($"300 {name} texts change: longest frame, median round", longest, 3);
            var worst = all.Select(round => round.LongestFrame).MaxBy(frame => frame.Milliseconds);
            yield return Figure.Within($"300 {name} texts change: longest frame of all {all.Length} rounds", worst, 3);
            yield return Figure.Within($"300 {name} texts change: until all are new", Middle(rounds.Select(round => round.Total)), 100);
        }

        Array.ForEach(texts, text => text.SceneObject.DestroyNow());
        var late = Enumerable.Range(0, Rounds).Select(round => Open(host, round)).Order().ElementAt(Rounds / 2);
        yield return new("40 new texts appear: frames without all of them", $"{late}", "limit 0", late == 0);
    }

    private static int Open(Host host, int round)
    {
        var texts = Enumerable.Range(0, InWindow).Select(Write).ToArray();
        for (var i = 0; i < InWindow; i++) texts[i].Value = $"Level {round}.{i}";
        var late = 0;
        for (host.Step(); Painter.Frame.Vertices.Count < 4 * InWindow; host.Step())
        {
            late++;
            Thread.Sleep((int)FrameMilliseconds);
        }

        Array.ForEach(texts, text => text.SceneObject.DestroyNow());
        return late;
    }

    private static Text Write(int index)
    {
        var label = new SceneObject("Label");
        label.Transform.Size = new(260, 40);
        label.Transform.LocalPosition = new Vector2(index % Columns - 2, index / Columns - 30) * new Vector2(210, 30);
        return label.Add(new Text { Value = "0", Style = Label });
    }

    private static Timing Middle(IEnumerable<Timing> timings) => timings.OrderBy(timing => timing.Milliseconds).ElementAt(Rounds / 2);

    /// <summary>Times whole frames, the setting of the values included. A text is new when its quad points to another picture.</summary>
    private static (Timing LongestFrame, Timing Total) Change(Host host, Text[] texts, string[] values)
    {
        var old = Painter.Frame.Vertices.ToArray();
        var start = Stopwatch.GetTimestamp();
        List<Timing> frames = [];
        do
        {
            var wait = frames.Count * FrameMilliseconds - Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Thread.Sleep(Math.Max((int)Math.Ceiling(wait), 0));
            frames.Add(Timing.Once(() =>
            {
                for (var i = 0; i < texts.Length; i++) texts[i].Value = values[i];
                host.Step();
            }));
        }
        while (Enumerable.Range(0, Count).Any(i => Painter.Frame.Vertices[4 * i].Uv == old[4 * i].Uv));

        var total = new Timing(Stopwatch.GetElapsedTime(start).TotalMilliseconds, frames.Sum(frame => frame.AllocatedBytes));
        return (frames.MaxBy(frame => frame.Milliseconds), total);
    }
}
