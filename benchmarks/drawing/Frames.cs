using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>
/// Times frames in the game's own loop, drawn and presented as for a player. A frame counts by the wall clock, from its start until its
/// vertices go to the driver, with every collection, compilation and interruption that falls into it. What the driver takes
/// for new pictures meanwhile is not the game's own work, and stands apart as <see cref="Uploading"/>.
/// </summary>
internal static class Frames
{
    private const int MostFrames = 1000;

    private static double mostCollecting, mostUploading;

    /// <summary>Part of a frame's time, unless it falls into the rest between two frames.</summary>
    public static Figure Collecting => Figure.Aside("the longest that the collector took from one frame to the next", mostCollecting);

    public static Figure Uploading => Figure.Aside("the longest that the driver took for the new pictures of a frame", mostUploading);

    /// <summary>Shows a new page until all of it is there and a second has passed, which is the least that a game's start takes.</summary>
    public static void Settle(this GameScreen screen) => screen.Run(() => Engine.Time.Unscaled > 1 && !MainThread.IsBusy);

    /// <param name="first">Done at the start of the first frame, as part of it.</param>
    /// <param name="until">Asked between the frames.</param>
    public static List<Timing> Time(this GameScreen screen, Action? first, Func<bool> until)
    {
        var frames = new List<Timing>(MostFrames);
        if (first is not null) MainThread.Post(Host.Current, first);
        var bytes = 0L;
        var paused = GC.GetTotalPauseDuration();
        Func<bool> afterFrame = () =>
        {
            var work = Host.Current.WorkSeconds * 1000;
            var uploading = screen.UploadSeconds * 1000;
            mostUploading = Math.Max(mostUploading, uploading);
            frames.Add(new(work - uploading, GC.GetAllocatedBytesForCurrentThread() - bytes));
            mostCollecting = Math.Max(mostCollecting, (GC.GetTotalPauseDuration() - paused).TotalMilliseconds);
            paused = GC.GetTotalPauseDuration();
            var isOver = until();
            if (!isOver && frames.Count == MostFrames) throw new TimeoutException($"Still waiting after {MostFrames} frames");
            bytes = GC.GetAllocatedBytesForCurrentThread();
            return isOver;
        };
        bytes = GC.GetAllocatedBytesForCurrentThread();
        screen.Run(afterFrame);
        return frames;
    }

    public static List<Timing> Time(this GameScreen screen, int count) => screen.Time(null, () => --count <= 0);
}
