using System.Collections;

namespace Tessaroon.Client;

public partial class UIView
{
    private DelegateRoutine? RoutineHost => root.IsAlive ? root.GetOrAdd<DelegateRoutine>() : null;

    public static void SetChildIndex(SceneObject child, int index) => child.Transform.SiblingIndex = index;

    public static int GetChildIndex(SceneObject child) => child.Transform.SiblingIndex;

    /// <summary>A button gets one more action; any other object gets this one in place of its last.</summary>
    public static void AddMouseClick(SceneObject target, Action action)
    {
        if (target.Get<Button>() is { } button) button.Clicked += action;
        else UIEventListener.Get(target).onClick = _ => action();
    }

    public static void RemoveMouseClick(SceneObject target)
    {
        if (target.Get<Button>() is { } button) button.ClearListeners();
        else target.Get<UIEventListener>()?.onClick = null;
    }

    public static IEnumerator TimeoutEnumerator(Action action, float seconds)
    {
        yield return EngineUtil.GetOneSecondsWait(seconds);
        action();
    }

    /// <summary>By key in the skin, else by name or path below the start or the root.</summary>
    public SceneObject? FindChild(string name, SceneObject? start = null) =>
        skin?.GetSceneObject(name) ?? SceneObjectUtil.FindChild(start ?? root, name);

    public T? FindChildComponent<T>(string name, SceneObject? start = null) where T : class =>
        skin?.FindChildComponent<T>(name) ?? SceneObjectUtil.FindChildComponent<T>(start ?? root, name);

    public T? FindChildComponentByPath<T>(string path) where T : class => SceneObjectUtil.FindChildComponentByPath<T>(root, path);

    public T? FindComponent<T>() where T : class => root is null ? null : SceneObjectUtil.PartOf<T>(root);

    /// <summary>It ends when the view is hidden.</summary>
    public Routine? StartRoutine(IEnumerator steps) => RoutineHost?.StartRoutine(steps);

    public void StopAllRoutines() => RoutineHost?.StopAllRoutines();

    /// <summary>The action is dropped when the view is hidden first.</summary>
    public Routine? SetTimeout(Action action, float seconds) => StartRoutine(TimeoutEnumerator(action, seconds));
}
