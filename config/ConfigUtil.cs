namespace Tessaroon.Config;

/// <summary>Where tables come from and where their troubles go; the program plugs both in at start-up.</summary>
public static partial class ConfigUtil
{
    internal const long NotFound = 404;

    /// <summary>The copies that the content update brought. They are preferred, as long as they can be read.</summary>
    public static TableSource OpenDownloaded { get; set; } = _ => null;

    public static TableSource OpenPackaged { get; set; } = _ => null;

    public static Action<string> WarningLog { get; set; } = Console.Error.WriteLine;

    public static Action<string> ErrorLog { get; set; } = Console.Error.WriteLine;

    /// <summary>Told the name of a downloaded file that cannot be read, so that it is fetched again.</summary>
    public static Action<string> DownloadDamaged { get; set; } = _ => { };

    /// <summary>Told the name of a file that came with the program and cannot be read, or is not there.</summary>
    public static Action<string> PackageDamaged { get; set; } = _ => { };

    /// <summary>Gives back an asset that <see cref="ReleaseAsset"/> was handed.</summary>
    public static Action<object?> UnloadAsset { get; set; } = _ => { };

    /// <summary>The table files in the folder "exceldata" below <paramref name="root"/>.</summary>
    public static TableSource FilesBelow(string root) => fileName =>
    {
        var path = Path.Combine(root, TableFile.Folder, fileName);
        return File.Exists(path) ? File.OpenRead(path) : null;
    };

    public static void LogWarning(string text) => WarningLog($"<color=red>{text}</color>");

    public static void LogError(string text) => ErrorLog(text);

    /// <summary>Hands over a file's name, its inflated bytes or null, and 404 when no copy exists (else 0), within this call.</summary>
    public static void LoadRes(string name, Action<string, byte[]?, long> onLoadFile)
    {
        var bytes = Inflate(name, downloaded: true, out var missing) ?? Inflate(name, downloaded: false, out missing);
        onLoadFile(name, bytes, missing ? NotFound : 0);
    }

    public static void LoadRes(string name, Action<string, byte[]?> onLoadFile) => LoadRes(name, (_, bytes, _) => onLoadFile(name, bytes));

    /// <summary>Called after each file was read. Table files are not cached, so there is nothing to release.</summary>
    public static void RemoveAsset(string name)
    {
    }

    /// <summary>For patches that loaded an asset beside the tables. Only the object counts, not its name.</summary>
    public static void ReleaseAsset(string name, object? obj) => UnloadAsset(obj);

    internal static void ReportFileError(string name, bool downloaded, Exception error)
    {
        LogError($"read binary file error{(downloaded ? 1 : 2)} {TableFile.Folder}/{name} {error.Message}");
        if (downloaded) DownloadDamaged(name);
        else PackageDamaged(name);
    }

    private static byte[]? Inflate(string name, bool downloaded, out bool missing)
    {
        missing = false;
        try
        {
            using var stored = downloaded ? OpenDownloaded(name) : OpenPackaged(name);
            missing = stored is null;
            return stored is null ? null : Inflation.Whole(stored);
        }
        catch (Exception error) when (TableFile.IsFileError(error))
        {
            ReportFileError(name, downloaded, error);
            return null;
        }
    }
}
