namespace Tessaroon.Engine;

/// <summary>Fades its object and all below it, and can let the pointer pass through them.</summary>
public sealed class CanvasGroup : Component, IDrawScope
{
    public float Alpha { get; set; } = 1;
    public bool Touchable { get; set; } = true;
}
