namespace Tessaroon.Engine;

/// <summary>The usual ways to ask a source.</summary>
public static class AssetSourceExtensions
{
    /// <summary>For the test in which no picture may be missing.</summary>
    public static event Action<string>? PictureMissed;

    /// <summary>The class tells the kind; a template is a <see cref="SceneObject"/> that is off the stage.</summary>
    public static T? Load<T>(this IAssetSource source, string path) where T : class => source.Load(path, AssetKind.Of(typeof(T))) as T;

    /// <summary>Named as in templates: "icons/Gem". A missing one is null and no error, because the game tests for that.</summary>
    public static Sprite? Picture(this IAssetSource source, string name)
    {
        var found =
            name.Split('/', 2) is [var set, var picture] ? source.Load<PictureSet>(AssetNames.PictureSets + set)?.Find(picture) : null;
        if (found is null) PictureMissed.Raise(name);
        return found;
    }
}
