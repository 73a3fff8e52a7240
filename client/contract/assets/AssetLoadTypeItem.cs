namespace Tessaroon.Client;

/// <summary>The names of the downloaded assets of one type.</summary>
public sealed class AssetLoadTypeItem
{
    public AssetType AssetType { get; set; }
    public List<string> StringNames { get; set; } = [];
}
