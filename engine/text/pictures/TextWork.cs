using System.Diagnostics;

namespace Tessaroon.Engine;

/// <summary>Brings changed texts their pictures just before a frame is drawn. What it has no time for is left to other threads.</summary>
internal static class TextWork
{
    /// <summary>Seconds a frame. A text that shows nothing yet gets more: a longer frame is noticed less than late letters.</summary>
    private const double Budget = 0.001, BudgetForBlanks = 0.010;

    private static readonly List<Text> Changed = [];
    private static readonly List<TextJob> Waiting = [];

    /// <summary>Delivered jobs are used again, so that a list whose texts change while it scrolls allocates nothing.</summary>
    private static readonly Stack<TextJob> Spare = [];

    public static TextPictures Pictures { get; private set; } = new();

    public static void Add(Text text) => Changed.Add(text);

    public static TextJob SpareJob() => Spare.TryPop(out var job) ? job : new();

    /// <summary>No frame waits for it, and no text takes its picture: that joins the unused ones.</summary>
    public static void AddAhead(TextJob job)
    {
        Waiting.Add(job);
        TextWorkers.Add(job, isQuick: false);
        StayBusy();
    }

    /// <summary>Lets <see cref="MainThread.IsBusy"/> tell that the next frame will look different.</summary>
    public static void StayBusy() => MainThread.Post(Host.Current, static () => { });

    public static void Update()
    {
        if (Changed.Count == 0 && Waiting.Count == 0) return;
        var start = Stopwatch.GetTimestamp();
        Deliver();

        var firstNew = Waiting.Count;
        var hasBlanks = StartJobs();
        var budget = hasBlanks ? BudgetForBlanks : Budget;
        for (var next = firstNew; next < Waiting.Count && Stopwatch.GetElapsedTime(start).TotalSeconds < budget;)
        {
            if (Waiting[next].IsDone)
            {
                next++;
                continue;
            }

            var job = TextWorkers.TakeQuick();
            job?.Run();
            if (job is null && !hasBlanks) break;

            // Finding pictures that are there already, as for a window that opens again, is quicker than waiting for help.
            if (hasBlanks && job is not { HasRendered: false }) TextWorkers.Call(isHelping: true);
            if (job is null) Thread.SpinWait(20);
        }

        Deliver();
        if (Waiting.Count > 0 || Changed.Count > 0) StayBusy();
    }

    public static void Reset()
    {
        TextWorkers.Clear();
        Changed.Clear();
        Waiting.Clear();
        Spare.Clear();
        Pictures = new();
        Fonts.Language = "";
        Markup.Reset();
    }

    /// <returns>Whether a text without a picture is among them.</returns>
    private static bool StartJobs()
    {
        var anyBlank = false;
        foreach (var text in Changed)
        {
            if (text.StartJob() is not { } job) continue;
            anyBlank |= text.Picture is null;
            Waiting.Add(job);
            TextWorkers.Add(job, job.IsQuick);
        }
        Changed.Clear();
        return anyBlank;
    }

    private static void Deliver()
    {
        var kept = 0;
        for (var i = 0; i < Waiting.Count; i++)
        {
            var job = Waiting[i];
            if (!job.IsDone)
            {
                Waiting[kept++] = job;
                continue;
            }

            if (!job.Text.Finish(job) && job.Picture is { } unwanted) Pictures.Release(unwanted);
            job.Forget();
            Spare.Push(job);
        }
        Waiting.RemoveRange(kept, Waiting.Count - kept);
    }
}
