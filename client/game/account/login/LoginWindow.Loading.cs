namespace Tessaroon.Client;

// What is loaded before the connection is made, and while the server sends the player's data.
public sealed partial class LoginWindow
{
    /// <summary>The start window's bar has just filled. A second one is worth showing only where there is a wait to explain.</summary>
    private const float SecondsWithoutBar = 2;

    private static readonly HostValues Values = new();

    [Child("Slider_Loding")] private readonly Slider Slider_Loading = null!;
    [Child("DownloadTip")] private readonly WindowDownloadTip downloadTip = null!;

    private float beforAssetWeight = 0.5f, guideBattleAssetWeight = 0.5f;

    /// <summary>The assets of the home screen have been loaded.</summary>
    public static bool IsLoadSecondCom { get => Values.Get(false); set => Values.Set(value); }

    public static void ReadHotFix()
    {
        hotMgr.ReleaseAll();
        hotMgr.Init();
    }

    private static void ReloadPatch()
    {
        ReadHotFix();
        hotMgr.appdomain?.Invoke(hotMgr.EntryClass, "InitMessageManager");
    }

    private void loadInitGameAsset()
    {
        DataCollectionManager.Record(FlowStep.AssetsBegun);
        SetTimeout(() => SetLoadingActive(!GlobalConstants.isGameFinish), SecondsWithoutBar);
        if (Settings.GetInt("BeforLoadGuideBattle") == 1)
        {
            beforAssetWeight = 1;
            guideBattleAssetWeight = 0;
        }
        BeforInGameLoadManager.Instance.Load(handleOnLoadBeforAssetProgressChange, handleOnLoadAssetFinished);
        if (ShowDownloads()) downloadTip.StartDownload();
    }

    /// <summary>False when nothing has to be downloaded any more.</summary>
    private bool ShowDownloads()
    {
        var (arrived, all) = BeforInGameLoadManager.Instance.Downloads;
        downloadTip.SetProgress(arrived, all);
        return arrived < all;
    }

    private void SetLoadingActive(bool shown) => Slider_Loading.SceneObject.Active = shown;

    private void handleOnLoadBeforAssetProgressChange(float progress)
    {
        if (!IsOpen) return;
        Slider_Loading.Value = beforAssetWeight * progress;
        if (!ShowDownloads()) downloadTip.StopCheck();
    }

    private void handleOnLoadAssetFinished()
    {
        if (!IsOpen || GlobalConstants.isGameFinish) return;
        GlobalConstants.isBeforLoadGuideBattle = false;
        GlobalConstants.isGameFinish = true;
        SetLoadingActive(false);
        Connect();
        DataCollectionManager.Record(FlowStep.AssetsDone);
        LoadSecondRes();
    }

    private void LoadSecondRes()
    {
        DataCollectionManager.Record(FlowStep.HomeAssetsBegun);
        RunTimer.Instance.StartRoutine(CityPreparation.Run(LoadSecondComplete));
    }

    private void LoadSecondComplete()
    {
        DataCollectionManager.Record(FlowStep.HomeAssetsDone);
        IsLoadSecondCom = true;
        showSucceedUI();
    }
}
