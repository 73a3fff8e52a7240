/*
 * Offers static shortcuts for the scene's tree: looking up parents, roots and components, setting
 * layers, and switching or destroying objects. These methods keep no state, so each call stands
 * alone. GetHierarchy and GetRoot call themselves upward until an object has no parent, while
 * SetLayer and SetChildLayer call each other down to the last child.
 */
namespace Tessaroon.Client;

public static partial class UIHelper
{
    public static void SetGameActive(SceneObject? target, bool active)
    {
        if (target.IsAlive) target.Active = active;
    }

    /// <summary>
    /// Writes the path from the root down: Button below Panel below Root gives Root\Panel\Button.
    /// </summary>
    public static string GetHierarchy(SceneObject target) =>
        target.Transform.Parent is { } parent ? $@"{GetHierarchy(parent.SceneObject)}\{target.Name}" : target.Name;

    public static string? GetObjectPath(Transform? transform) => transform?.SceneObject.Path;

    public static SceneObject GetRoot(SceneObject target) => target.Transform.Parent is { } parent ? GetRoot(parent.SceneObject) : target;

    public static bool IsChild(Transform? parent, Transform? child) => parent is not null && child is not null && child.IsWithin(parent);

    public static T? FindInParents<T>(SceneObject? target) where T : class => target?.GetAbove<T>();

    public static T? FindInParents<T>(Transform? transform) where T : class => transform?.SceneObject.GetAbove<T>();

    public static T[] GetComponents<T>(Transform transform) where T : class => [.. transform.SceneObject.GetAllBelow<T>(inactiveToo: true)];

    /// <summary>
    /// Adds to what the list already holds, so a caller that fills it again has to empty it first.
    /// </summary>
    public static void GetComponents<T>(Transform transform, List<T> list) where T : class => list.AddRange(GetComponents<T>(transform));

    public static void SetLayer(SceneObject target, int layer)
    {
        target.Layer = layer;
        SetChildLayer(target.Transform, layer);
    }

    /// <summary>
    /// Leaves the layer of the given transform itself as it is.
    /// </summary>
    public static void SetChildLayer(Transform transform, int layer)
    {
        foreach (var child in transform.Children) SetLayer(child.SceneObject, layer);
    }

    public static void SetCanvasOrderInLayer(Canvas canvas, int order)
    {
        canvas.OverrideOrder = true;
        canvas.Order = order;
    }

    public static void SetDropdownAction(DropDown dropDown, Action<int> action)
    {
        // Without this, setting up the same drop-down twice would run both actions on one change.
        dropDown.ClearListeners();
        dropDown.Changed += action;
    }

    /// <summary>It leaves its parent at once and goes at the end of the frame.</summary>
    public static void Destroy(SceneObject? target)
    {
        if (!target.IsAlive) return;
        // Code that counts or walks the parent's children later in this frame must no longer meet
        // the object.
        target.Transform.SetParent(null);
        target.Destroy();
    }

    public static void Destroy(Component? component) => component?.Destroy();

    /// <summary>It stays with its parent until it goes at the end of the frame.</summary>
    public static void DestroyImmediate(SceneObject? target)
    {
        if (target.IsAlive) target.Destroy();
    }
}
