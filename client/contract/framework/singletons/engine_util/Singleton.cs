namespace Tessaroon.Client.engine_util;

/// <summary>A single component that is never made on demand: it is there from its waking to its end.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    public static T? Instance { get; private set; }

    protected override void OnAwake() => Instance = (T)this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
