namespace Tessaroon.Client;

/// <summary>Keeps its object clear of the cut-out at the top of the screen.</summary>
public sealed class DriftScreenTopHelper : ScreenEdges
{
    protected override void OnStart() => SetEdges(top: -Insets.Top, bottom: Transform.OffsetMin.Y);
}
