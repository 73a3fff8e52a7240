namespace Tessaroon.Client;

// What the map screens remember between their visits.
public sealed partial class WorldMapModel
{
    /// <summary>The next map that opens goes to its current chapter, and not to where it was left.</summary>
    public bool IsMapSwitch;

    private readonly Vector2[] mapPoints = new Vector2[MapCount];

    /// <summary>The map whose screen was opened last.</summary>
    public int CurMapId { private get; set; } = 1;

    public WorldMapState CurWorldMapState { get; private set; } = WorldMapState.WorldMap;

    public void SetWorldMapState(WorldMapState state) => CurWorldMapState = state;

    /// <summary>The offset at which the overview of a map was left.</summary>
    public Vector2 PointOf(int mapId) => mapPoints[mapId - 1];

    public void SetPointOf(int mapId, Vector2 point) => mapPoints[mapId - 1] = point;

    private void ForgetView()
    {
        Array.Clear(mapPoints);
        CurMapId = 1;
        CurWorldMapState = WorldMapState.WorldMap;
        IsMapSwitch = false;
    }
}
