/*
 * Keeps the running routines in starting order, and drops finished ones in Sweep after each walk.
 */
using System.Collections;

namespace Tessaroon.Engine;

/// <summary>Steps all routines, oldest first.</summary>
internal static class Routines
{
    private static readonly List<Routine> Running = [];

    public static Routine? Start(Component owner, IEnumerator steps)
    {
        if (owner.IsDestroyed || !owner.SceneObject.ActiveInHierarchy)
        {
            EngineLog.Warning($"A routine cannot start on an inactive object: {owner}");
            return null;
        }

        var routine = new Routine(owner, steps);
        Running.Add(routine);
        // Runs up to the first yield at once, so the routine may already be done when the caller
        // gets it.
        routine.Poll(endOfFrame: false);
        return routine;
    }

    public static void Run(bool endOfFrame)
    {
        for (int i = 0, count = Running.Count; i < count; i++) Running[i].Poll(endOfFrame);
        Sweep();
    }

    public static void Clear()
    {
        Running.ForEach(routine => routine.Stop());
        Sweep();
    }

    private static void Sweep()
    {
        var kept = 0;
        // The count is read anew each time, because a finally block that Release runs may start a
        // routine, which is appended and must be kept.
        for (var i = 0; i < Running.Count; i++)
        {
            if (Running[i].IsDone) Running[i].Release();
            else Running[kept++] = Running[i];
        }
        Running.RemoveRange(kept, Running.Count - kept);
    }
}
