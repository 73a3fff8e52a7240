using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// Keeps finalizers from running until it is disposed. The kits leave their many small shapes to the collector, and SkiaSharp 2
/// lets it free one while a native call still reads it, so whoever draws on several threads holds a pause.
/// </summary>
public sealed class FinalizerPause : IDisposable
{
    private readonly TaskCompletionSource ended = new();

    public FinalizerPause()
    {
        var begun = new TaskCompletionSource();
        Abandon(begun, ended.Task);
        do GC.Collect();
        while (!begun.Task.Wait(100));
    }

    public void Dispose() => ended.TrySetResult();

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
