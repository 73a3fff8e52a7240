namespace Tessaroon.Client;

public static partial class EngineUtil
{
    /// <summary>A copy of a template in the middle of the parent, or as it was written when there is no parent.</summary>
    /// <param name="path">The whole path, as <c>ResourcePath</c> gives it.</param>
    public static SceneObject? CreateObject(string path, Transform? parent, bool updateLayer = true)
    {
        if (AssetManager.Instance.LoadOneAssetItemWithPathAndExt<SceneObject>(path, AssetNames.TemplateExtension) is { } template)
            return parent is null ? template.Copy() : CreateObject(template, parent, updateLayer, default, template.Transform.Scale, 0);
        EngineLog.Error($"Load {path} failed.");
        return null;
    }

    public static SceneObject? CreateObject(SceneObject? template, Transform? parent, bool updateLayer = true) =>
        CreateObject(template, parent, updateLayer, default, Vector2.One, 0);

    /// <summary>The copy takes its own placement from that of the parent.</summary>
    public static SceneObject? CreateObjectWithoutUniform(SceneObject? template, Transform parent, bool updateLayer = true) =>
        CreateObject(template, parent, updateLayer, parent.LocalPosition, parent.Scale, WorldRotation(parent));

    public static SceneObject? CreateObject(
        SceneObject? template, Transform? parent, bool updateLayer, Vector2 position, Vector2 scale, float rotation)
    {
        if (!template.IsAlive)
        {
            EngineLog.Error("Try to Instantiate null Object.");
            return null;
        }

        var copy = template.Copy(parent);
        if (updateLayer && parent is not null) UpdateLayer(copy, parent.SceneObject.Layer);
        copy.Transform.LocalPosition = position;
        copy.Transform.Scale = scale;
        copy.Transform.Rotation = rotation;
        return copy;
    }

    public static T? CreateObject<T>(string path, Transform? parent, bool updateLayer = true) where T : Component =>
        Demand<T>(CreateObject(path, parent, updateLayer), "path", path);

    public static T? CreateObject<T>(SceneObject? template, Transform? parent, bool updateLayer = true) where T : Component =>
        Demand<T>(CreateObject(template, parent, updateLayer), "name", template?.Name);

    /// <summary>For filling a list anew: the child at the index if there is one, else a new last child. Either way it is active.</summary>
    public static T? CreateItemByIndex<T>(Transform parent, int index, SceneObject template) where T : Component
    {
        var item = SceneObjectUtil.GetChildAtIndex(parent, index) ?? CreateObject(template, parent);
        item?.Active = true;
        return item?.Get<T>();
    }

    public static void UpdateLayer(SceneObject target, int layer, bool recursive = true)
    {
        target.Layer = layer;
        foreach (var child in recursive ? target.Transform.Children : []) UpdateLayer(child.SceneObject, layer);
    }

    private static T? Demand<T>(SceneObject? copy, string namedBy, string? name) where T : Component
    {
        if (copy is null) return null;
        if (copy.Get<T>() is { } component) return component;
        copy.Destroy();
        EngineLog.Error($"Missing Component '{typeof(T).Name}', {namedBy} = {name}");
        return null;
    }
}
