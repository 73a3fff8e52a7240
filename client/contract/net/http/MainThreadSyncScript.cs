namespace Tessaroon.Client;

/// <summary>Gives every <see cref="IMainThreadSync"/> its turn in each frame.</summary>
public sealed class MainThreadSyncScript : Component
{
    private static MainThreadSyncScript? instance;

    // Replaced and never changed, so that an item may come or go during its turn.
    private IMainThreadSync[] synchronizeList = [];

    public static MainThreadSyncScript? Instance => instance.IsAlive ? instance : null;

    public static void AddSynchronizeItem(IMainThreadSync item)
    {
        instance = Instance ?? new SceneObject("SynchronizeScript").Add<MainThreadSyncScript>();
        instance.synchronizeList = [.. instance.synchronizeList, item];
    }

    public static void RemoveSynchronizeItem(IMainThreadSync item) =>
        Instance?.synchronizeList = Array.FindAll(instance!.synchronizeList, each => each != item);

    protected override void OnFrame()
    {
        foreach (var item in synchronizeList) item.Synchronize();
    }

    protected override void OnDestroy()
    {
        foreach (var item in synchronizeList) EventHelper.Do(item.Dispose);
        synchronizeList = [];
    }
}
