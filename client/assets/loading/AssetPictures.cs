namespace Tessaroon.Client;

/// <summary>The pictures that an asset shows. A load waits for them, so that a window never appears piece by piece.</summary>
internal static class AssetPictures
{
    public static IEnumerable<Sprite> Of(object? asset) => asset switch
    {
        Sprite sprite => [sprite],
        SceneObject tree => tree.GetAllBelow<Image>(inactiveToo: true).Select(image => image.Sprite).OfType<Sprite>(),
        _ => [],
    };

    /// <summary>Has the missing ones decoded in the background.</summary>
    public static bool AreReady(object? asset)
    {
        var ready = true;
        foreach (var sprite in Of(asset))
        {
            sprite.Prepare();
            ready &= sprite.IsReady;
        }
        return ready;
    }

    /// <summary>Of all images on the stage, the hidden ones too.</summary>
    public static HashSet<Sprite> OnStage() => [.. Stage.Roots.ToArray().SelectMany(root => Of(root.SceneObject))];
}
