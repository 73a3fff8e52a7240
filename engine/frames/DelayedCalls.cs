namespace Tessaroon.Engine;

/// <summary>Calls after some seconds of game time, never in the frame that asked, and not once the owner is gone.</summary>
public static class DelayedCalls
{
    private static readonly List<DelayedCall> Pending = [];

    public static DelayedCall Add(IOwner owner, float seconds, Action action, float repeatEvery = 0)
    {
        var call = new DelayedCall(owner, seconds, action, repeatEvery);
        Pending.Add(call);
        return call;
    }

    /// <summary>Cancels the owner's calls of the given method, or all of its calls.</summary>
    public static void Cancel(IOwner owner, Action? action = null)
    {
        foreach (var call in Pending)
            if (call.Owner == owner && (action is null || call.Action == action)) call.Cancel();
    }

    internal static void Run()
    {
        for (int i = 0, count = Pending.Count; i < count; i++) Pending[i].Poll();
        Pending.RemoveAll(static call => !call.IsPending);
    }

    internal static void Clear() => Pending.Clear();
}
