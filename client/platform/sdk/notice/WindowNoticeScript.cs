namespace Tessaroon.Client;

/// <summary>Holds the login while a notice is in force, and counts down to its end.</summary>
[Window(WindowType.Window_Notice, "Window_Notice/Window_Notice", Level = 2)]
public sealed class WindowNoticeScript : UIWindow
{
    private const int TapsToPass = 8, ShortTimeLength = 8, SecondsPastEnd = 2;

    [Child("time")] private readonly Text time = null!;
    [Child("Bg")] private readonly Button background = null!;
    [Child("clock")] private readonly Button clock = null!;
    [Child("GameButton_Close")] private readonly GameButton close = null!;
    [Child("GameButton_Notarize")] private readonly GameButton confirm = null!;
    [Child("GameButton_Notarize/Text_Notarize")] private readonly Text confirmText = null!;
    [Child("scrollView_notice/Viewport/content")] private readonly Text content = null!;

    private Param notice = new(0, "", "");
    private int clickClockTime;

    public override bool IsAutoClose => false;

    private long MillisecondsLeft => notice.endTime - TimeHelper.GetCurrentUTC();

    public override void OnBack() => onClickCloseBtn();

    protected override void OnInit()
    {
        close.Clicked += onClickCloseBtn;
        background.Clicked += onHandleClickCancel;
        clock.Clicked += onClickClock;
        confirm.Clicked += Confirm;
    }

    protected override void OnData()
    {
        Take(Data);
        if (IsOpen) StartCountdown();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen<Param>(ApplicationCMD.GAME_NOTICE_TIME_CHANGE, NoticeTimeChange);
        Listen(ApplicationCMD.GAME_NOTICE_CLOSE, onClickCloseBtn);
        clickClockTime = 0;
        StartCountdown();
    }

    [Scene("start/notice")]
    private static void ShowScene(SceneContext scene)
    {
        StartScenes.ShowAt(scene, InitializeState.UpdateComplete);
        const string text = "Good morning!\n\nWe are sweeping the streets and oiling the gate. Your city is safe, and the farms go on "
            + "working while you wait.\n\nWhen the clock has run down you are let in by yourself. Thank you for your patience!";
        scene.ShowWindow(WindowType.Window_Notice, new Param(TimeHelper.GetCurrentUTC() + 3_599_000, text, StartScenes.Link));
    }

    private void Take(object? data)
    {
        if (data is Param given) notice = given;
        content.Value = notice.content;
        confirmText.Value = GameText.Of(notice.url == "" ? "UI_Window_HeroLevelUpResult_04" : "mail_main_panel_btn_001");
    }

    private void NoticeTimeChange(Param changed)
    {
        Take(changed);
        StartCountdown();
    }

    /// <summary>The clock only ticks, for a day at most. The time that is shown is worked out anew at each tick.</summary>
    private void StartCountdown()
    {
        TimerManager.Remove(ClockType.GameNoticeTimer);
        var seconds = Math.Clamp(MillisecondsLeft / 1000, 0, TimeSpan.SecondsPerDay) + SecondsPastEnd;
        var beat = TimerManager.Add(ClockType.GameNoticeTimer, seconds, owner: WhileOpen);
        beat.OnUpdate += _ => SetClockTime();
        beat.OnComplete += () => SetTimeout(StartCountdown, 0);
        ShowTime(MillisecondsLeft / 1000);
    }

    private void SetClockTime()
    {
        ShowTime(MillisecondsLeft / 1000 - 1);

        // Closed any earlier, it would be found still in force and open again at once.
        if (MillisecondsLeft >= 0) return;
        NetConnectManager.Instance.isKickPlayerTip = false;
        onClickCloseBtn();
    }

    private void ShowTime(long seconds)
    {
        time.Value = TimeHelper.ToTimeText6(int.CreateSaturating(Math.Max(seconds, 0)));
        time.FontSize = time.Value.Length > ShortTimeLength ? 36 : 50;
    }

    private void Confirm()
    {
        if (notice.url == "") onHandleClickCancel();
        else Device.OpenLink(notice.url);
    }

    private void onHandleClickCancel() => clickClockTime = 0;

    /// <summary>Eight taps on the clock let in those who do the maintenance.</summary>
    private void onClickClock()
    {
        if (++clickClockTime != TapsToPass) return;
        Close();
        NotificationManager.Instance.Notify(ApplicationCMD.NO_GAME_NOTICE);
    }

    private void onClickCloseBtn()
    {
        Close();
        RemoteResourcesManager.Instance.ClearData();
        GameUpdateManager.StartCheckForceUpdate(1);
    }

    /// <param name="endTime">Unix milliseconds.</param>
    /// <param name="url">May be empty.</param>
    public sealed record Param(long endTime, string content, string url);
}
