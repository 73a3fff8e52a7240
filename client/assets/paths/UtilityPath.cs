namespace Tessaroon.Client;

/// <summary>The packaged and the writable folder as addresses.</summary>
public static class UtilityPath
{
    public const string AssetDirRootName = "GameAssets";
    public const string LanguageImageDirName = "_LanguageImage";

    /// <summary>The number of the platform that the game acts as.</summary>
    public const int Platform = 2;

    private const string Scheme = "file://";

    public static bool IsDebug => false;

    public static string GetInterPath() => $"{Scheme}{Host.Current.PackagedFolder}/";

    public static string GetExterPath() => $"{Scheme}{Host.Current.DataFolder}/";

    public static string GetDir(string url) => url.StartsWith(Scheme, StringComparison.Ordinal) ? url[Scheme.Length..] : url;

    public static string ConvertLanguageImageDir(string dirPath) =>
        dirPath.Insert(dirPath.IndexOf(AssetDirRootName, StringComparison.Ordinal) + AssetDirRootName.Length, "/" + LanguageImageDirName);
}
