using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>Knows the versions of the client and of its content, and brings the content up to date.</summary>
public static partial class GameUpdateManager
{
    public const string GameVersionTxt = "VersionData.txt";
    private const string OnDemandFolder = "gameassets_add";

    private static readonly HostValues Values = new();

    /// <summary>The version file that describes what has been downloaded.</summary>
    public static string desFile => FileHelper.GetPersistentDataPath(GameVersionTxt);

    /// <summary>Bundles cannot be changed under a running game, so its own version stands and only the stored one says it.</summary>
    private static bool MissesBundle { get => Values.Get(false); set => Values.Set(value); }

    private static CPathManager Paths => CPathManager.Instance;

    /// <summary>The packaged versions hold, unless this same client has downloaded newer content.</summary>
    public static void ReadGameVersionConfig()
    {
        var packagedFile = Path.Combine(Host.Current.PackagedFolder, GameVersionTxt);
        if (Read(packagedFile) is not { GameVersion: not "" } packaged)
        {
            Host.ReportDamage(packagedFile);
            return;
        }

        Take(packaged);
        if (!File.Exists(desFile))
        {
            SaveGameVersionConfig();
        }
        else if (Read(desFile) is { } stored && stored.GameVersion == packaged.GameVersion)
        {
            Take(stored);

            // Every update fetches the manifest. Its loss is noticed before the first check, and so mended in this very start.
            if (ResourcesManager.instance.Bundles is { HasDamagedManifest: true }) GlobalConstants.AssetVersion = 0;
        }
        else
        {
            // What was downloaded belongs to another client, or nobody can tell to which.
            RemovePersistentAssets();
            SaveGameVersionConfig();
        }
    }

    public static void SaveGameVersionConfig()
    {
        var version = new VersionData(
            GlobalConstants.ClientVersion, MissesBundle ? 0 : GlobalConstants.AssetVersion,
            GlobalConstants.ExcelDataVersion, GlobalConstants.FileListVersion);
        UpdateFiles.Try(desFile, () => SafeFile.Write(desFile, JsonSerializer.SerializeToUtf8Bytes(version)));
    }

    /// <summary>The next start looks for missing bundles, whatever version the server names.</summary>
    public static void CheckBundlesAtNextStart()
    {
        MissesBundle = true;
        SaveGameVersionConfig();
    }

    /// <summary>The next check, at the latest in the next start, looks for missing tables, whatever version the server names.</summary>
    public static void CheckTablesAgain()
    {
        GlobalConstants.ExcelDataVersion = 0;
        SaveGameVersionConfig();
    }

    /// <summary>Deletes what the updates have downloaded. Content that is fetched on demand stays.</summary>
    public static void RemovePersistentAssets()
    {
        CFileSytem.DeleteFile(desFile);
        CFileSytem.DeleteFile($"{Paths.outerRootDir}/{Paths.addFileList}");
        CFileSytem.DeleteFile(Paths.updateConfigFileList);
        CFileSytem.DeleteDirectory($"{Paths.outerRootDir}/{Paths.configSaveDir}");
        CFileSytem.DeleteFile(Paths.updateInnerFileList);
        CFileSytem.DeleteFile($"{Paths.outerResourcesPath}/{Paths.assetbundlesManifest}");
        if (new DirectoryInfo($"{Paths.outerResourcesPath}/assets") is { Exists: true } bundles)
        {
            foreach (var folder in bundles.GetDirectories().Where(folder => !folder.Name.Contains(OnDemandFolder)))
                CFileSytem.DeleteDirectory(folder.FullName);
        }

        ResourcesManager.instance.ReloadManifest();
    }

    private static void Take(VersionData version) =>
        (GlobalConstants.ClientVersion, GlobalConstants.AssetVersion, GlobalConstants.ExcelDataVersion, GlobalConstants.FileListVersion) =
        version;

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
