namespace Tessaroon.Engine;

/// <summary>Leads one value to a goal, out-quadratic unless told otherwise.</summary>
public sealed class ValueTween<T> : Tween
{
    private readonly Action<T> write;
    private readonly Func<T, T, float, T> mix;
    private readonly T to;
    private Func<T>? readStart;
    private T from = default!;
    private Ease ease = Ease.OutQuadratic;
    private float overshoot = Easing.UsualOvershoot;
    private Curve? curve;

    internal ValueTween(IOwner owner, Func<T> readStart, Action<T> write, T to, float seconds, Func<T, T, float, T> mix)
        : base(owner, seconds) =>
        (this.readStart, this.write, this.to, this.mix) = (readStart, write, to, mix);

    /// <summary>Starts from this value, which is written at once, so that no frame shows the old one.</summary>
    public ValueTween<T> From(T start)
    {
        from = start;
        readStart = null;
        if (!IsKilled) write(start);
        return this;
    }

    public ValueTween<T> Eased(Ease ease, float overshoot = Easing.UsualOvershoot)
    {
        this.ease = ease;
        this.overshoot = overshoot;
        curve = null;
        return this;
    }

    /// <summary>The curve maps the share of the time to the share of the way.</summary>
    public ValueTween<T> Eased(Curve curve)
    {
        this.curve = curve;
        return this;
    }

    private protected override void Apply(double time)
    {
        if (readStart is not null)
        {
            from = readStart();
            readStart = null;
        }
        var progress = time < -Slack ? 0f : 1;
        if (Seconds > 0) progress = (float)Math.Clamp(time / Seconds, 0, 1);
        var share = curve?.At(progress) ?? ease.At(progress, overshoot);
        write(share == 1 ? to : mix(from, to, share));
    }
}
