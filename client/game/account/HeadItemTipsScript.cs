namespace Tessaroon.Client;

/// <summary>Describes a decoration of the avatar.</summary>
public sealed class HeadItemTipsScript : Component
{
    [Placeholder] public void InitTipUI(int sn, Vector2 point) { }
}
