namespace Tessaroon.Client;

/// <summary>The one instance of a class, made on first use on any thread. It ends with the host, and is disposed if it can be.</summary>
/// <remarks>A class with another base says <c>public static Foo Instance => Singleton&lt;Foo&gt;.Instance;</c>.</remarks>
public class Singleton<T> : IOwner where T : class, new()
{
    private static volatile T? instance;

    protected Singleton() { }

    public static T Instance => instance ?? Create();

    /// <summary>The instance, without making one.</summary>
    public static T? Existing => instance;

    public bool IsDestroyed { get; private set; }

    /// <summary>Replaces the instance with a new one.</summary>
    public static void Clear()
    {
        if (instance is { } old) Singletons.Drop(old);
        Forget();
        Create();
    }

    private static T Create()
    {
        lock (Singletons.Gate)
        {
            if (instance is { } madeMeanwhile) return madeMeanwhile;
            var made = new T();
            Singletons.Keep(made, Forget);
            return instance = made;
        }
    }

    private static void Forget()
    {
        if (instance is Singleton<T> owner) owner.IsDestroyed = true;
        instance = null;
    }
}
