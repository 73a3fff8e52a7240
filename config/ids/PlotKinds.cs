namespace Tessaroon.Config;

/// <summary>What may stand on a plot: <c>spaceType</c> of a plot, <c>build</c> of a building type.</summary>
public static class PlotKinds
{
    public const int Hall = 0;
    public const int Resource = 1;
    public const int Storage = 2;
    public const int Watchtower = 3;
    public const int Other = 4;

    /// <summary>No plot has this kind, so such buildings come by conversion only.</summary>
    public const int None = 9;
}
