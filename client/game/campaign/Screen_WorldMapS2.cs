namespace Tessaroon.Client;

/// <summary>The world map of the second season.</summary>
public sealed class Screen_WorldMapS2 : UIScreen
{
    /// <summary>Where the map opens.</summary>
    public readonly record struct Param(WorldMapState WorldMapState, int ChapterId, bool IsEffect);
}
