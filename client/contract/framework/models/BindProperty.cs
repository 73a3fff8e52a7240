namespace Tessaroon.Client;

/// <summary>A member whose new values are handed to all targets that are bound to it, in the order of binding.</summary>
public sealed class BindProperty(object? source, string name) : ModelProperty(source, name), IDisposable
{
    private readonly OrderedDictionary<object, BindTarget> targets = [];

    /// <summary>Delivers a value even if it equals the last.</summary>
    public bool ForceReFresh { get; set; }

    /// <summary>The last value that was set here.</summary>
    public object? Value
    {
        get;
        set
        {
            if (!IsChange(value)) return;
            Set(value);
            field = value;
            foreach (var target in targets.Values.ToArray()) target.Execute(value);
        }
    }

    /// <summary>The target gets the present value at once. One that is bound already keeps its first receiver.</summary>
    public void Bind(object target, Action<object?> callback) => Bind(target, new BindTarget(target, callback));

    /// <inheritdoc cref="Bind(object, Action{object?})"/>
    public void Bind(object target, string setter) => Bind(target, new BindTarget(target, setter));

    /// <returns>Whether any target is left.</returns>
    public bool UnBind(object target)
    {
        if (targets.Remove(target, out var entry)) entry.Dispose();
        return targets.Count > 0;
    }

    public bool IsChange(object? value) => ForceReFresh || Value is null || !Value.Equals(value);

    public void FixBind(object target, object? value) => targets.GetValueOrDefault(target)?.Execute(value);

    public void Dispose()
    {
        foreach (var target in targets.Values) target.Dispose();
        targets.Clear();
    }

    private void Bind(object target, BindTarget entry)
    {
        targets.TryAdd(target, entry);
        FixBind(target, Get());
    }
}
