namespace Tessaroon.Client;

/// <summary>The buildings that may stand on a plot.</summary>
public sealed class Window_ConstrustListScript
{
    /// <summary>The kind of the plot, and its id.</summary>
    public record struct Param(eBuildingGrid eBuildingGrid = default, int BuildingId = 0);
}
