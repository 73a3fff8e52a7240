/*
 * Keeps one BindProperty per bound name, made at the first binding and dropped with its last
 * target; SetProperty passes a value to it and then reports the change through onChange.
 */
namespace Tessaroon.Client;

/// <summary>The bindings of one model, by the name of the value.</summary>
public class Binder(object? source, Action? onChange)
{
    private readonly Dictionary<string, BindProperty> propertys = [];

    public virtual void Bind(string name, object target, string setter) => PropertyOf(name).Bind(target, setter);

    public void Bind(string name, object target, Action<object?> callback) => PropertyOf(name).Bind(target, callback);

    public virtual void UnBind(object target, string name)
    {
        // UnBind returns false once no target is left. Dropping the entry then makes SetProperty
        // return false, which tells Model to write the member itself.
        if (propertys.TryGetValue(name, out var property) && !property.UnBind(target)) propertys.Remove(name);
    }

    public virtual void UnBind(object target)
    {
        // The keys are copied because UnBind may remove entries during the loop.
        foreach (var name in propertys.Keys.ToArray()) UnBind(target, name);
    }

    /// <returns>Whether the name is bound.</returns>
    public bool SetProperty(string name, object? value, bool forceRefresh = false)
    {
        if (!propertys.TryGetValue(name, out var property)) return false;
        // Must be set before IsChange, which reads it; otherwise a forced refresh with an equal
        // value would be skipped.
        property.ForceReFresh = forceRefresh;
        // An equal value still returns true, as the name is bound, but neither the targets nor
        // onChange are called.
        if (!property.IsChange(value)) return true;
        property.Value = value;
        onChange?.Invoke();
        return true;
    }

    public void Dispose()
    {
        foreach (var property in propertys.Values) property.Dispose();
        propertys.Clear();
        source = null;
        onChange = null;
    }

    private BindProperty PropertyOf(string name) =>
        propertys.TryGetValue(name, out var found) ? found : propertys[name] = new(source, name);
}
