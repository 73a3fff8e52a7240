namespace Tessaroon.Engine;

/// <summary>Turns the XML of a template into objects.</summary>
public static class Template
{
    internal static SceneObject Build(Element root, IAssetSource source) => SceneObject.OffStage(root["name"] ?? root.Tag);
}
