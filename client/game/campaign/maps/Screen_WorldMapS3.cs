namespace Tessaroon.Client;

/// <summary>The third world map: the bad dream.</summary>
[Window(ScreenType.SELECT_GATE_S3, "WorldMap/Screen_WorldMapS3")]
public sealed class Screen_WorldMapS3() : WorldMapScreen(mapId: 3)
{
    protected override int m_MapListCount => 30;
    protected override float South => 880;

    /// <summary>Where the map opens.</summary>
    public readonly record struct Param(WorldMapState WorldMapState, int ChapterId, bool IsEffect) : IMapOpening;
}
