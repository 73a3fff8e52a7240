using System.Collections;

namespace Tessaroon.Client;

public static partial class EngineUtil
{
    private static readonly Dictionary<float, Wait> SecondsWaits = [];

    /// <summary>A count of 1 is the end of this frame, 0 is at once. Dropped when the component stops running.</summary>
    public static void DelayFrameCall(int frames, Component? owner, Action? action)
    {
        if (owner is { IsDestroyed: false, SceneObject.ActiveInHierarchy: true })
            owner.StartRoutine(After(GetEndOfFrameWait(), frames, action));
    }

    /// <summary>Dropped when the component stops running.</summary>
    public static Routine? DelayTimeCall(float seconds, Component? owner, Action? action) =>
        owner is { IsDestroyed: false, SceneObject.Active: true } ? owner.StartRoutine(After(GetOneSecondsWait(seconds), 1, action)) : null;

    /// <summary>Outlives every window. What belongs to a view takes that view's <see cref="UIView.SetTimeout"/>.</summary>
    public static Routine? SetTimeOut(float seconds, Action? action) => DelayTimeCall(seconds, PersistentRootScript.Instance, action);

    public static void SetFrameOut(int frames, Action? action) => DelayFrameCall(frames, PersistentRootScript.Instance, action);

    public static Wait GetOneSecondsWait(float seconds) =>
        SecondsWaits.TryGetValue(seconds, out var wait) ? wait : SecondsWaits[seconds] = Wait.Seconds(seconds);

    public static Wait GetEndOfFrameWait() => Wait.EndOfFrame;

    private static IEnumerator After(Wait wait, int times, Action? action)
    {
        for (var i = 0; i < times; i++) yield return wait;
        EventHelper.Do(action);
    }
}
