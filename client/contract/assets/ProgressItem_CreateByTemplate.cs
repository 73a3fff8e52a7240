namespace Tessaroon.Client;

/// <summary>Makes instances of templates under a hidden root, for about 30 ms in each frame.</summary>
public sealed class ProgressItem_CreateByTemplate : ProgressItemBase
{
    private const int MillisecondsInAFrame = 30;

    private static SceneObject? createGoRoot;

    private readonly Queue<(SceneObjectItem Entry, int Slot)> toCreate;
    private readonly int sumCount;

    public ProgressItem_CreateByTemplate(NeedCacheAssetItem[] items)
    {
        CreateSceneObjects = Array.ConvertAll(items, item => new SceneObjectItem(item, new SceneObject[item.UseCount]));
        toCreate = new(CreateSceneObjects.SelectMany(entry => entry.SceneObjects.Select((_, slot) => (entry, slot))));
        sumCount = toCreate.Count;
    }

    public SceneObjectItem[] CreateSceneObjects { get; private set; }

    private static Transform Root =>
        (createGoRoot.IsAlive ? createGoRoot : createGoRoot = new("CreateGoRoot") { Active = false }).Transform;

    protected override void start() { }

    protected override void work()
    {
        var budget = new StopwatchItem(MillisecondsInAFrame, start: true);
        while (!budget.CheckTimeOver() && toCreate.TryDequeue(out var next))
        {
            var wanted = next.Entry.NeedCacheAssetItem;
            var template = AssetManager.Instance.LoadOneAssetItem<SceneObject>(wanted.FileName, wanted.AssetType);
            next.Entry.SceneObjects[next.Slot] = EngineUtil.CreateObject(template ?? SceneObject.OffStage(wanted.FileName), Root)!;
        }
        setProgress(toCreate.Count == 0 ? ProgressMaxValue : 1 - (float)toCreate.Count / sumCount);
    }

    protected override void dispose() => CreateSceneObjects = [];

    /// <summary>What was asked for, and the instances as far as they are made.</summary>
    public sealed record SceneObjectItem(NeedCacheAssetItem NeedCacheAssetItem, SceneObject[] SceneObjects);
}
