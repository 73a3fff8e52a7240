/*
 * Decides when the next reward video is loaded and takes the ad SDK's reports. An error leads
 * through InvokeLoadRewardVideo to a delayed ReLoadRewardVideo, which checks the state of the game
 * again before it calls LoadAd.
 */
namespace Tessaroon.Client;

public sealed partial class AdManager
{
    private static bool IsClosed => Switches.GetSwitch(SwitchConstants.REWARD_VIDEO_SWITCH) == "1";

    public bool IsLoadingAd() => isLoadingAd;

    public bool IsShowingAd() => isShowingAd;

    public void SetLoadingState(bool state) => isLoadingAd = state;

    public void InvokeLoadRewardVideo(float seconds)
    {
        // Only one reload waits at a time; a new one replaces it.
        reload?.Cancel();
        if (!IsClosed && SceneObject.Active) reload = CallLater(seconds, ReLoadRewardVideo);
        else isLoadingAd = false;
    }

    public void ReLoadRewardVideo()
    {
        if (IsHidden) return;
        // Cleared before the checks, so a reload refused during battle or login does not leave the
        // manager marked as loading.
        isLoadingAd = false;
        if (IsClosed || BattleManager.Instance.IsInBattle || WindowManager.IsOpen(WindowType.WINDOW_LOGIN)) return;
        reload?.Cancel();
        LoadAd(AdType.AdTower);
    }

    public void OnMopubInitSdkFailed(string parm)
    {
        Log.Info($"RewardedVideo OnMopubInitSdkFailed======{parm}");
        mopubSdkEnable = isSdkInit = isSdkInitialing = false;
    }

    public void OnMopubEnable(string parm)
    {
        Log.Info($"RewardedVideo OnMopubEnable======{parm}");
        // Any other text leaves the flag as it was.
        if (parm is "0" or "1") mopubSdkEnable = parm == "1";
    }

    public void onError(string error)
    {
        if (isShowingAd) return;
        Log.Info($"RewardedVideo error=={error}");
        InvokeLoadRewardVideo(GameConstants.AD_MOPUB_RETRY_INTE.Value);
    }

    public void onMopubError(string mopubId) => mopubException = true;

    public void onLoggingImpression(string mopubId) => Log.Info("RewardedVideo ad impression", mopubId);

    public void onAdClicked(string mopubId) => Log.Info("RewardedVideo ad clicked", mopubId);
}
