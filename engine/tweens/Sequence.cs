namespace Tessaroon.Engine;

/// <summary>Tweens, waits and calls on one line of time. When it has finished, whatever is added plays on from there.</summary>
public sealed class Sequence(IOwner owner) : Tween(owner, 0)
{
    private readonly List<(double Start, Tween Tween)> steps = [];
    private double position, lastStart;

    /// <summary>Plays a tween after all that is there. Give it its delay and passes first.</summary>
    public Sequence Append(Tween tween) => Add(Seconds, tween);

    /// <summary>Plays a tween together with the one added last.</summary>
    public Sequence Join(Tween tween) => Add(IsFinished ? Seconds : lastStart, tween);

    public Sequence Wait(float seconds) => Append(new Interval(Owner, seconds));

    public Sequence Call(Action action) => Append(new Interval(Owner, 0).Then(action));

    internal override void KillOf(IOwner owner)
    {
        base.KillOf(owner);
        foreach (var (_, tween) in steps) tween.KillOf(owner);
    }

    private protected override void Apply(double time)
    {
        var backwards = time < position;
        position = time;
        if (backwards)
        {
            // Last first, so that of two tweens on one value the earlier has the last word.
            for (var i = steps.Count - 1; i >= 0; i--) steps[i].Tween.Seek(time - steps[i].Start);
            return;
        }

        for (var i = 0; i < steps.Count; i++) steps[i].Tween.Seek(time - steps[i].Start);
    }

    private protected override void Rewind() => Apply(-1);

    private Sequence Add(double start, Tween tween)
    {
        if (tween.Parent is not null || tween == this) throw new InvalidOperationException("A tween can stand in one sequence only");

        // A bar that is fed for hours must not keep all that it has ever played.
        if (IsFinished && !Repeats) steps.Clear();
        tween.Parent = this;
        steps.Add((start, tween));
        lastStart = start;
        Seconds = (float)Math.Max(Seconds, start + tween.Length);
        Reopen();
        return this;
    }

    private sealed class Interval(IOwner owner, float seconds) : Tween(owner, seconds)
    {
        private protected override void Apply(double time) { }
    }
}
