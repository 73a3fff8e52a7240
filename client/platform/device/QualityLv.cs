namespace Tessaroon.Client;

/// <summary>How much a device can take.</summary>
public enum QualityLv
{
    Low,
    Medium,
    High,
}
