namespace Tessaroon.Client;

/// <summary>Makes child views from templates, fills lists of them, and walks and changes trees of objects.</summary>
public static class UIHelper
{
    /// <summary>A copy of the template, or an empty object without one, in the middle of the parent.</summary>
    public static SceneObject AddChild(SceneObject? parent, SceneObject? template, bool reset = true)
    {
        var child = template?.Copy(parent?.Transform) ?? new SceneObject("Child", parent?.Transform);
        if (parent is null) return child;
        child.Transform.LocalPosition = Vector2.Zero;
        child.Transform.Rotation = 0;
        child.Layer = parent.Layer;
        if (reset) child.Transform.Scale = Vector2.One;
        return child;
    }

    public static T? AddChild<T>(SceneObject? parent, SceneObject? template, bool reset = true) where T : class
    {
        var component = AddChild(parent, template, reset).Get<T>();
        if (component is null) EventHelper.DoException($"未找到类型的脚本:{typeof(T).FullName}");
        return component;
    }

    /// <summary>Shows one view for each entry. Missing views are made and join <paramref name="items"/>; spare ones are hidden.</summary>
    public static void RefreshItemList<TData, TItem>(
        IReadOnlyList<TData>? data, List<TItem> items, TItem template, Transform parent, Action<TItem, TData>? init) where TItem : Component
    {
        if (data is null) return;
        while (items.Count < data.Count) items.Add(template.SceneObject.Copy(parent).Get<TItem>()!);
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[i];
            item.SceneObject.Active = i < data.Count;
            if (i >= data.Count) continue;
            if (item.Transform.Parent != parent) item.Transform.SetParent(parent);
            item.Transform.LocalPosition = Vector2.Zero;
            item.Transform.Scale = Vector2.One;
            init?.Invoke(item, data[i]);
        }

        Layout.MarkDirty(parent);
    }

    public static void SetGameActive(SceneObject? target, bool active)
    {
        if (target.IsAlive) target.Active = active;
    }

    public static string GetHierarchy(SceneObject target) =>
        target.Transform.Parent is { } parent ? $@"{GetHierarchy(parent.SceneObject)}\{target.Name}" : target.Name;

    public static string? GetObjectPath(Transform? transform) => transform?.SceneObject.Path;

    public static SceneObject GetRoot(SceneObject target) => target.Transform.Parent is { } parent ? GetRoot(parent.SceneObject) : target;

    public static bool IsChild(Transform? parent, Transform? child) => parent is not null && child is not null && child.IsWithin(parent);

    public static T? FindInParents<T>(SceneObject? target) where T : class => target?.GetAbove<T>();

    public static T? FindInParents<T>(Transform? transform) where T : class => transform?.SceneObject.GetAbove<T>();

    public static T[] GetComponents<T>(Transform transform) where T : class => [.. transform.SceneObject.GetAllBelow<T>(inactiveToo: true)];

    public static void GetComponents<T>(Transform transform, List<T> list) where T : class => list.AddRange(GetComponents<T>(transform));

    public static void SetLayer(SceneObject target, int layer)
    {
        target.Layer = layer;
        SetChildLayer(target.Transform, layer);
    }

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
        dropDown.ClearListeners();
        dropDown.Changed += action;
    }

    /// <summary>It leaves its parent at once and goes at the end of the frame.</summary>
    public static void Destroy(SceneObject? target)
    {
        if (!target.IsAlive) return;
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
