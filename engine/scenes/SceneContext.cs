namespace Tessaroon.Engine;

/// <summary>What a scene works with. It ends, with all that it owns, when the scene is left.</summary>
public sealed class SceneContext : IOwner
{
    internal SceneContext(IAssetSource assets, SceneObject root) => (Assets, Root) = (assets, root);

    public IAssetSource Assets { get; }

    /// <summary>A canvas that covers the screen and takes the pointer.</summary>
    public SceneObject Root { get; }

    public bool IsDestroyed => Root.IsDestroyed;

    /// <summary>Puts a copy of a view on the canvas, or under the given parent.</summary>
    /// <param name="view">Below the folder of views, "Gallery/Bag", or a whole asset path.</param>
    /// <exception cref="FileNotFoundException">There is no such template, or it cannot be read.</exception>
    public SceneObject Show(string view, SceneObject? parent = null)
    {
        var path = view.StartsWith(AssetNames.Root, StringComparison.Ordinal) ? view : AssetNames.Views + view;
        var template = Assets.Load<SceneObject>(path) ?? throw new FileNotFoundException($"The template {path} is missing or broken");
        return template.Copy((parent ?? Root).Transform);
    }
}
