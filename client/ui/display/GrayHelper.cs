namespace Tessaroon.Client;

/// <summary>Greys pictures out.</summary>
public static class GrayHelper
{
    /// <summary>The object and its own children, but nothing deeper.</summary>
    public static void SetGray(bool gray, Transform root)
    {
        ApplyGray(gray, root);
        foreach (var child in root.Children) ApplyGray(gray, child);
    }

    public static void ApplyGray(bool gray, Transform element) =>
        element.SceneObject.Get<Image>()?.Material = gray ? AssetManager.Instance.GraySharedMaterial : Material.Normal;
}
