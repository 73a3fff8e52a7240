namespace Tessaroon.Client;

/// <summary>Names the pool that an instance belongs to, and tells it when the instance is destroyed.</summary>
public sealed class ObjectID : Component
{
    public int ID { get; set; } = -1;
    public string PoolName { get; set; } = "";

    [Uncalled]
    public void SetID(int id) => ID = id;

    [Uncalled]
    public int GetID() => ID;

    // By id and not by name: a new pool may have taken the name while this instance waited for its end.
    protected override void OnDestroy() => PoolManager.instance?.PoolOf(this)?.UnSpawnByDestroy(SceneObject);
}
