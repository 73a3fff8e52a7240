namespace Tessaroon.Client;

/// <summary>A toggle that says which one it is, so that one listener can serve a row of them.</summary>
public sealed class UIToggle : Toggle
{
    public int toggleId;
    public Action<UIToggle, bool>? onToggleChanged;

    protected override void OnAwake()
    {
        base.OnAwake();
        Changed += isOn => EventHelper.Do(onToggleChanged, this, isOn);
    }
}
