namespace Tessaroon.Client;

/// <summary>The objects that wait for loads, in the order in which they began to.</summary>
public sealed class AsyncObjectQueue
{
    private readonly Queue<IAsyncObject> waiting = [];
    private readonly HashSet<IAsyncObject> listed = [];
    private readonly StopwatchItem budget = new(StopwatchUseType.TwoThirdOfTheFrame, start: false);

    public void AddAyncObject(IAsyncObject obj)
    {
        if (!listed.Add(obj)) return;
        waiting.Enqueue(obj);
        StayBusy();
    }

    [Uncalled]
    public void RemoveAyncObject(IAsyncObject obj) => listed.Remove(obj);

    public void UpdateWaitResources()
    {
        // Whoever is told may build a whole window in answer. The rest hear of it in the next frames.
        budget.ResetAndStart();
        for (var count = waiting.Count; count > 0 && !budget.CheckTimeOver(); count--)
        {
            var next = waiting.Dequeue();
            if (listed.Contains(next) && !next.UpdateforWait()) waiting.Enqueue(next);
            else listed.Remove(next);
        }

        if (waiting.Count > 0) StayBusy();
    }

    /// <summary>A load that is waited for counts as work on its way, so that tests and screenshots settle only after it.</summary>
    private static void StayBusy() => MainThread.Post(Host.Current, static () => { });
}
