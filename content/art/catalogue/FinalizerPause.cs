using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// Keeps finalizers from running until it is disposed. The kits leave their many small shapes to the collector, and SkiaSharp 2 and 3
/// let it free one while a native call still read it, so whoever draws on several threads holds a pause. Version 4 should not need it, but
/// such a crash is rare and no test can find it: the pause goes once all has been painted some dozens of times without it.
/// </summary>
public sealed class FinalizerPause : IDisposable
{
    private static readonly Lock Gate = new();
    private static readonly HashSet<FinalizerPause> Holders = [];
    private static TaskCompletionSource ended = new();

    /// <summary>Pauses may overlap: the first occupies the finalizer thread, the last sets it free.</summary>
    public FinalizerPause()
    {
        lock (Gate)
        {
            Holders.Add(this);
            if (Holders.Count > 1) return;

            var begun = new TaskCompletionSource();
            ended = new();
            Abandon(begun, ended.Task);
            do GC.Collect();
            while (!begun.Task.Wait(100));
        }
    }

    public void Dispose()
    {
        lock (Gate)
            if (Holders.Remove(this) && Holders.Count == 0) ended.SetResult();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Abandon(TaskCompletionSource begun, Task ended) => _ = new Blocker(begun, ended);

    private sealed class Blocker(TaskCompletionSource begun, Task ended)
    {
        ~Blocker()
        {
            begun.SetResult();
            ended.Wait();
        }
    }
}
