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
    public static bool AreReady(object? asset) => AreReady(Of(asset));

    /// <summary>
    /// The same for what a hidden window will show at once, which also joins the atlas, so that no button comes after its caption.
    /// </summary>
    public static bool AreReadyToShow(SceneObject window)
    {
        var ready = true;
        foreach (var sprite in ShownIn(window.Transform)) ready &= sprite.TryPlace();
        return ready;
    }

    /// <summary>Decodes within the call what the asset shows at once. Its hidden marks can wait until they are seen.</summary>
    public static void MakeReadyToShow(object? asset)
    {
        foreach (var sprite in asset is SceneObject tree ? ShownIn(tree.Transform) : Of(asset)) sprite.PrepareNow();
    }

    private static IEnumerable<Sprite> ShownIn(Transform place)
    {
        if (place.SceneObject.Get<Image>()?.Sprite is { } sprite) yield return sprite;
        for (var i = 0; i < place.ChildCount; i++)
        {
            if (!place.Children[i].SceneObject.Active) continue;
            foreach (var below in ShownIn(place.Children[i])) yield return below;
        }
    }

    private static bool AreReady(IEnumerable<Sprite> sprites)
    {
        var ready = true;
        foreach (var sprite in sprites)
        {
            sprite.Prepare();
            ready &= sprite.IsReady;
        }
        return ready;
    }

    /// <summary>Adds those of all images on the stage, the hidden ones too.</summary>
    public static void CollectFromStage(HashSet<Sprite> found)
    {
        foreach (var root in Stage.Roots) Collect(root, found);
    }

    private static void Collect(Transform place, HashSet<Sprite> found)
    {
        if (place.SceneObject.Get<Image>()?.Sprite is { } sprite) found.Add(sprite);
        foreach (var child in place.Children) Collect(child, found);
    }
}
