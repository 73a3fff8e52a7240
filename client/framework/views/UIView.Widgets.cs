using System.Collections;

namespace Tessaroon.Client;

public partial class UIView
{
    private DelegateRoutine? RoutineHost => root.IsAlive ? root.GetOrAdd<DelegateRoutine>() : null;

    /// <summary>A button gets one more action; any other object gets this one in place of its last.</summary>
    public static void AddMouseClick(SceneObject target, Action action)
    {
        if (target.Get<Button>() is { } button) button.Clicked += action;
        else UIEventListener.Get(target).onClick = _ => action();
    }

    public static IEnumerator TimeoutEnumerator(Action action, float seconds)
    {
        yield return EngineUtil.GetOneSecondsWait(seconds);
        action();
    }

    /// <summary>It ends when the view is hidden.</summary>
    public Routine? StartRoutine(IEnumerator steps) => RoutineHost?.StartRoutine(steps);

    public void StopAllRoutines() => RoutineHost?.StopAllRoutines();

    /// <summary>The action is dropped when the view is hidden first.</summary>
    public Routine? SetTimeout(Action action, float seconds) => StartRoutine(TimeoutEnumerator(action, seconds));
}
