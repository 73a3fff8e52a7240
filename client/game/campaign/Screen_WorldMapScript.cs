namespace Tessaroon.Client;

/// <summary>The world map of the first season.</summary>
public sealed class Screen_WorldMapScript : UIScreen
{
    /// <summary>Where the map opens.</summary>
    public readonly record struct Param(WorldMapState WorldMapState, int ChapterId, bool IsEffect);
}
