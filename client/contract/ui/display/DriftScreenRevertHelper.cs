namespace Tessaroon.Client;

/// <summary>Lets its object reach up into the cut-out that its layer keeps clear of.</summary>
public sealed class DriftScreenRevertHelper : ScreenEdges
{
    public void UpdateDrift() => SetEdges(top: Insets.Top, bottom: 0);
}
