namespace Tessaroon.Client;

/// <summary>Where a world map opens. Each map has data of its own type, with these members.</summary>
public interface IMapOpening
{
    WorldMapState WorldMapState { get; }
    int ChapterId { get; }
    bool IsEffect { get; }
}
