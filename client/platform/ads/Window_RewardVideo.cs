namespace Tessaroon.Client;

/// <summary>Shows what a film brings, when the next can be seen, and how full the day's chest is.</summary>
[Window(WindowType.Window_RewardVideoShow, "Window_RewardVideo/Window_RewardVideo", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_RewardVideo : ConfirmationWindow<ValueTuple>
{
    private const string ReminderKey = "RewardVideoShow";
    private const int FilmDrop = 1000099, ReminderChanged = 440008, OpeningSound = 2003;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton close = null!;
    [Child("Rect_Top/Text")] private readonly Text subtitle = null!;
    [Child("GameButton_Ok")] private readonly GameButton watch = null!;
    [Child("GameButton_Wait")] private readonly SceneObject wait = null!;
    [Child("GameButton_Wait/Text")] private readonly TimeLeftText waitTime = null!;
    [Child("Rect_Rewards/Content")] private readonly PrizeCell[] rewards = null!;
    [Child("Spam")] private readonly Toggle reminder = null!;
    [Child("Image_RaidEnergyBg")] private readonly Slider progress = null!;
    [Child("Image_RaidEnergyBg/Text")] private readonly Text progressText = null!;
    [Child("box")] private readonly GameButton chest = null!;
    [Child("box_effect_reward_light")] private readonly SceneObject chestLight = null!;
    [Child("Layout_Tip/Image_Icon")] private readonly GameButton rules = null!;
    private readonly WatchGuard guard = new();

    private static float baseAdTimes => GameConstants.AD_WATCHER_BOX_COUNT.Value;

    private static int Watched => PlayerModel.Instance.videoAdverBoxDay;

    protected override void bindingData()
    {
        close.Clicked += Close;
        chest.Clicked += boxClickEvent;
        watch.Clicked += () =>
        {
            if (guard.Passes()) AdNetManager.Instance.WatchAdverRewardStart(AdType.AdTower);
        };
        rules.Clicked += () => TipManager.Instance.ShowCommonTip(
            null, GameText.Of("ad_video_rules_txt"), new(0, chest.Transform.WorldPosition.Y + 1.5f));
        reminder.Changed += CheckToggleValueChanged;
        RunTimer.Instance.AddClock(OnUpdate, this);
    }

    protected override void initUI()
    {
        guard.Reset();
        SoundManager.Instance.PlaySound(OpeningSound);
        Say(GameText.Of("video_title"), GameText.Of("video_eachclick_tip"));
        subtitle.Value = GameText.Of("video_addition_gettip", baseAdTimes);
        reminder.SetSilently(Settings.GetInt(ReminderKey, 1) == 1);
        rewards.Fill(DropHelper.GetDropInfo(FilmDrop), (cell, reward) => cell.Show(reward.type, reward.amountType, reward.amount));
        UpdateText();
    }

    private static void CheckToggleValueChanged(bool isOn)
    {
        Log.Info($"CheckToggleValueChanged======={isOn}");
        Settings.Set(ReminderKey, isOn ? 1 : 0);
        DataCollectionManager.Instance.LoadFbAdCollection(ReminderChanged, isOn ? "1" : "0");
    }

    private void OnUpdate()
    {
        if (IsOpen) UpdateText();
    }

    private void UpdateText()
    {
        var seconds = CommonUtil.GetRewardVideoEndTime();
        wait.Active = seconds > 0;
        watch.SceneObject.Active = seconds <= 0;
        if (wait.Active) waitTime.Show(seconds);
        progress.Value = Watched / baseAdTimes;
        progressText.Value = GameText.Of("raids_rank_panel_desc_002", Watched, baseAdTimes);
        chestLight.Active = Watched >= baseAdTimes;
    }

    private void boxClickEvent()
    {
        if (Watched < baseAdTimes)
        {
            RewardDetails.ShowWords(
                "video_addition_chest_name", "video_addition_chest_tips", chest.Transform.WorldPosition + Vector2.UnitY);
        }
        else if (PayGuard.Passes())
        {
            Net.Send(new CSObtainVideoAdverBoxReward(), false);
        }
    }
}
