namespace Tessaroon.Client;

/// <summary>Hands out the one instance of a class that has no accessor of its own.</summary>
public static class SingletonProvider<T> where T : class, new()
{
    public static T Singleton => Singleton<T>.Instance;
}
