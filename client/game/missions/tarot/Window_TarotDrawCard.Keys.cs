namespace Tessaroon.Client;

// The keys: the bar that the day's gems fill, and the films of a server that offers them.
public sealed partial class Window_TarotDrawCard
{
    private const string KeyPicture = "Ui_Tarot_frame_016";

    [Child("Window/FlopGroup/Text_AdDesc")] private readonly Text Text_AdDesc = null!;
    [Child("Window/FlopGroup/Rect_Slider")] private readonly SceneObject gemGroup = null!;
    [Child("Window/FlopGroup/Rect_Slider/Text_DiamondDesc")] private readonly Text Text_DiamondDesc = null!;
    [Child("Window/FlopGroup/Rect_Slider/Slider_Diamond")] private readonly MissionProgress Slider_Diamond = null!;
    [Child("Window/FlopGroup/Rect_Slider/Image_Diamond")] private readonly Transform diamondTargetTf = null!;
    [Child("Window/FlopGroup/Rect_Slider/Image_Icon")] private readonly Transform flopKeyStartTf = null!;
    [Child("Window/FlopGroup/Buttons/GameButton_Flop/Face/Price/Icon")] private readonly Transform flopKeyTargetTf = null!;
    [Child("Window/FlopGroup/Buttons/GameButton_Flop/Face/Price/Text")] private readonly Text Text_FlopCount = null!;
    [Child("Window/FlopGroup/Buttons/GameButton_Flop/Glow")] private readonly SceneObject effectObj = null!;
    [Child("Window/FlopGroup/Buttons/GameButton_Play")] private readonly GameButton GameButton_Play = null!;
    [Child("Window/FlopGroup/Buttons/GameButton_Play/Face/Text")] private readonly Text Text_Play = null!;
    [Child("Window/FlopGroup/Buttons/GameButton_Play/Face/Price/Text")] private readonly Text Text_PlayNum = null!;

    private int lastFinishTaskNum, remainFlopKeyCount;
    private bool diamonShowResetTime;

    private static int GemsOfToday => int.CreateSaturating(Tarot.dayGainDiamond);

    private static int GemsShown => Math.Min(Tarot.GetLastPlayAnimDiamond(), GemsOfToday);

    private static bool HasNewGems => !Tarot.isOnlyAd && GemsShown < GemsOfToday && GetDiamondTaskState(GemsShown).Needed > 0;

    private static GemLadder GetDiamondTaskState(int gems) => GemLadder.Of(Tarot.diamondTaskList, gems);

    private Text KeyLine => Tarot.isOnlyAd ? Text_AdDesc : Text_DiamondDesc;

    private static void OnClickPlay()
    {
        if (Tarot.TarotCanAd()) AdNetManager.Instance.WatchAdverRewardStart(AdType.Tarot);
        else TipManager.Instance.ShowErrorTip("video_lose_notice_desc_002");
    }

    private static void AdPlayFinish()
    {
        if (AdNetManager.Instance.CurrentAdType == AdType.Tarot) AdNetManager.Instance.GetAdReward();
    }

    private void ShowKeys()
    {
        gemGroup.Active = !Tarot.isOnlyAd;
        Text_AdDesc.SceneObject.Active = Tarot.isOnlyAd;
        if (Tarot.isOnlyAd)
        {
            lastFinishTaskNum = 0;

            // Another server's text may name the sum in up to three places.
            var all = Tarot.sumPlayAdvertCount;
            var films = GameText.Of("tarot_suit_task_video_txt", Tarot.currentPlayAdvertCount, all, all, all);
            DescribeKeys(films, areAllEarned: Tarot.currentFlopCount >= Tarot.sumFlopCount);
        }
        else
        {
            lastFinishTaskNum = GetDiamondTaskState(GemsShown).Finished;
            SetDiamondTaskInfo(GemsShown);
        }

        SetFlopKeyInfo();
        SetAdCDTime();
    }

    /// <summary>Says how keys are earned, and once all are, when the new cards come.</summary>
    private void DescribeKeys(string source, bool areAllEarned)
    {
        diamonShowResetTime = areAllEarned;
        KeyLine.Value = areAllEarned ? Text_ResetTime.Value : source;
    }

    private void SetFlopKeyInfo()
    {
        remainFlopKeyCount = Math.Max(0, lastFinishTaskNum + Tarot.currentPlayAdvertCount - Tarot.currentFlopCount);
        var left = $"x{remainFlopKeyCount}";
        Text_FlopCount.Value = remainFlopKeyCount < 1 ? $"<color=#F65356>{left}</color>" : left;
        effectObj.Active = remainFlopKeyCount > 0;
    }

    private void SetDiamondTaskInfo(float gems)
    {
        var ladder = GetDiamondTaskState((int)MathF.Ceiling(gems));
        if (ladder.Needed < 1) Slider_Diamond.Show(1, GameText.Of("tarot_suit_all_task_complete"));
        else Slider_Diamond.Show(ladder.Gathered, ladder.Needed);
        var gemsForKeys = GameText.Of("tarot_suit_task_gem_txt", ladder.Finished, ladder.Tasks, ladder.Needed);
        DescribeKeys(gemsForKeys, areAllEarned: ladder.Needed < 1);
        if (ladder.Finished <= lastFinishTaskNum) return;
        lastFinishTaskNum = ladder.Finished;
        FlyKey(flopKeyStartTf, SetFlopKeyInfo);
    }

    private void FlyKey(Transform start, Action arrived) => ResourceHarvestManager.Instance.Play(
        start.WorldPosition, flopKeyTargetTf.WorldPosition, IconType.Tarot, KeyPicture, 1, totalCallback: () =>
        {
            if (IsOpen) arrived();
        });

    /// <summary>Opens the window that hands new gems to the bar, if the bar has not shown all of today's.</summary>
    private void OfferNewGems()
    {
        if (!IsOpen || !flopGroup.Active || !HasNewGems) return;
        WindowManager.ShowWindow(
            WindowType.Window_TarotGainDiamond,
            new Window_TarotGainDiamond.Param(GemsOfToday, GemsShown, diamondTargetTf.WorldPosition, GainDiamondCallback));
    }

    /// <summary>The bar takes a second for each key that it reaches.</summary>
    private void GainDiamondCallback(Window_TarotGainDiamond.Param gain)
    {
        if (!IsOpen) return;
        lockGo.Active = true;
        var target = Math.Min(gain.dayGainDiamond, Tarot.diamondTaskList.Sum());
        var seconds = Math.Max(0.75f, GetDiamondTaskState(target).Finished - lastFinishTaskNum);
        Tweens.Value(WhileOpen, gain.lastDiamond, target, seconds, SetDiamondTaskInfo).Eased(Ease.Linear).Then(RefreshTarotInfo);
        Tarot.SetLastPlayAnimDiamond(gain.dayGainDiamond);
    }

    private void SetAdCDTime()
    {
        GameButton_Play.SceneObject.Active = Tarot.sumPlayAdvertCount > 0;
        if (Tarot.sumPlayAdvertCount == 0) return;
        var filmsLeft = Math.Max(0, Tarot.sumPlayAdvertCount - Tarot.currentPlayAdvertCount);
        var pause = filmsLeft > 0 ? ActivityModel.SecondsUntil(Tarot.tarotAdEndTime) : 0;
        GameButton_Play.SetButtonEnable(filmsLeft > 0);
        Text_Play.Value = GameText.Of(pause > 0 ? "advert_next_time_txt" : "video_panel_btn_001");
        Text_PlayNum.Value = pause > 0 ? TimeHelper.ToTimeText4(pause) : $"x{filmsLeft}";
    }

    private void OnGetAdRewardSuccess(int adType)
    {
        if (adType == (int)AdType.Tarot) FlyKey(GameButton_Play.Transform, ShowKeys);
    }
}
