namespace Tessaroon.Client;

/// <summary>Makes child views from templates, and fills lists of them.</summary>
public static partial class UIHelper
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
}
