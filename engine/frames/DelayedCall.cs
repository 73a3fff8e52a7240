/*
 * Holds one action and its due time in game seconds, which DelayedCalls polls each frame until it
 * has ended or its owner is gone.
 */
namespace Tessaroon.Engine;

/// <summary>A call that is still to come, once or again and again.</summary>
public sealed class DelayedCall
{
    private readonly float repeatEvery;
    private readonly int askedInFrame = Time.FrameCount;
    private double due;
    private bool ended;

    internal DelayedCall(IOwner owner, float seconds, Action action, float repeatEvery)
    {
        Owner = owner;
        Action = action;
        this.repeatEvery = repeatEvery;
        due = Time.Exact + seconds;
    }

    public bool IsPending => !ended && Owner.IsAlive;

    internal IOwner Owner { get; }
    internal Action Action { get; }

    public void Cancel() => ended = true;

    internal void Poll()
    {
        if (!IsPending || askedInFrame == Time.FrameCount || !Time.HasCome(due, Time.Exact)) return;
        // Decided before the action runs, so that a Cancel from inside a repeating action lasts.
        ended = repeatEvery <= 0;
        due = Math.Max(due + repeatEvery, Time.Exact);
        Action.Raise();
    }
}
