namespace Tessaroon.Client;

/// <summary>The folders of the device. All but <see cref="dataPath"/> end in a slash.</summary>
public static class ResourcesPath
{
    public const string PlatformKey = "Android";

    static ResourcesPath()
    {
        Log.Info($"streamingAssetsPath:{streamingAssetsPath}");
        Log.Info($"LocalBasePath:{LocalBasePath}");
        Log.Info($"LocalDataPath:{LocalDataPath}");
        Log.Info($"LocalTempPath:{LocalTempPath}");
    }

    public static string dataPath => Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory);
    public static string streamingAssetsPath => Host.Current.PackagedFolder + "/";
    public static string WritePath => LocalBasePath;
    public static string LocalBasePath => Host.Current.DataFolder + "/";
    public static string LocalDataPath => LocalBasePath + "Data/";
    public static string LocalTempPath => Path.TrimEndingDirectorySeparator(Path.GetTempPath()) + "/";
}
