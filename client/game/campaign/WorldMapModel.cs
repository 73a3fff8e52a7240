namespace Tessaroon.Client;

/// <summary>How far the player has come in the campaign.</summary>
public sealed class WorldMapModel : Singleton<WorldMapModel>
{
    [Placeholder] public bool IsCompleteS1 => false;
    [Placeholder] public bool IsCompleteS2 => false;
    [Placeholder] public bool IsCompleteS3 => false;
    [Placeholder] public bool IsCompleteS4 => false;
    [Placeholder] public int CurChapterId => 0;

    [Placeholder] public void SetWorldMapState(WorldMapState state) { }
}
