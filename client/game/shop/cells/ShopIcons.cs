namespace Tessaroon.Client;

/// <summary>Pictures whose row names them without their set.</summary>
internal static class ShopIcons
{
    /// <summary>From the first of the sets that has one of that name.</summary>
    public static Sprite? Find(string? name, params ReadOnlySpan<IconType> sets)
    {
        if (string.IsNullOrEmpty(name)) return null;
        foreach (var set in sets)
            if (AssetManager.Instance.FindSprite(set, name) is { } sprite) return sprite;
        return null;
    }
}
