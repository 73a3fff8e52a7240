namespace Tessaroon.Client;

/// <summary>Pictures of goods.</summary>
internal static class ShopIcons
{
    /// <summary>Supplies in a cell whose colour grows with what they are worth. What lasts is in the shop's own set.</summary>
    public static RewardLook Supplies(IconType set, string? name, string? nameKey = null) =>
        new(nameKey, Find(name, set), Stars: 0, Quality: set switch { IconType.Token => 2, IconType.Item => 3, _ => 4 });

    /// <summary>For a row that names a picture without its set: from the first of the sets that has one of that name.</summary>
    public static Sprite? Find(string? name, params ReadOnlySpan<IconType> sets)
    {
        if (string.IsNullOrEmpty(name)) return null;
        foreach (var set in sets)
            if (AssetManager.Instance.FindSprite(set, name) is { } sprite) return sprite;
        return null;
    }
}
