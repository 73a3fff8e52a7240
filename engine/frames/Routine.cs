using System.Collections;

namespace Tessaroon.Engine;

/// <summary>A method that runs across frames. It belongs to a component and ends with it.</summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> calls = [];
    private readonly Component owner;
    private readonly int epoch;
    private object? waitsFor;
    private double wakeAt;
    private int yieldedInFrame = -1;
    private bool stopped;

    internal Routine(Component owner, IEnumerator steps)
    {
        this.owner = owner;
        epoch = owner.RoutineEpoch;
        calls.Push(steps);
    }

    public bool IsDone => stopped || epoch != owner.RoutineEpoch;

    public void Stop() => stopped = true;

    /// <summary>Runs the pending <c>finally</c> blocks of a routine that was cut short.</summary>
    internal void Release()
    {
        while (calls.TryPop(out var call))
            if (call is IDisposable disposable) Guarded.Raise(disposable.Dispose);
    }

    /// <summary>Goes on if this is the moment that the routine waits for. A new one waits for nothing.</summary>
    internal void Poll(bool endOfFrame)
    {
        try
        {
            if (!IsDone && IsDue(endOfFrame)) Advance();
        }
        catch (Exception exception)
        {
            Stop();
            EngineLog.Exception($"A routine of {owner}", exception);
        }
    }

    private bool IsDue(bool endOfFrame)
    {
        if (endOfFrame || waitsFor == Wait.EndOfFrame) return endOfFrame && waitsFor == Wait.EndOfFrame;
        return yieldedInFrame != Time.FrameCount && waitsFor switch
        {
            Routine other => other.IsDone,
            Wait { Condition: { } condition } => condition(),
            Wait wait => Time.HasCome(wakeAt, ClockOf(wait)),
            _ => true,
        };
    }

    private void Advance()
    {
        while (!IsDone && calls.TryPeek(out var call))
        {
            if (!call.MoveNext())
            {
                calls.Pop();
            }
            else if (call.Current is IEnumerator nested)
            {
                calls.Push(nested);
            }
            else
            {
                waitsFor = call.Current;
                yieldedInFrame = Time.FrameCount;
                if (waitsFor is Wait wait) wakeAt = ClockOf(wait) + wait.Length;
                return;
            }
        }
        Stop();
    }

    private static double ClockOf(Wait wait) => wait.IsUnscaled ? Time.ExactUnscaled : Time.Exact;
}
