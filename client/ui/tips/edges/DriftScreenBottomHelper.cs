namespace Tessaroon.Client;

/// <summary>Keeps its object clear of the cut-out at the bottom of the screen.</summary>
public sealed class DriftScreenBottomHelper : ScreenEdges
{
    public void UpdateDrift() => SetEdges(top: 0, bottom: Insets.Bottom);
}
