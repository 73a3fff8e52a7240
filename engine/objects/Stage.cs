using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>All objects of the running game, and the lists of the components that take part in a frame.</summary>
public static class Stage
{
    private static readonly Queue<Component> Unstarted = [];
    private static readonly Queue<Action> Doomed = [];

    public static ReadOnlySpan<Transform> Roots => CollectionsMarshal.AsSpan(RootList);

    /// <summary>How many objects are on the stage, active or not. It walks the tree: for tests and developer keys.</summary>
    public static int ObjectCount => RootList.Sum(Count);

    internal static List<Transform> RootList { get; } = [];
    internal static StepList Fixed { get; } = new(Steps.OnFixedStep);
    internal static StepList Frame { get; } = new(Steps.OnFrame);
    internal static StepList Late { get; } = new(Steps.OnLateFrame);

    /// <summary>The first active object of that name; a slash path goes on below it.</summary>
    public static SceneObject? Find(string path)
    {
        var parts = path.Split('/', 2);
        var top = Find(each => each.Name == parts[0] && (parts.Length == 1 || each.Find(parts[1]) is not null));
        return parts.Length == 1 ? top : top?.Find(parts[1]);
    }

    /// <summary>The first active object that matches, depth first.</summary>
    public static SceneObject? Find(Predicate<SceneObject> match)
    {
        foreach (var root in Roots)
            if ((Matches(root.SceneObject) ? root.SceneObject : root.SceneObject.Search(Matches)) is { } found) return found;
        return null;

        bool Matches(SceneObject each) => each.ActiveInHierarchy && match(each);
    }

    /// <summary>All components of a class or interface on active objects.</summary>
    public static List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            if (root.SceneObject.Active) root.SceneObject.GetAllBelow(into: found);
        return found;
    }

    internal static void AddRoot(Transform root) => RootList.Add(root);

    internal static void Enlist(Component component)
    {
        if (!component.Has(Steps.OnStart)) component.HasStarted = true;
        if (!component.HasStarted) Unstarted.Enqueue(component);
        Fixed.Add(component);
        Frame.Add(component);
        Late.Add(component);
    }

    internal static void StartNewcomers()
    {
        while (Unstarted.TryDequeue(out var component))
        {
            if (component.HasStarted || !component.IsRunning) continue;
            component.HasStarted = true;
            component.Run(Steps.OnStart);
        }
    }

    internal static void DestroyLater(Action destroy) => Doomed.Enqueue(destroy);

    internal static void DestroyDoomed()
    {
        while (Doomed.TryDequeue(out var destroy)) destroy();
    }

    internal static void Clear()
    {
        foreach (var root in RootList.ToArray()) root.SceneObject.DestroyNow();
        DestroyDoomed();
        RootList.Clear();
        Unstarted.Clear();
        Fixed.Clear();
        Frame.Clear();
        Late.Clear();
    }

    private static int Count(Transform top) => 1 + top.Children.ToArray().Sum(Count);
}
