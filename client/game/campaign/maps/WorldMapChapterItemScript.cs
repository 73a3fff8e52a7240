namespace Tessaroon.Client;

/// <summary>A slot of the second or third map, which keeps its <see cref="WorldMapChapterItem"/> up to date by itself.</summary>
public sealed class WorldMapChapterItemScript : Component
{
    private const int RefreshFrames = 60;

    public WorldMapChapterItem Item => field ??= new(SceneObject);

    protected override void OnFrame()
    {
        if (Time.FrameCount % RefreshFrames == 0) Item.Refresh();
    }
}
