namespace Tessaroon.Client;

/// <summary>How far the player has come in the campaign.</summary>
public sealed class WorldMapModel : Singleton<WorldMapModel>
{
    public bool IsCompleteS1 => false;
    public bool IsCompleteS2 => false;
    public bool IsCompleteS3 => false;
    public bool IsCompleteS4 => false;
    public int CurChapterId => 0;

    public void SetWorldMapState(WorldMapState state) { }
}
