/*
 * Reads the AssetTypeInfoAttribute of each AssetType value once, when the single instance is
 * built, and answers later lookups from that table. The relative folder is stored normalised,
 * while the attribute keeps the path as written. A type without an entry yields empty strings
 * instead of an exception.
 */
using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Turns an asset type and a name into the path and extension under which the asset is loaded.</summary>
public sealed class AssetPathManager
{
    private readonly Dictionary<AssetType, (AssetTypeInfoAttribute Info, string RelativeDir)> types = [];

    private AssetPathManager()
    {
        foreach (var type in Enum.GetValues<AssetType>())
        {
            var info = typeof(AssetType).GetField($"{type}")!.GetCustomAttribute<AssetTypeInfoAttribute>();
            if (info is null) EventHelper.DoException($"资源类型{type}找不到对应属性");
            else types[type] = (info, AssetNames.Normalise(info.AssetPath));
        }
    }

    public static AssetPathManager Instance { get; } = new();

    public static string GetAssetRelativePath(AssetType assetType, string fileName) =>
        Instance.GetRelativeFileWithoutExt(assetType, fileName).ToLowerInvariant() + Instance.GetAssetExtensionName(assetType);

    /// <summary>
    /// For a missing type GetValueOrDefault returns a tuple whose two parts are null, hence the
    /// fallback here and in GetAssetExtensionName.
    /// </summary>
    public string GetRelativeDir(AssetType t) => types.GetValueOrDefault(t).RelativeDir ?? "";

    public string GetAssetExtensionName(AssetType assetType) => types.GetValueOrDefault(assetType).Info?.Extension ?? "";

    public string GetRelativeFileWithoutExt(AssetType t, string assetName) => GetRelativeDir(t).Replace("{0}", assetName);

    /// <summary>
    /// Starts from the path as written in the attribute and leaves "{0}" in it, since no name is
    /// given. Only Editor mode adds the extension.
    /// </summary>
    [Uncalled]
    public string GetAssetPath(AssetType assetType, LoadAssetMode loadMode) => (types.GetValueOrDefault(assetType).Info, loadMode) switch
    {
        ({ } info, LoadAssetMode.Editor) => $"Assets/{info.AssetPath}{info.Extension}",
        ({ } info, LoadAssetMode.Resource) => info.AssetPath,
        ({ } info, LoadAssetMode.PackageAssetBundle) => $"{Host.Current.PackagedFolder}/{info.AssetPath.ToLowerInvariant()}",
        ({ } info, LoadAssetMode.LocalAssetBundle) => $"{Host.Current.DataFolder}/{info.AssetPath.ToLowerInvariant()}",
        _ => "",
    };
}
