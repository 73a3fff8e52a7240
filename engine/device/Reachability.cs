namespace Tessaroon.Engine;

/// <summary>How the device is connected. A desktop knows no carrier.</summary>
public enum Reachability
{
    None,
    Carrier,
    LocalArea,
}
