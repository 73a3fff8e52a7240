namespace Tessaroon.Client;

/// <summary>Returns its parent to the pool a fixed time after it was shown.</summary>
public sealed class EffectAnimation : Component
{
    public float DestroyTime;

    public void DestroyObj() => PoolInstantiater.UnSpawn(true, Transform.Parent?.SceneObject);

    protected override void OnEnable()
    {
        // The time of an earlier showing must not end this one.
        CancelCalls();
        CallLater(DestroyTime, DestroyObj);
    }
}
