/*
 * Times the frames from a start action until a condition holds and keeps the longest. Later
 * repeats this for 15 openings and leaves the first one to its caller.
 */
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>How long the longest frame is while a window opens.</summary>
internal static class Openings
{
    private const int Rounds = 15;

    /// <summary>The median of many openings after the first.</summary>
    public static Timing Later(Host host, int window, object? data = null) =>
        Timing.MedianOf(Enumerable.Range(0, Rounds).Select(_ => LongestFrame(host, window, data)));

    public static Timing LongestFrame(Host host, int window, object? data = null)
    {
        var longest = LongestFrame(host, () => WindowManager.ShowWindow(window, data), until: () => WindowManager.IsOpen(window));
        // Closes the window and steps once, so that the next round finds it closed.
        WindowManager.HideWindow(window);
        host.Step();
        return longest;
    }

    public static Timing LongestFrame(Host host, Action start, Func<bool> until)
    {
        List<Timing> frames = [];
        // If the condition holds after 7 frames, 20 are still timed; if only after 33, then 33.
        while (frames.Count < 20 || !until())
        {
            frames.Add(Timing.Once(() =>
            {
                if (frames.Count == 0) start();
                host.Step();
            }));
            Thread.Sleep(5);
        }

        return Timing.LongestOf(frames);
    }
}
