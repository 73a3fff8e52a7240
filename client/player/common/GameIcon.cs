/*
 * Fetches the sprite of a given name from an icon set through AssetManager.
 */
namespace Tessaroon.Client;

internal static class GameIcon
{
    /// <summary>Null for no name.</summary>
    public static Sprite? Of(IconType set, string? name) =>
        string.IsNullOrEmpty(name) ? null : AssetManager.Instance.LoadSpriteItem(set, name);
}
