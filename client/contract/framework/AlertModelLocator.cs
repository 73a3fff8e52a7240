namespace Tessaroon.Client;

/// <summary>Remembers on this device which alerts are switched on. One that was never switched is on.</summary>
public sealed class AlertModelLocator : ModelStoreable
{
    private static readonly HostValues Values = new();

    private AlertModelLocator() : base("alertModel", alertMap)
    {
    }

    public static AlertModelLocator Singleton => Made ??= new();

    private static AlertModelLocator? Made { get => Values.Get<AlertModelLocator?>(null); set => Values.Set(value); }

    private static Dictionary<string, bool> alertMap => Singleton<Dictionary<string, bool>>.Instance;

    public static void Reset() => Made = null;

    public override void Bind(string property, object target, Action<object?> callback)
    {
        alertMap.TryAdd(property, true);
        base.Bind(property, target, callback);
    }

    public bool getState(int alertID) => alertMap.GetValueOrDefault($"{alertID}", true);

    public void changeState(int alertID, bool state) => Switch($"{alertID}", state);

    public override void Load(IDictionary<string, object?> data)
    {
        foreach (var (key, value) in data)
            if (value is bool state) Switch(key, state);
    }

    public override void Save(IDictionary<string, object?> data)
    {
        foreach (var (key, state) in alertMap) data[key] = state;
    }

    private void Switch(string key, bool state)
    {
        SetProperty(key, state);
        alertMap[key] = state;
    }
}
