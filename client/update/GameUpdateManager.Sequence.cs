namespace Tessaroon.Client;

// Bundles, then tables, then the notice. A version is written down only when all of its files are there.
public static partial class GameUpdateManager
{
    public static int checkResUpdateCount { get => Values.Get(0); private set => Values.Set(value); }

    public static void CheckResUpdate()
    {
        checkResUpdateCount++;
        if (currentVersionVo is not { } wanted || wanted.assetVersion == GlobalConstants.AssetVersion)
        {
            CheckExcelDataUpdate();
            return;
        }

        if (ResUpdateCompleteTip()) return;
        ResourcesUpdateManager.Instance.StartUpdate(() =>
        {
            ResourcesManager.instance.ReloadManifest();
            GlobalConstants.AssetVersion = wanted.assetVersion;
            GlobalConstants.isCodeReload = true;
            FinishUpdate(CheckExcelDataUpdate);
        });
        GlobalConstants.initializeState = InitializeState.StartUpdateRes;
    }

    /// <summary>Bundles cannot be changed under a game that has used them, so a later check can only offer to quit.</summary>
    /// <returns>Whether it has done so.</returns>
    public static bool ResUpdateCompleteTip()
    {
        if (checkResUpdateCount < 2) return false;
        StartDialogs.Stop(
            "system_download_file_panel_title_002", "system_download_filee_panel_desc_002", "system_download_filee_panel_btn",
            Host.Current.Quit);
        return true;
    }

    public static void CheckExcelDataUpdate()
    {
        if (currentVersionVo is not { } wanted || wanted.excelDataVersion == GlobalConstants.ExcelDataVersion)
        {
            CheckUpdateComplete();
            return;
        }

        ExcelDataUpdateManager.Instance.StartUpdate(() =>
        {
            GlobalConstants.ExcelDataVersion = wanted.excelDataVersion;
            GlobalConstants.isExcelReload = true;
            FinishUpdate(CheckUpdateComplete);
        });
        GlobalConstants.initializeState = InitializeState.StartUpdateExcelData;
    }

    public static void CheckUpdateComplete()
    {
        GlobalConstants.initializeState = InitializeState.UpdateComplete;
        SDKManager.Instance.StartShowGameNotice();
    }

    private static void FinishUpdate(Action next)
    {
        DataCollectionManager.Record(FlowStep.UpdateDone);
        SaveGameVersionConfig();
        next();
    }
}
