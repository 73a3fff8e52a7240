namespace Tessaroon.Engine;

/// <summary>The usual ways to ask a source.</summary>
public static class AssetSourceExtensions
{
    /// <summary>The class tells the kind; a template is a <see cref="SceneObject"/> that is off the stage.</summary>
    public static T? Load<T>(this IAssetSource source, string path) where T : class => source.Load(path, AssetKind.Of(typeof(T))) as T;
}
