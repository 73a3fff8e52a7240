namespace Tessaroon.Client;

/// <summary>The pictures of an alliance's banner; null for an id that means none.</summary>
public static class AllianceFlags
{
    public static Sprite? Cloth(int id) => GameIcon.Of(IconType.Alliance, ConfAllianceFlag.Get(id)?.image);

    /// <summary>A sign may also be the picture of an item.</summary>
    public static Sprite? Sign(int id) => ConfAllianceFlag.Get(id) is { value: 0 } sign
        ? AssetManager.Instance.FindSprite(IconType.Alliance, sign.image) ?? GameIcon.Of(IconType.Item, sign.image)
        : null;
}
