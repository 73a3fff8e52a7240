namespace Tessaroon.Client;

public static partial class AssetBundleLoadUtility
{
    public static string RelativeFileToAssetBundleName(string relativeFile) =>
        BundleName(relativeFile.LastIndexOf('.') is > 0 and var dot ? relativeFile[..dot] : relativeFile);

    public static string NormalizePath(string path) => path.ToLowerInvariant().Replace('\\', '/');

    public static string GetAtlasAssetBundleName(string atlasName) => BundleName($"assets/gameassets/atlas/{atlasName}");

    public static string GetRemoteAtlasAssetBundleName(string atlasName) => BundleName($"assets/gameassets_add/atlas/{atlasName}");

    /// <summary>True when either ends with the other.</summary>
    public static bool CustomEndsWith(string a, string b) =>
        a.EndsWith(b, StringComparison.Ordinal) || b.EndsWith(a, StringComparison.Ordinal);

    /// <summary>There is nothing to do: a material holds no shader that could be the wrong one.</summary>
    public static void FixShaders(object? asset, Type assetType) { }
}
