using System.Collections.Concurrent;

namespace Tessaroon.Engine;

/// <summary>The way back from any thread: what is posted runs at the start of a later frame, in order.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<(IOwner Owner, Action Action)> Posted = [];
    private static int working;

    /// <summary>Whether work in the background or its answer is still on the way.</summary>
    public static bool IsBusy => Volatile.Read(ref working) > 0 || !Posted.IsEmpty;

    /// <summary>The action is dropped if its owner is gone by then. <see cref="Host.Current"/> owns what belongs to nobody else.</summary>
    public static void Post(IOwner owner, Action action) => Posted.Enqueue((owner, action));

    /// <summary>
    /// Does short work on the thread pool and hands the result over in a later frame. A failure is logged and gives the
    /// default.
    /// </summary>
    public static void Work<T>(IOwner owner, string what, Func<T> work, Action<T?> done)
    {
        Interlocked.Increment(ref working);
        ThreadPool.QueueUserWorkItem(_ =>
        {
            T? result = default;
            try
            {
                result = work();
            }
            catch (Exception exception)
            {
                EngineLog.Exception(what, exception);
            }
            Post(owner, () => done(result));
            Interlocked.Decrement(ref working);
        });
    }

    internal static void Run()
    {
        for (var count = Posted.Count; count > 0 && Posted.TryDequeue(out var posted); count--)
            if (posted.Owner.IsAlive) posted.Action.Raise();
    }

    internal static void Clear() => Posted.Clear();
}
