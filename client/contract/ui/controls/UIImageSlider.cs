namespace Tessaroon.Client;

/// <summary>A bar that shows a share by its own width.</summary>
public sealed class UIImageSlider : Component
{
    public float MinWidth { get; set; }
    public float MaxWidth { get; set; }

    public void SetData(float value) =>
        Transform.Width = Math.Max(Math.Min(MaxWidth * (float.IsNaN(value) ? 0 : value), MaxWidth), MinWidth);
}
