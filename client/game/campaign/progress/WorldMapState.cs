namespace Tessaroon.Client;

/// <summary>What a world map shows.</summary>
public enum WorldMapState
{
    None = 0,
    WorldMap = 1,
    ChapterLevel = 2,
}
