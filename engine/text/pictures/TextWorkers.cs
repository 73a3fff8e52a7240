using System.Collections.Concurrent;
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>The text jobs that nobody has begun, and the few threads that do what a frame has no time for.</summary>
internal static class TextWorkers
{
    /// <summary>For fewer, waking a thread takes longer than doing them.</summary>
    private const int JobsForWorker = 6;

    /// <summary>More share the glyph cache and the cores so badly that they are hardly faster, and they hold up the frames.</summary>
    private const int MostBetweenFrames = 2;

    private static readonly int Count = Math.Clamp(Environment.ProcessorCount - 2, 1, 4);
    private static readonly ConcurrentQueue<TextJob> Quick = [], Slow = [];
    private static readonly SemaphoreSlim Calls = new(0);
    private static int called;
    private static bool isStarted;
    private static volatile bool isFrameAtWork;

    /// <summary>Once in a process.</summary>
    public static void Start()
    {
        for (var i = 0; i < Count && !isStarted; i++) SideThread.Start("Texts", i == 0 ? WarmUp + (Action)Work : Work);
        isStarted = true;
    }

    /// <param name="isQuick">Whether a frame may do it itself.</param>
    public static void Add(TextJob job, bool isQuick) => (isQuick ? Quick : Slow).Enqueue(job);

    public static TextJob? TakeQuick() => Quick.TryDequeue(out var job) ? job : null;

    /// <summary>Until the next <see cref="Call"/> they take it slowly, which leaves the frame its core and its locks.</summary>
    public static void MakeWay() => isFrameAtWork = true;

    /// <summary>Wakes as many as the jobs are worth.</summary>
    /// <param name="isHelping">The frame waits for the jobs and does quick ones itself, so a few of those need nobody.</param>
    public static void Call(bool isHelping)
    {
        isFrameAtWork = false;
        if (Slow.IsEmpty && Quick.IsEmpty) return;
        var (least, most) = isHelping ? (0, Count) : (1, Math.Min(Count, MostBetweenFrames));
        var more = Math.Clamp(Slow.Count + Quick.Count / JobsForWorker, least, most) - Volatile.Read(ref called);
        if (more <= 0) return;
        Interlocked.Add(ref called, more);
        Calls.Release(more);
    }

    public static void Clear()
    {
        Quick.Clear();
        Slow.Clear();
    }

    /// <summary>Takes a text through its whole life while the game starts, so that no frame has to load fonts or to compile that.</summary>
    private static void WarmUp()
    {
        foreach (var weight in (int[])[TextStyle.Bold, TextStyle.SemiBold])
        {
            var order = new TextOrder("<u>Tessaroon</u> 1", 40, weight, 0.2f) { ReadsTags = true };
            var layout = new TextRoom(new(100), 2, TextOverflow.Shrink, SmallestSize: 16).Fit(order);
            var pictures = new TextPictures();
            var window = new SKRectI(0, 0, 100, 100);
            var ink = new TextInk(Colour.White, Colour.Black, null, 1, int.MaxValue);
            var picture = pictures.Take(layout, ink, window, out _);
            picture.Render();
            pictures.Release(picture);
            pictures.Release(pictures.Take(layout, ink, window, out _));
            pictures.DropOldest();
        }

        TexturePage.WarmUp();
    }

    /// <summary>A job that slips in while the last worker leaves gets a new one in the next frame.</summary>
    private static void Work()
    {
        while (true)
        {
            Calls.Wait();
            while (Slow.TryDequeue(out var job) || Quick.TryDequeue(out job))
            {
                job.Run();
                if (isFrameAtWork) Thread.Sleep(1);
            }
            Interlocked.Decrement(ref called);
        }
    }
}
