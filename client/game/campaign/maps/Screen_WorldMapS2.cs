namespace Tessaroon.Client;

/// <summary>The second world map: the sand and the snow.</summary>
[Window(ScreenType.SELECT_GATE_S2, "WorldMap/Screen_WorldMapS2")]
public sealed class Screen_WorldMapS2() : WorldMapScreen(mapId: 2)
{
    protected override int m_MapListCount => 24;

    /// <summary>Where the map opens.</summary>
    public readonly record struct Param(WorldMapState WorldMapState, int ChapterId, bool IsEffect) : IMapOpening;
}
