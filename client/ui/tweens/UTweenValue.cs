namespace Tessaroon.Client;

/// <summary>A tweener that takes one value from <see cref="from"/> to <see cref="to"/>, or the other way while it is reversed.</summary>
public abstract class UTweenValue<T> : UTweener where T : struct
{
    public T from;
    public T to;

    /// <summary>What moves; without one, its own object.</summary>
    public Transform? m_transform;

    protected Transform Target => m_transform ?? Transform;

    /// <summary>Whether the first value shows during the delay already.</summary>
    protected virtual bool ResetsAtOnce => true;

    public override void Play() => Play(ResetsAtOnce);

    public override void ResetToBeginning() => Apply(m_reverse ? to : from);

    public override void ResetToEnd() => Apply(m_reverse ? from : to);

    protected abstract T Between(T start, T end, float progress);

    protected abstract void Apply(T value);

    protected override void OnPlayStart() => ResetToBeginning();

    protected override void OnUpdate(float progress) => Apply(IsInverse() ? Between(to, from, progress) : Between(from, to, progress));
}
