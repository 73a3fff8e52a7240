namespace Tessaroon.Client;

/// <summary>What the callback of a load receives: the name that was asked for, and the asset unless the load failed.</summary>
public sealed class LoadAssetItem
{
    public string FileName { get; set; } = "";
    public string RelativeFileName { get; set; } = "";
    public AssetType AssetType { get; set; }
    public object? Obj { get; set; }

    /// <summary>For an item that holds an icon set.</summary>
    [Uncalled]
    public Sprite? GetOneSprite(string icontype, string? spriteName) => ObjectDictionary.Enter(icontype, Obj)?[spriteName];

    [Uncalled]
    public Sprite? GetOneSprite(IconType icontype, string? spriteName) => GetOneSprite(ObjectDictionary.NameOf(icontype), spriteName);
}
