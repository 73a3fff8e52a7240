namespace Tessaroon.Client;

/// <summary>Keeps track of all single instances, so that they end together and the next game in this process starts from nothing.</summary>
public static class Singletons
{
    private static readonly List<(object Instance, Action Forget)> Living = [];
    private static Host? watched;

    static Singletons() => ScenePlayer.Closed += EndAll;

    internal static Lock Gate { get; } = new();

    /// <summary>The instances of a class or interface that exist now, oldest first.</summary>
    public static List<T> FindAll<T>()
    {
        lock (Gate) return [.. Living.Select(entry => entry.Instance).OfType<T>()];
    }

    /// <summary>Calls when the host ends or a scene is left. For static state outside of singletons and host values.</summary>
    public static void AtEnd(Action forget) => Keep(forget, forget);

    internal static void Keep(object instance, Action forget)
    {
        lock (Gate)
        {
            if (watched != Host.Current)
            {
                watched = Host.Current;
                watched.Ended += EndAll;
            }

            Living.Add((instance, forget));
        }
    }

    internal static void Drop(object instance)
    {
        lock (Gate) Living.RemoveAll(entry => entry.Instance == instance);
    }

    private static void EndAll()
    {
        // While they are disposed they still find each other; any that this brings into being is forgotten with the rest.
        var disposables = FindAll<IDisposable>();
        for (var i = disposables.Count - 1; i >= 0; i--) Guarded.Raise(disposables[i].Dispose);
        lock (Gate)
        {
            while (Living is [.., var last])
            {
                Living.RemoveAt(Living.Count - 1);
                last.Forget.Raise();
            }
        }
    }
}
