namespace Tessaroon.Engine;

/// <summary>A change over time. It plays from the moment that it is made, and ends silently with its owner.</summary>
public abstract class Tween
{
    public const int Endless = int.MaxValue;

    /// <summary>Forgives the rounding of summed frames.</summary>
    private protected const double Slack = 1e-5;

    private double elapsed;
    private float delay;
    private int passes = 1, pass;
    private bool yoyo, unscaled, begun;

    private protected Tween(IOwner owner, float seconds)
    {
        Owner = owner;
        Seconds = seconds > 0 ? seconds : 0;
        Tweens.Enlist(this);
    }

    /// <summary>After the last value is written. Not for a tween that was killed or has lost its owner.</summary>
    public event Action? Finished;

    public IOwner Owner { get; }

    /// <summary>The length of one pass.</summary>
    public float Seconds { get; private protected set; }

    public bool IsFinished { get; private set; }
    public bool IsKilled { get => field || Owner.IsDestroyed || Parent is { IsKilled: true }; private set; }
    public bool IsPlaying => !IsFinished && !IsKilled;

    internal Sequence? Parent { get; set; }
    internal bool IsListed { get; set; }

    /// <summary>From the start to the end of the last pass.</summary>
    internal double Length => passes == Endless ? double.PositiveInfinity : delay + (double)Seconds * passes;

    private protected bool Repeats => passes > 1;

    /// <summary>Waits once before the first pass. The start value is read when the wait is over.</summary>
    public Tween After(float seconds)
    {
        delay = Math.Max(seconds, 0);
        return this;
    }

    /// <summary>Plays so many passes in all; with <paramref name="yoyo"/> every second one runs backwards.</summary>
    public Tween Repeat(int passes = Endless, bool yoyo = false)
    {
        this.passes = Math.Max(passes, 1);
        this.yoyo = yoyo;
        return this;
    }

    /// <summary>Ignores <see cref="Time.Scale"/>. Inside a sequence, the sequence decides.</summary>
    public Tween Unscaled()
    {
        unscaled = true;
        return this;
    }

    public Tween Then(Action finished)
    {
        Finished += finished;
        return this;
    }

    /// <summary>Leaves the value where it is, for good.</summary>
    public void Kill() => IsKilled = true;

    internal virtual void KillOf(IOwner owner)
    {
        if (Owner == owner || (Owner as Transform)?.SceneObject == owner || (Owner as Component)?.SceneObject == owner) Kill();
    }

    internal void Advance()
    {
        elapsed = Math.Min(elapsed + (unscaled ? Time.UnscaledDelta : Time.Delta), Length);
        Seek(elapsed);
    }

    /// <summary>Shows the state at a time from the start, which may lie before the one shown last.</summary>
    internal void Seek(double time)
    {
        var ends = time >= Length - Slack;
        if (IsKilled || (ends && IsFinished) || (!begun && time < delay - Slack)) return;
        IsFinished = false;
        try
        {
            Show(time - delay, ends);
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"A tween of {Owner}", exception);
            Kill();
        }

        // A sequence may have grown in one of its calls.
        if (IsKilled || !ends || time < Length - Slack) return;
        IsFinished = true;
        Finished.Raise();
    }

    /// <summary>Shows a time within one pass. It is negative when the tween has to stand as before its start.</summary>
    private protected abstract void Apply(double time);

    /// <summary>Before each pass but the first that runs forwards.</summary>
    private protected virtual void Rewind() { }

    private protected void Reopen()
    {
        IsFinished = false;
        Tweens.Enlist(this);
    }

    private void Show(double time, bool ends)
    {
        begun = true;
        var now = Seconds > 0 ? (int)Math.Clamp((time + Slack) / Seconds, 0, passes - 1) : 0;
        if (ends) now = passes - 1;
        if (now > pass)
        {
            Apply(RunsBack(pass) ? 0 : Seconds);
            if (IsKilled) return;
            if (!RunsBack(now)) Rewind();
        }

        pass = now;
        var within = ends ? Seconds : time - now * (double)Seconds;
        Apply(RunsBack(now) ? Seconds - within : within);
    }

    private bool RunsBack(int number) => yoyo && number % 2 == 1;
}
