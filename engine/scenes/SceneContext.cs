namespace Tessaroon.Engine;

/// <summary>What a scene works with. It ends, with all that it owns, when the scene is left.</summary>
public sealed class SceneContext : IOwner
{
    private readonly ScenePlayer player;

    internal SceneContext(ScenePlayer player, IAssetSource assets, SceneObject root) =>
        (this.player, Assets, Root) = (player, assets, root);

    public IAssetSource Assets { get; }

    /// <summary>A canvas that covers the screen and takes the pointer.</summary>
    public SceneObject Root { get; }

    public SceneCatalogue Catalogue => player.Catalogue;

    public bool IsDestroyed => Root.IsDestroyed;

    /// <summary>Goes to another scene in the next frame, so that a click may ask for it without losing its own button.</summary>
    public void Open(string name) => MainThread.Post(this, () => player.Show(name));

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
