namespace Tessaroon.Client;

/// <summary>Named values that views bind to. They live as public members of the bind source, or of the model itself.</summary>
public class Model
{
    private readonly object bindSource;
    private Binder? binder;

    /// <param name="source">Its public fields give the first values.</param>
    public Model(object? source = null, object? bindSource = null)
    {
        this.bindSource = bindSource ?? this;
        if (source is not null) Inject(source);
    }

    protected Action? onChange { get; set; }

    private Binder Bindings => binder ??= new(bindSource, OnPropertyChange);

    public void Inject(object data)
    {
        foreach (var member in data.GetType().GetFields()) SetProperty(member.Name, member.GetValue(data));
    }

    public virtual void Bind(string property, object target, string setter) => Bindings.Bind(property, target, setter);

    public virtual void Bind(string property, object target, Action<object?> callback) => Bindings.Bind(property, target, callback);

    /// <param name="property">Without one, the target leaves all values.</param>
    public void UnBind(object target, string? property = null)
    {
        if (string.IsNullOrEmpty(property)) binder?.UnBind(target);
        else binder?.UnBind(target, property);
    }

    public void SetProperty(string property, object? value, bool forceRefresh = false)
    {
        if (binder?.SetProperty(property, value, forceRefresh) != true) new ModelProperty(bindSource, property).Set(value);
    }

    public virtual void Dispose()
    {
        binder?.Dispose();
        binder = null;
        onChange = null;
    }

    public void OnPropertyChange() => onChange?.Invoke();
}
