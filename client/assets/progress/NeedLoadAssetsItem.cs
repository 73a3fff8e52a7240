/*
 * Carries one asset type and a list of names to the code that loads them, and can turn those names
 * into paths.
 */
namespace Tessaroon.Client;

/// <summary>Names of assets of one type that a loading screen waits for.</summary>
public sealed class NeedLoadAssetsItem
{
    public AssetType AssetType { get; set; }
    public List<string> FileNames { get; set; } = [];
    public bool IsUsed { get; private set; }

    public static NeedLoadAssetsItem GetOne() => new() { IsUsed = true };

    [Uncalled]
    public void Reset()
    {
        IsUsed = false;
        // A new list, not a cleared one, so whoever still holds the old list keeps its names.
        FileNames = [];
    }

    [Uncalled]
    public List<string> GetRelativePath() => FileNames.ConvertAll(name => AssetPathManager.GetAssetRelativePath(AssetType, name));

    [Uncalled]
    public List<string> GetRelativePathWithoutExt() =>
        FileNames.ConvertAll(name => AssetPathManager.Instance.GetRelativeFileWithoutExt(AssetType, name));
}
