namespace Tessaroon.Engine;

/// <summary>Settles the sizes and places that layouts decide: once a frame, and only where something has changed.</summary>
public static class Layout
{
    private const int MostRounds = 16;

    /// <summary>Less than this is rounding, which must not start another round.</summary>
    private const float Tolerance = 0.001f;

    private static readonly HashSet<Transform> Dirty = [];
    private static readonly HashSet<Transform> Waiting = [];
    private static readonly List<(int Depth, Transform Top)> Round = [];
    private static Transform? rebuilding;
    private static bool hasReportedLoop;

    /// <summary>What this object would like to measure has changed.</summary>
    public static void MarkDirty(Transform? transform)
    {
        if (transform is { SceneObject.ActiveInHierarchy: true }) Dirty.Add(transform);
    }

    /// <summary>On return all on, below and around this object has its final size and place, even while it is switched off.</summary>
    public static void RebuildNow(Transform transform)
    {
        MarkAll(transform);
        RebuildAllNow();
    }

    /// <summary>Does at once what would be done before this frame is drawn. Inside a rebuild it leaves that to the one that runs.</summary>
    public static void RebuildAllNow()
    {
        if (rebuilding is not null) return;
        for (var round = 0; Dirty.Count > 0; round++)
        {
            if (round == MostRounds)
            {
                if (!hasReportedLoop) EngineLog.Error($"The layout of {Dirty.First()} keeps changing itself and was left as it is");
                hasReportedLoop = true;
                Dirty.Clear();
                return;
            }

            RunRound();
        }
    }

    /// <summary>A rectangle has changed, which is no news if the rebuild of its own tree did it.</summary>
    internal static void MarkReshaped(Transform transform)
    {
        if (rebuilding is null || TopOf(transform) != rebuilding) MarkDirty(transform);
    }

    internal static void Update() => RebuildAllNow();

    internal static void Reset()
    {
        Dirty.Clear();
        hasReportedLoop = false;
    }

    private static void MarkAll(Transform transform)
    {
        Dirty.Add(transform);
        foreach (var child in transform.Children)
            if (child.SceneObject.Active) MarkAll(child);
    }

    /// <summary>Outermost first, because an inner tree may take its room from an outer one.</summary>
    private static void RunRound()
    {
        foreach (var transform in Dirty)
        {
            if (transform.IsDestroyed) continue;
            Enlist(TopOf(transform));

            // It may have been a member until now.
            if (transform.Parent is { } parent && new LayoutParts(transform).IsIgnored) Enlist(TopOf(parent));
        }

        Dirty.Clear();
        Waiting.Clear();
        Round.Sort(static (a, b) => a.Depth - b.Depth);
        foreach (var (_, top) in Round) Rebuild(top);
        Round.Clear();
    }

    private static void Enlist(Transform top)
    {
        if (!Waiting.Add(top) || !new LayoutParts(top).DecidesAnything) return;
        var depth = 0;
        for (var above = top.Parent; above is not null; above = above.Parent) depth++;
        Round.Add((depth, top));
    }

    /// <summary>The outermost of the groups that hold one another and this object.</summary>
    private static Transform TopOf(Transform transform)
    {
        while (transform.SceneObject.Active && transform.Parent is { } parent
            && parent.SceneObject.Get<LayoutGroup>() is { Enabled: true }
            && transform.SceneObject.Get<LayoutItem>() is not { Enabled: true, Ignore: true })
        {
            transform = parent;
        }
        return transform;
    }

    private static void Rebuild(Transform top)
    {
        if (top.IsDestroyed) return;
        rebuilding = top;
        Dirty.Remove(top);
        try
        {
            var parts = new LayoutParts(top);
            Settle(parts, Axis.Horizontal);
            Settle(parts, Axis.Vertical);
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"The layout of {top}", exception);
        }

        rebuilding = null;
    }

    private static void Settle(in LayoutParts top, Axis axis)
    {
        top.Group?.Measure(axis);
        var length = top.OwnLength(axis);
        if (MathF.Abs(length - top.Transform.Size[(int)axis]) > Tolerance) top.Transform.SetSize(axis, length);
        top.Group?.Arrange(axis);
    }
}
