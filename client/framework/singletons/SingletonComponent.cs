namespace Tessaroon.Client;

/// <summary>The component of its class that woke last. If there is none, one is made on an object of its own.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>, new()
{
    private static T? instance;

    public static T Instance => instance.IsAlive ? instance : new SceneObject(typeof(T).Name).Add<T>();

    protected override void OnAwake() => instance = (T)this;
}
