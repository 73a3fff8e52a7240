namespace Tessaroon.Client.Quenta;

/// <summary>A single instance that offers no way to replace it.</summary>
public abstract class Singleton<T> where T : class, new()
{
    public static T Instance => Client.Singleton<T>.Instance;
}
