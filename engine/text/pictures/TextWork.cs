using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>Brings changed texts their pictures just before a frame is drawn. What it has no time for is left to other threads.</summary>
internal static class TextWork
{
    /// <summary>Seconds a frame. A text that shows nothing yet gets more: a longer frame is noticed less than late letters.</summary>
    private const double Budget = 0.001, BudgetForBlanks = 0.010;

    /// <summary>What is new to the atlas is copied to the graphics card in the same frame.</summary>
    private const int PixelsInFrame = 800_000;

    /// <summary>For fewer, waking a thread takes longer than doing them.</summary>
    private const int JobsForWorker = 6;

    private static readonly int MostWorkers = Math.Clamp(Environment.ProcessorCount - 2, 1, 4);
    private static readonly ConcurrentQueue<TextJob> Quick = [], Slow = [];
    private static readonly List<Text> Changed = [];
    private static readonly List<TextJob> Waiting = [];
    private static int workers;

    public static TextPictures Pictures { get; private set; } = new();

    public static void Add(Text text) => Changed.Add(text);

    /// <summary>No frame waits for it, and no text takes its picture: that joins the unused ones.</summary>
    public static void AddAhead(TextJob job)
    {
        Waiting.Add(job);
        Slow.Enqueue(job);
        StayBusy();
    }

    /// <summary>Lets <see cref="MainThread.IsBusy"/> tell that the next frame will look different.</summary>
    public static void StayBusy() => MainThread.Post(Host.Current, static () => { });

    public static void Update()
    {
        if (Changed.Count == 0 && Waiting.Count == 0) return;
        var start = Stopwatch.GetTimestamp();
        var pixels = Deliver(PixelsInFrame);

        var firstNew = Waiting.Count;
        var budget = StartJobs() ? BudgetForBlanks : Budget;
        CallWorkers();
        for (var next = firstNew; next < Waiting.Count && Stopwatch.GetElapsedTime(start).TotalSeconds < budget;)
        {
            if (Waiting[next].IsDone) next++;
            else if (Quick.TryDequeue(out var job)) job.Run();
            else Thread.SpinWait(20);
        }

        CallWorkers(atLeast: Quick.IsEmpty ? 0 : 1);
        Deliver(budget == Budget ? pixels : int.MaxValue);
        if (Waiting.Count > 0 || Changed.Count > 0) StayBusy();
    }

    public static void Reset()
    {
        Quick.Clear();
        Slow.Clear();
        Changed.Clear();
        Waiting.Clear();
        Pictures = new();
        Fonts.Language = "";
        Markup.Reset();
    }

    /// <summary>Loads the fonts and the libraries' tables while the game starts, so that the first window need not.</summary>
    public static void WarmUp() => ThreadPool.QueueUserWorkItem(static state => Guarded.Raise(static () =>
    {
        foreach (var weight in (int[])[TextStyle.Bold, TextStyle.SemiBold])
        {
            var order = new TextOrder("<u>Tessaroon</u> 1", 40, weight, 0.2f) { ReadsTags = true };
            var layout = new TextRoom(new(100), 2, TextOverflow.Shrink).Fit(order);
            var (pictures, window) = (new TextPictures(), new SKRectI(0, 0, 100, 100));
            var ink = new TextInk(Colour.White, Colour.Black, null, 1, int.MaxValue);
            var picture = pictures.Take(layout, ink, window, out _);
            picture.Render();

            // Finding an unused picture again is what a window's second opening does.
            pictures.Release(picture);
            pictures.Take(layout, ink, window, out _).Sprite?.Dispose();
        }
    }));

    /// <returns>Whether a text without a picture is among them.</returns>
    private static bool StartJobs()
    {
        var anyBlank = false;
        foreach (var text in Changed)
        {
            if (text.StartJob() is not { } job) continue;
            anyBlank |= text.Picture is null;
            Waiting.Add(job);
            (job.IsQuick ? Quick : Slow).Enqueue(job);
        }
        Changed.Clear();
        return anyBlank;
    }

    private static void CallWorkers(int atLeast = 0)
    {
        var wanted = Math.Clamp(Slow.Count + Quick.Count / JobsForWorker, atLeast, MostWorkers);
        for (var count = Volatile.Read(ref workers); count < wanted; count++)
        {
            Interlocked.Increment(ref workers);
            ThreadPool.UnsafeQueueUserWorkItem(static _ => Drain(), null);
        }
    }

    /// <summary>A job that slips in while the last worker leaves gets a new one in the next frame.</summary>
    private static void Drain()
    {
        while (Slow.TryDequeue(out var job) || Quick.TryDequeue(out job)) job.Run();
        Interlocked.Decrement(ref workers);
    }

    private static int Deliver(int pixels)
    {
        var kept = 0;
        for (var i = 0; i < Waiting.Count; i++)
        {
            var job = Waiting[i];
            if (pixels > 0 && job.IsDone) pixels -= HandOver(job);
            else Waiting[kept++] = job;
        }
        Waiting.RemoveRange(kept, Waiting.Count - kept);
        return pixels;
    }

    /// <returns>The number of pixels that are new to the atlas.</returns>
    private static int HandOver(TextJob job)
    {
        var isTaken = job.Text.Finish(job);
        if (job.Picture is not { } picture) return 0;
        if (!isTaken) Pictures.Release(picture);
        if (!isTaken || picture.WasShown) return 0;
        picture.WasShown = true;
        return picture.PixelCount;
    }
}
