namespace Tessaroon.Client;

/// <summary>Hands actions from any thread to the main thread, and runs others on the thread pool, a few at a time.</summary>
public sealed class ThreadRun : SingletonComponent<ThreadRun>
{
    public const int maxThreads = 3;

    private static readonly TaskFactory Pool =
        new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, maxThreads).ConcurrentScheduler);

    public static ThreadRun Current => Instance;

    public static void Initialize() => _ = Instance;

    /// <param name="time">Seconds of game time to wait, counted from the next frame.</param>
    [Uncalled]
    public static void QueueOnMainThread(Action<object?> action, object? param, float time = 0) =>
        MainThread.Post(Host.Current, () =>
        {
            if (time == 0) action(param);
            else Current.CallLater(time, () => action(param));
        });

    /// <summary>Returns at once; beyond <see cref="maxThreads"/> running actions, this one waits its turn.</summary>
    [Uncalled]
    public static Task RunAsync(Action action) =>
        Pool.StartNew(() => Guarded.Each(action, 0, static (each, _) => each(), static exception => Log.Error("异步执行出错：" + exception)));
}
