namespace Tessaroon.Client;

/// <summary>Connects the tables with the game's folders and its log, and empties them when the host ends.</summary>
public static class TableFiles
{
    /// <param name="downloadedRoot">Holds the folder of tables that the content update fills; they go before the packaged ones.</param>
    public static void Connect(string downloadedRoot, string packagedRoot)
    {
        ConfigUtil.OpenDownloaded = ConfigUtil.FilesBelow(downloadedRoot);
        ConfigUtil.OpenPackaged = ConfigUtil.FilesBelow(packagedRoot);
        ConfigUtil.WarningLog = EngineLog.Warning;
        ConfigUtil.ErrorLog = EngineLog.Error;
        ConfigUtil.DownloadDamaged = FetchAgain;
        ConfigUtil.UnloadAsset = asset => AssetManager.Instance.UnloadAsset(asset, forceClear: true);
        Singletons.AtEnd(Clear);
    }

    private static void FetchAgain(string fileName) => UpdateFiles.Try(fileName, () =>
    {
        if (ExcelDataUpdateManager.Instance.ForgetIfDamaged(fileName)) GameUpdateManager.CheckTablesAgain();
    });

    private static void Clear()
    {
        foreach (var table in ConfFact.Tables) table.Clear();
    }
}
