namespace Tessaroon.Engine;

/// <summary>A component whose settings bear on layout, and which asks for a rebuild when they change.</summary>
public abstract class LayoutComponent : Component
{
    protected override void OnEnable() => Layout.MarkDirty(Transform);

    protected override void OnDisable() => Layout.MarkDirty(Transform);

    protected override void OnParentChanged() => Layout.MarkDirty(Transform);

    private protected void Set<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        if (IsRunning) Layout.MarkDirty(Transform);
    }
}
