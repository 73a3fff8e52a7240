namespace Tessaroon.Client;

// Videos that are watched for a reward.
public sealed partial class SCAccountHandler
{
    private const string VideoLost = "video_lose_notice_desc_001", NoReward = "video_no_reward";
    private const float AboveTheBalloon = 400;

    /// <summary>Keys of the device's settings. They carry the player's id, so that nobody claims what another has watched.</summary>
    public static string RewardSettledKey => $"{GlobalConstants.HasGetRewardVideo}_{PlayerModel.Instance.ID}";

    /// <inheritdoc cref="RewardSettledKey"/>
    public static string RewardTypeKey => $"{GlobalConstants.CurrentRewardVideoType}_{PlayerModel.Instance.ID}";

    [Receives]
    public void OnSCWatchVideoAdverStart(SCWatchVideoAdverStart message)
    {
        if (message.errorCode == 0)
        {
            NotificationManager.Instance.Notify(ApplicationCMD.START_PLAY_REWARD_VIDEO);
            NotificationManager.Instance.Notify(ApplicationCMD.START_PLAY_REWARD_VIDEO_INVITE);
            WindowManager.HideWindow(WindowType.Window_RewardVideoShow);
            return;
        }

        TipManager.Instance.ShowErrorTip(VideoLost);
        var player = PlayerModel.Instance;
        Log.Error(
            $"Video start is error :{message.errorCode},currentTime:{PlayerInfoModel.Instance.CurrentTimestamp}," +
            $"lastVideoAdverTime:{player.lastVideoAdverTime},rewardVideoDailyLimit:{player.rewardVideoDailyLimit}," +
            $"rewardVideoIntervalTime:{player.rewardVideoIntervalTime},rewardVideoNumDay:{player.rewardVideoNumDay}");
    }

    [Receives]
    public void OnSCWatchAdverRewardStart(SCWatchAdverRewardStart message)
    {
        if (message.errorCode == 0)
        {
            NotificationManager.Instance.Notify(ApplicationCMD.START_PLAY_REWARD_VIDEO);
            return;
        }

        if (message.errorCode == (int)FilmRefusal.StoreIsFull) TipManager.Instance.ShowErrorTip("collect_food_full_tips", AboveTheBalloon);
        else TipManager.Instance.ShowErrorTip(VideoLost);
        Log.Error($"Reward Video is cd ing==={message.errorCode}");
    }

    [Receives]
    public void OnSCWatchVideoAdver(SCWatchVideoAdver message)
    {
        // A claim may be repeated while its answer is on its way; the refusal of the second is no news.
        if (message.errorCode != 0 && AdNetManager.Instance.HasPendingReward) TipManager.Instance.ShowErrorTip(NoReward);
        if (message.errorCode is not (0 or (int)FilmRefusal.NotNow)) return;
        Settings.Set(RewardSettledKey, 1);
        if (message.errorCode != 0) Log.Warn("Reward Video get reward  not time yet ");
        else if (!GuideManager.Instance.IsGuide) ShowRewards(FromType.FROM_REWARD_VIDEO, message.dropInfo, ShowFullChest);
    }

    [Receives]
    public void OnSCWatchAdverReward(SCWatchAdverReward message)
    {
        Settings.Set(RewardSettledKey, 1);
        if (message.errorCode != 0) TipManager.Instance.ShowErrorTip(NoReward);
        if (message.errorCode != 0 || GuideManager.Instance.IsGuide) return;
        if (message.adType == 1) ShowRewards(FromType.FROM_REWARD_VIDEO_WATCH_TOWER, message.dropInfo);
        if (message.adType is 2 or 3)
        {
            var amount = GameText.Of("tower_add_number_txt_001", message.changeEnergy);
            TipManager.Instance.ShowRevertEnergyTip(GameText.Of(message.adType == 2 ? "ad_key3" : "ad_key4"), amount, "1");
        }

        NotificationManager.Instance.Notify(ApplicationCMD.GET_AD_REWARD_SUCCESS, message.adType);
    }

    [Receives]
    public void OnSCObtainVideoAdverBoxReward(SCObtainVideoAdverBoxReward message)
    {
        if (Granted(message.errorCode == 0)) ShowRewards(FromType.FROM_REWARD_VIDEO, message.dropInfo);
        else Log.Error($"OnSCObtainVideoAdverBoxReward ======{message.errorCode}");
    }

    private static void ShowRewards(FromType source, List<DBonus> rewards, Action? ok = null) => WindowManager.ShowWindow(
        WindowType.Window_SummonBoxGetReward, new Window_SummonBoxGetReward.Param { FromType = (int)source, DDropInfo = rewards, Ok = ok });

    /// <summary>The film that fills the chest leads to it.</summary>
    private static void ShowFullChest()
    {
        if (PlayerModel.Instance.videoAdverBoxDay < GameConstants.AD_WATCHER_BOX_COUNT.Value) return;
        WindowManager.ShowWindow(WindowType.Window_RewardVideoShow);
    }

    /// <summary>Asks again for a reward whose answer was lost with the connection.</summary>
    private static void ClaimUnsettledVideo()
    {
        if (ScreenManager.CurrentScreen == ScreenType.HOME_SCREEN) AdNetManager.Instance.ClaimPendingReward();
    }
}
