namespace Tessaroon.Client;

/// <summary>A template, and how many instances of it to make ahead of their use.</summary>
public sealed class NeedCacheAssetItem
{
    public AssetType AssetType { get; set; }
    public string FileName { get; set; } = "";
    public int UseCount { get; set; }
}
