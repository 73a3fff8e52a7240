namespace Tessaroon.Client;

/// <summary>One receiver of a bound value: a callback, or a member of the target.</summary>
public sealed class BindTarget : IDisposable
{
    private ModelProperty? targetProperty;
    private Action<object?>? callback;

    public BindTarget(object target, Action<object?> callback)
    {
        source = target;
        this.callback = callback;
    }

    public BindTarget(object target, string setter)
    {
        source = target;
        targetProperty = new(target, setter);
    }

    public object? source { get; private set; }

    /// <summary>
    /// Each constructor fills one of the two receivers, so one line acts and the other is skipped.
    /// After Dispose both are null and the call does nothing, which matters when a target is
    /// unbound while BindProperty still delivers from its copied list.
    /// </summary>
    public void Execute(object? value)
    {
        targetProperty?.Set(value);
        callback?.Invoke(value);
    }

    public void Dispose()
    {
        source = null;
        targetProperty = null;
        callback = null;
    }
}
