/*
 * Offers a film through a balloon that can be tapped, or counts down on a plate to the next one.
 * OnOpen ties a clock, a late update and three notifications to one Lifetime, which OnClose ends.
 * On each clock tick UpdateText decides between balloon and plate, and in between ShowPlate keeps
 * hiding or showing the plate as its place on the canvas changes. A tap only opens a window;
 * playing the film and fetching its reward are set off by the notifications.
 */
namespace Tessaroon.Client;

/// <summary>The balloon over the city that offers a film, or says when the next one comes.</summary>
public sealed class HomeAdvert
{
    private const string Lively = "effect_UI_ballon_1", Idle = "effect_UI_ballon_1_idle";

    /// <summary>How far the round buttons reach from the right edge.</summary>
    private const int SideEntries = 165;

    /// <summary>How far the player's plate and the builders reach from the upper left corner of the screen.</summary>
    private static readonly Vector2 Builders = new(290, 560);

    [Child("Plate")] private readonly Transform plate = null!;
    [Child("Text")] private readonly TimeLeftText coolDown = null!;
    [Child("Balloon")] private readonly ClipPlayer balloon = null!;
    [Child("Balloon/Icons/Icon1")] private readonly SceneObject idleIcon = null!;
    private readonly SceneObject anchor;
    private Lifetime? whileOpen;
    private bool isPausing;

    public HomeAdvert(SceneObject place)
    {
        anchor = place;
        place.Bind(this);
        foreach (var target in place.GetAllBelow<HomeScreenElement>(inactiveToo: true)) target.SetClickEvent(ClickVideo);
    }

    private static ApplicationModel Switches => ApplicationModel.Instance;

    private static AdManager Ads => AdManager.Inst;

    /// <summary>There its words would mix with those of the builders, or be cut off by the round buttons.</summary>
    private bool IsCovered
    {
        get
        {
            // The canvas has its origin in the middle, so the screen's upper left corner is
            // (-width / 2, height / 2), and what lies below it has a negative Y. A plate that
            // begins 200 to the right and 300 down gives (200, -300), which is within 290 by 560
            // and so covered.
            var corner = plate.LocalToCanvas(new(plate.Rect.Min.X, plate.Rect.Max.Y)) - (Display.Size * new Vector2(-0.5f, 0.5f));
            var right = plate.LocalToCanvas(plate.Rect.Max).X;
            return (corner.X < Builders.X && -corner.Y < Builders.Y) || right > (Display.Size.X / 2) - SideEntries;
        }
    }

    private static string AdUnit => Switches.GetMopubId(AdType.AdTower);

    public void OnOpen()
    {
        CheckFBVisible();
        whileOpen = new(anchor);
        RunTimer.Instance.AddClock(UpdateText, whileOpen);
        RunTimer.Instance.AddLateUpdate(ShowPlate, whileOpen);
        var events = NotificationManager.Instance;
        events.Add(ApplicationCMD.START_PLAY_REWARD_VIDEO, OnPlayRewardVideo, whileOpen);
        events.Add(ApplicationCMD.START_GET_REWARD_VIDEO, AdPlayFinish, whileOpen);
        events.Add(ApplicationCMD.SERVER_SWITCH_UPDATE, CheckFBVisible, whileOpen);
        if (Ads is { isSdkInit: false, isSdkInitialing: false }) Ads.InitAdSdk();
        AdNetManager.Instance.ClaimPendingReward();
        // Sets the view at once instead of leaving it stale until the first tick.
        UpdateText();
    }

    public void OnClose() => whileOpen?.End();

    public void CheckFBVisible() =>
        anchor.Active =
            Switches.GetSwitch(SwitchConstants.REWARD_VIDEO_SWITCH) == "0" && Switches.isAdAbTestSeeAd && Switches.OpenPellmoraAd;

    public void OnPlayRewardVideo()
    {
        if (Ads.IsReady(AdType.AdTower)) Ads.Show(AdUnit, AdType.AdTower);
        else TipManager.Instance.ShowErrorTip("video_lose_notice_desc_001");
    }

    public void UpdateText()
    {
        // The daily limit is 0 until the server has sent its record of films.
        var isOffered = AdUnit != "" && !GuideManager.Instance.IsGuide && PlayerModel.Instance.rewardVideoDailyLimit > 0;
        var wait = CommonUtil.GetRewardVideoEndTime();
        isPausing = isOffered && wait > 0;
        ShowPlate();
        // With a wait of 30 the countdown runs and the balloon is off; with 0 it is the other way
        // round. With no offer both are off.
        balloon.SceneObject.Active = isOffered && wait <= 0;
        if (isPausing) coolDown.Show(wait, static time => $"{GameText.Of("advert_next_time_txt")}\n{time}");
        if (!balloon.SceneObject.Active) return;
        idleIcon.Active = !Ads.IsReady(AdType.AdTower);
        var clip = idleIcon.Active ? Idle : Lively;
        // This is reached on every tick, so a clip that is already running is left alone; playing
        // it again would keep throwing it back to its start.
        if (balloon.CurrentName != clip || !balloon.IsPlaying) balloon.Play(clip);
    }

    private void ShowPlate() => plate.SceneObject.Active = coolDown.SceneObject.Active = isPausing && !IsCovered;

    private static void AdPlayFinish()
    {
        // The notification can concern a film of another type, whose reward is not for this
        // balloon to fetch.
        if (AdNetManager.Instance.CurrentAdType == AdType.AdTower) AdNetManager.Instance.GetAdReward();
    }

    private static void ClickVideo(SceneObject target)
    {
        if (AdUnit == "" || !(Switches.isAdAbTestSeeAd || Switches.OpenPellmoraAd)) return;
        SoundManager.Instance.PlaySound(CitySounds.Tap);
        WindowManager.ShowWindow(WindowType.Window_RewardVideoShow);
    }
}
