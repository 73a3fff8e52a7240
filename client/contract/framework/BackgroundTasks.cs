using System.Collections.Concurrent;

namespace Tessaroon.Client;

/// <summary>A thread of its own that works off actions one by one.</summary>
public sealed class BackgroundTasks : IDisposable
{
    private static readonly TimeSpan Rest = TimeSpan.FromMilliseconds(100);

    private readonly BlockingCollection<Action> queue = [];

    public BackgroundTasks() => SideThread.Start(nameof(BackgroundTasks), Work);

    public void Add(Action action) => queue.Add(action);

    /// <summary>The running action may finish; those that wait are dropped.</summary>
    public void Dispose() => queue.CompleteAdding();

    private void Work()
    {
        foreach (var action in queue.GetConsumingEnumerable().TakeWhile(_ => !queue.IsAddingCompleted))
        {
            action.Raise();
            Thread.Sleep(Rest);
        }
    }
}
