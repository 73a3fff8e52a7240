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

    public static void UpdateLayer(SceneObject target, int layer, bool recursive = true)
    {
        target.Layer = layer;
        foreach (var child in recursive ? target.Transform.Children : []) UpdateLayer(child.SceneObject, layer);
    }
}
