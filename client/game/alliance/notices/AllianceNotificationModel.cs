namespace Tessaroon.Client;

/// <summary>The one way in which the alliance tells the player something: tips, questions and the server's notices.</summary>
[DockButton("Alliance", "alliance_title", rank: 40, Badge = RedDotType.Alliance,
    Opener = nameof(OpenFromDock), OpensAt = nameof(LevelToOpen))]
public sealed class AllianceNotificationModel : Singleton<AllianceNotificationModel>, ISessionState
{
    public const string OkKey = "UI_Window_HeroLevelUpResult_04", CancelKey = "UI_Window_TwiceNotarize_04";

    /// <summary>Waits for a page that is still loading, and that would close the dialog when it opens.</summary>
    private string? untold;

    public static string Title => GameText.Of("player_info_panel_desc_005");

    private static AllianceModel Model => AllianceModel.Instance;

    private static int LevelToOpen => Model.GetOpenAllianceNeedLevel();

    private static bool IsPageOpen =>
        WindowManager.IsOpen(Model.HasLeague ? WindowType.Window_Alliance : WindowType.Window_AllianceCreated);

    public void ShowErrorTip(AllianceError errorCode) => TipManager.Instance.ShowErrorTip(AllianceErrorTexts.TipOf(errorCode));

    public void ShowErrorTwiceNotarize(AllianceError errorCode) => Tell(GameText.Of(AllianceErrorTexts.DialogOf(errorCode)));

    /// <summary>In a dialog where the player has something to correct, else in a tip.</summary>
    public void Explain(AllianceError errorCode)
    {
        if (AllianceErrorTexts.DialogOf(errorCode) == "") ShowErrorTip(errorCode);
        else ShowErrorTwiceNotarize(errorCode);
    }

    /// <summary>A finished text under the usual title, with OK.</summary>
    public void Tell(string message) => ShowAllianceTwiceNotarizeOneOK(Title, message, OkKey, null);

    /// <summary>The same above the player's page, which is opened first if need be.</summary>
    public void TellOnPage(string message)
    {
        if (IsPageOpen)
        {
            Tell(message);
            return;
        }

        untold = message;
        OpenPage(null);
    }

    /// <summary>For a page that has just opened. A notice that waits for the city is of more use here and now.</summary>
    public void TellWhatWaits()
    {
        var message = untold;
        untold = null;
        if (message is not null) Tell(message);
        else MessageQueueManager.Instance.CheckMessageQueue(MessageQueueType.AllianceJoin);
    }

    /// <summary>A finished question under the usual title, with Cancel.</summary>
    public void Ask(string question, string yesKey, Action yes) =>
        ShowAllianceTwiceNotarizeOneTwoButton(Title, question, yesKey, CancelKey, yes, null);

    /// <param name="OK">Not passed on: the button only closes the dialog.</param>
    public void ShowAllianceTwiceNotarizeOneOK(string title, string desc, string OKId, Action? OK) =>
        CommonUtil.ShowAllianceTwiceNotarizeOneOK(title, desc, OKId, null);

    public void ShowAllianceTwiceNotarizeOneTwoButton(
        string title, string desc, string notarizeId, string cancelId, Action? notarizeCallback, Action? cancelCallback) =>
        WindowManager.ShowWindow(
            WindowType.Window_AllianceTwiceNotarize,
            new Window_AllianceTwiceNotarizeScript.Param(
                title, desc, notarizeCallback, cancelCallback, NotarizeID: notarizeId, CancelID: cancelId));

    /// <summary>A notice may have waited, so the window that goes with it is chosen by how things stand now.</summary>
    public void ShowAllianceTwiceNotarize(SCLeagueNotice notice)
    {
        var first = ChatWords.Name(notice.msgParams.ElementAtOrDefault(0));
        var second = ChatWords.Name(notice.msgParams.ElementAtOrDefault(1));
        switch ((AllianceNoticeType)notice.type)
        {
            case AllianceNoticeType.Joined when Model.HasLeague:
                TellOnPage(GameText.Of("alliance_join_completion_desc_001", first));
                break;
            case AllianceNoticeType.Joined:
                // Dismissed while it waited. The next notice says so, also above an open page.
                MessageQueueManager.Instance.CheckMessageQueue(0);
                MessageQueueManager.Instance.CheckMessageQueue(MessageQueueType.AllianceJoin);
                break;
            case AllianceNoticeType.Dismissed:
                TellOnPage(GameText.Of("alliance_kick_panel_desc_002", notice.msgParams.Count < 2 ? "" : first, second));
                break;
            case AllianceNoticeType.Recalled:
                Tell(GameText.Of("alliance_recall_panel_desc_002", first));
                break;
            case AllianceNoticeType.WarWarning:
                WarnOfWar();
                break;
        }
    }

    public void ShowAllianceWindow(object? data)
    {
        if (Model.IsOpenAlliance()) OpenPage(data);
        else Tell(GameText.Of("alliance_unlock_panel_desc_001", Model.GetOpenAllianceNeedLevel()));
    }

    public void ShowAllianceTitanHuntResult(object? data) => WindowManager.ShowWindow(WindowType.Window_AllianceTitanHuntResult, data);

    public void ShowAllianceTitanHuntResults(object? data) =>
        MessageQueueManager.Instance.AddMessage(MessageQueueType.AllianceTitanHuntResults, isCheck: true, [data]);

    public void OnSessionEnded() => untold = null;

    private static void OpenFromDock() => Instance.ShowAllianceWindow(null);

    [PopUp(MessageQueueType.AllianceJoin)]
    [PopUp(MessageQueueType.AllianceKickedOut)]
    private static void ShowQueued(SCLeagueNotice notice) => Instance.ShowAllianceTwiceNotarize(notice);

    private static void OpenPage(object? data)
    {
        if (Model.HasLeague) Window_AllianceScript.Open(Window_AllianceScript.MenuType.Members);
        else WindowManager.ShowWindow(WindowType.Window_AllianceCreated, data);
    }

    private static void WarnOfWar() => Window_RedTwiceNotarizeScript.Ask(
        GameText.Of("alliance_war_out_tips_title"), GameText.Of("alliance_war_out_tips_desc_002"),
        () =>
        {
            if (Model.HasLeague) Window_AllianceScript.Open(Window_AllianceScript.MenuType.War);
        },
        "alliance_setting_panel_btn_001", CancelKey);
}
