namespace Tessaroon.Client;

/// <summary>Makes cells from the templates among the views.</summary>
public static class CellTemplates
{
    /// <summary>The template that every <see cref="UIItem"/> can use.</summary>
    public static SceneObject Reward => Load("Cells/RewardCell");

    public static SceneObject Load(string view) =>
        AssetManager.Instance.LoadOneAssetItemWithPathAndExt<SceneObject>(
            ResourcePath.GetUITemplatePath(view), AssetNames.TemplateExtension)
        ?? throw new InvalidOperationException($"The template {view} is missing");

    public static T Add<T>(string view, SceneObject parent) where T : Component =>
        UIHelper.AddChild<T>(parent, Load(view)) ?? throw new InvalidOperationException($"{view} has no {typeof(T).Name}");
}
