namespace Tessaroon.Client;

/// <summary>The packaged and the writable folder as addresses.</summary>
public static partial class UtilityPath
{
    public const string AssetDirRootName = "GameAssets";
    public const string LanguageImageDirName = "_LanguageImage";

    /// <summary>The number of the platform that the game acts as.</summary>
    public const int Platform = 2;

    private const string Scheme = "file://";

    public static string GetDir(string url) => url.StartsWith(Scheme, StringComparison.Ordinal) ? url[Scheme.Length..] : url;
}
