namespace Tessaroon.Client;

/// <summary>A slot of the second or third map, which keeps its <see cref="WorldMapChapterItem"/> up to date by itself.</summary>
public sealed class WorldMapChapterItemScript : Component
{
    public WorldMapChapterItem Item => field ??= new(SceneObject);

    protected override void OnFrame()
    {
        if (RunTimer.ClocksAreDue) Item.Refresh();
    }
}
