using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>Knows the versions of the client and of its content, and brings the content up to date.</summary>
public static class GameUpdateManager
{
    public const string GameVersionTxt = "VersionData.txt";

    /// <summary>The client settings are known; it carries the version of the file list that they name.</summary>
    public static event Action<string>? OnClientConfigComplete;

    public static void ReadGameVersionConfig()
    {
        if (Read(Path.Combine(Host.Current.PackagedFolder, GameVersionTxt)) is not { } version) return;
        (GlobalConstants.ClientVersion, GlobalConstants.AssetVersion, GlobalConstants.ExcelDataVersion, GlobalConstants.FileListVersion) =
            version;
    }

    /// <summary>Fetches the client settings and goes on from there; <paramref name="attempt"/> counts from 1.</summary>
    public static void StartCheckForceUpdate(int attempt) { }

    public static void AnnounceClientConfig(string fileListVersion) => EventHelper.Do(OnClientConfigComplete, fileListVersion);

    private static VersionData? Read(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<VersionData>(File.ReadAllText(file));
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} cannot be read: {exception.Message}");
            return null;
        }
    }
}
