using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// Keeps finalizers from running until it is disposed. The kits leave their many small shapes to the collector, and SkiaSharp 2
/// lets it free one while a native call still reads it, so whoever draws on several threads holds a pause. Keeping each shape alive
/// by hand would do too, but only if no kit ever forgot one, and a forgotten one shows as a rare crash that no test can find.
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
