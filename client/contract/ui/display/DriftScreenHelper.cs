namespace Tessaroon.Client;

/// <summary>Keeps its object clear of the cut-outs at the top and the bottom of the screen.</summary>
public sealed class DriftScreenHelper : ScreenEdges
{
    protected override void OnStart() => SetEdges(top: -Insets.Top, bottom: Insets.Bottom);
}
