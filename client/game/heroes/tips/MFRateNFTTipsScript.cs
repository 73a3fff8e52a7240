namespace Tessaroon.Client;

/// <summary>Explains a hero's MF rate.</summary>
public sealed class MFRateNFTTipsScript : Component
{
    [Placeholder] public void SetText(Vector2 point) { }
}
