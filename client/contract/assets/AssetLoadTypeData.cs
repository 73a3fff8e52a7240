namespace Tessaroon.Client;

/// <summary>The content of the file of downloaded asset names.</summary>
public sealed class AssetLoadTypeData
{
    public List<AssetLoadTypeItem> AssetLoadTypeItemList { get; set; } = [];
}
