namespace Tessaroon.Client;

/// <summary>Starts the advert network, keeps a film loaded and shows it. The network answers by the names of these methods.</summary>
public sealed partial class AdManager : Component
{
    private const float SecondsToSettle = 3;

    private DelayedCall? reload, reset;
    private bool isLoadingAd, isShowingAd, mopubSdkEnable;

    /// <summary>The network has reported a fault, which turns adverts off until the next start.</summary>
    private bool mopubException;

    public static AdManager Inst => SDKManager.Instance.SceneObject.GetOrAdd<AdManager>();

    public bool isSdkInit { get; private set; }

    public bool isSdkInitialing { get; private set; }

    private static ApplicationModel Switches => ApplicationModel.Instance;

    private static bool IsHidden => GameConfigManager.Instance.HideSDKLogin;

    private bool IsAllowed => !IsHidden && mopubSdkEnable && !Switches.AdSwitch();

    public void InitAdSdk()
    {
        Log.Info("init ad sdk");
        isSdkInitialing = true;
        CallNative("SDKRewardVideoInit");
    }

    public bool IsValid(string mopubId) => bool.TryParse(CallNative("isAdValid", mopubId), out var isValid) && isValid;

    /// <summary>Asking is what starts the load.</summary>
    public bool IsReady(AdType adType)
    {
        var unit = Switches.GetMopubId(adType);
        if (unit == "" || !IsAllowed || !isSdkInit || isShowingAd || mopubException) return false;
        if (IsValid(unit)) return true;
        if (isLoadingAd) return false;
        if (PingParams.Instance.GetPingSwitch()) PingUtil.Inst.StartTestPing();
        else LoadAd(adType);
        return false;
    }

    public void LoadAd(AdType adType)
    {
        if (!IsAllowed) return;
        isLoadingAd = true;
        CallNative("loadAd", Switches.GetMopubId(adType), GameConstants.AD_MOPUB_TIMEOUT.Value);
        Log.Info("RewardedVideo start to Load ad");
    }

    /// <summary>In a build without the SDK a film counts as watched at once.</summary>
    public void Show(string mopubId, AdType adType)
    {
        if (IsHidden)
        {
            onRewardedVideoCompleted(mopubId);
            onRewardedVideoClosed(mopubId);
        }

        if (!IsAllowed) return;
        isShowingAd = true;
        ClientData.Instance.NewSetMusicMute(true);
        CallNative("ShowAd", mopubId, $"{(int)adType}");
        Log.Info("RewardedVideo ad Show.");
    }

    public void ResetDefaultValue()
    {
        isLoadingAd = isShowingAd = false;
        RestoreMusic();
    }

    public void OnPingResult(float averagePing)
    {
        if (averagePing >= PingParams.Instance.PingThreshold)
        {
            Log.Info($"网太差，延迟为{averagePing}不下广告");
            return;
        }

        Log.Info($"网挺好，延迟为：{averagePing}，开始下载广告");
        LoadAd(AdType.AdTower);
        if (isLoadingAd) PingUtil.Inst.Reset();
    }

    /// <param name="parm">"1" if it has started now, "2" if it had before.</param>
    public void OnMopubInitSdkSuccess(string parm)
    {
        const string line = "RewardedVideo OnMopubInitSdkSuccess======";
        Log.Info(line + parm);
        mopubSdkEnable = isSdkInit = true;
        isSdkInitialing = false;
        PingParams.Instance.Initial(OnPingResult);
        if (string.IsNullOrEmpty(parm)) return;
        if (parm is "1" or "2") Log.Info(line + (parm == "1" ? "init success" : "already success"));
        IsReady(AdType.AdTower);
    }

    public void onAdLoaded(string mopubId)
    {
        isLoadingAd = false;
        mopubException |= !IsValid(mopubId);
        Log.Info("RewardedVideo ad onAdLoaded.");
    }

    public void onRewardedVideoCompleted(string mopubId)
    {
        Log.Info("Rewarded video ad complete");
        AdNetManager.Instance.ReadyGetReward();
    }

    public void onRewardedVideoClosed(string mopubId)
    {
        reset?.Cancel();
        reset = CallLater(SecondsToSettle, ResetDefaultValue);
        Log.Info("Rewarded video ad close");
        NotificationManager.Instance.Notify(ApplicationCMD.START_GET_REWARD_VIDEO, 1);
        RestoreMusic();
    }

    private static void RestoreMusic() => ClientData.Instance.NewSetMusicMute(!PlayerModel.Instance.MusicSetting);

    private static string CallNative(string method, params object?[] arguments) =>
        !IsHidden && SDKManager.Instance.sdkObj is SDKForAndroid android ? android.AndroidCallRetStr(method, arguments) : "";
}
