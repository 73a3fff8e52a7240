namespace Tessaroon.Client;

/// <summary>Connects the tables with the game's folders and its log, and empties them when the host ends.</summary>
public static class TableFiles
{
    /// <param name="downloadedRoot">Holds the folder of tables that the content update fills; they go before the packaged ones.</param>
    public static void Connect(string downloadedRoot, string packagedRoot)
    {
        ConfigUtil.OpenDownloaded = ConfigUtil.FilesBelow(downloadedRoot);
        ConfigUtil.OpenPackaged = new PackagedTables(packagedRoot).Open;
        ConfigUtil.WarningLog = EngineLog.Warning;
        ConfigUtil.ErrorLog = EngineLog.Error;
        ConfigUtil.DownloadDamaged = fileName => MainThread.Post(Host.Current, () => FetchAgain(fileName));
        ConfigUtil.PackageDamaged = fileName => Host.ReportDamage(Path.Combine(packagedRoot, TableFile.Folder, fileName));
        ConfigUtil.UnloadAsset = asset => AssetManager.Instance.UnloadAsset(asset, forceClear: true);
        Singletons.AtEnd(Clear);
    }

    /// <summary>Reads tables again if an update has replaced their files.</summary>
    /// <param name="onlyEarly">At the first login, where the others have not been read before.</param>
    public static void TakeUpdate(bool onlyEarly)
    {
        if (!GlobalConstants.isExcelReload) return;
        GlobalConstants.isExcelReload = false;
        Log.Info(onlyEarly ? "ReloadSpecailExcelData================" : "ReloadConfig================");
        if (onlyEarly) ReloadEarly();
        else ConfFact.ReloadConfig();
    }

    /// <summary>The tables that the start needs before it can ask for an update.</summary>
    public static void ReloadEarly()
    {
        ITable[] tables = [.. ConfFact.EarlyTables.Prepend(ConfFact.GetTable(nameof(ConfKey))!).Distinct()];
        foreach (var table in tables) table.Clear();
        foreach (var table in tables) table.Init();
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
