namespace Tessaroon.Client;

/// <summary>The rules that lead from a relative file to the name of its bundle and its name in there.</summary>
public static partial class AssetBundleLoadUtility
{
    public const string manifestAssetBundle = AssetNames.ManifestContainer;
    public const string manifestAssetName = AssetNames.ManifestAsset;

    private const string AssetDir = "assets/";
    private const string ResourcesDir = "assets/resources/";

    private static readonly string IconSets = AssetNames.Normalise(AssetNames.PictureSets);

    public static string ResourcesRelativeFileToAssetBundleName(string relativeFile) =>
        BundleName(CustomStartsWith(relativeFile, AssetDir) ? relativeFile : ResourcesDir + relativeFile);

    public static string RelativeFileToAssetName(string relativeFile, string ext) =>
        (CustomStartsWith(relativeFile, AssetDir) ? relativeFile.ToLowerInvariant() : ResourcesDir + relativeFile) + ext;

    /// <summary>True when either begins with the other.</summary>
    public static bool CustomStartsWith(string a, string b) =>
        a.StartsWith(b, StringComparison.Ordinal) || b.StartsWith(a, StringComparison.Ordinal);

    /// <summary>An icon set is one whatever it is asked for as. Else the class decides, and failing that the extension.</summary>
    internal static AssetKind KindOf(string assetName, Type type) => Path.GetExtension(assetName) switch
    {
        AssetNames.TemplateExtension when assetName.StartsWith(IconSets, StringComparison.Ordinal) => AssetKind.PictureSet,
        _ when AssetKind.Find(type) is { } kind => kind,
        AssetNames.TemplateExtension => AssetKind.Template,
        AssetNames.FigureExtension => AssetKind.Figure,
        ".png" or ".jpg" => AssetKind.Picture,
        ".ogg" => AssetKind.Sound,
        _ => AssetKind.Text,
    };

    private static string BundleName(string file) => file.ToLowerInvariant().Replace(' ', '_') + GlobalConstants.abSuffix;
}
