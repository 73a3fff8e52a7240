namespace Tessaroon.Client;

// The support page and the about page.
public abstract partial class SettingsWindow
{
    private const int TermsLink = 101, PrivacyLink = 201, TapsForTestMode = 5;

    [Child(TabRow + "/Toggle_Support/new")] private readonly SceneObject tabBadge = null!;
    [Child("Rect_Support/GameButton_Support/new")] private readonly SceneObject deskBadge = null!;
    [Child("Rect_Support/GameButton_Support")] private readonly GameButton desk = null!;
    [Child("Rect_Support/GameButton_Faq")] private readonly GameButton questions = null!;
    [Child("Rect_Support/GameButton_Announcements")] private readonly GameButton news = null!;
    [Child("Rect_Support/GameButton_GiftCode")] private readonly GameButton giftCode = null!;
    [Child("Rect_Support/GameButton_RecentActivity")] private readonly GameButton recent = null!;
    [Child("Rect_About/GameButton_Terms")] private readonly GameButton terms = null!;
    [Child("Rect_About/GameButton_Privacy")] private readonly GameButton privacy = null!;
    [Child("Rect_About/Account_Btn")] private readonly GameButton accountLabel = null!;
    [Child("Rect_About/Version_Btn")] private readonly GameButton versionLabel = null!;
    [Child("Rect_About/Text_Account")] private readonly Text account = null!;
    [Child("Rect_About/Text_Version")] private readonly Text version = null!;
    [Child("Rect_About/aboutText")] private readonly Text about = null!;

    private int clickVersionTimes;

    private static void openWebPage(int sn)
    {
        if (ConfGameSupport.Get(sn) is { } row) Sdk.OpenSdkLink(row.link);
    }

    /// <summary>In a player's build the hidden gestures do nothing.</summary>
    private static void SetTestMode(bool isOn)
    {
        if (!DebugTools.AreInstalled) return;

        GameConfigManager.Instance.TestPattern = isOn;
        Log.ShowLog = true;
        OutLog.SetShown(isOn);
    }

    private void WireSupport()
    {
        desk.Clicked += Sdk.ShowConversation;
        questions.Clicked += Sdk.ShowAllFaqs;
        news.Clicked += Sdk.ShowCSFaqSection;
        giftCode.Clicked += () => WindowManager.ShowWindow(WindowType.Window_GiftCode);
        recent.Clicked += () => WindowManager.ShowWindow(WindowType.Window_RecentActivity);
        terms.Clicked += () => openWebPage(TermsLink);
        privacy.Clicked += () => openWebPage(PrivacyLink);
        accountLabel.Clicked += () => SetTestMode(false);
        versionLabel.Clicked += CountVersionTap;
        NotificationManager.Instance.Add(ApplicationCMD.GET_UNREAD_SERVICE_MSG_COUNT, GetUnReadMsgCount, PresentLife);
    }

    private void CountVersionTap()
    {
        clickVersionTimes = (clickVersionTimes + 1) % TapsForTestMode;
        if (clickVersionTimes == 0) SetTestMode(true);
    }

    /// <param name="value">The number; an event without one means that all has been read.</param>
    private void GetUnReadMsgCount(object? value)
    {
        Player.serviceUnReadMsgCount = value as int? ?? 0;
        ShowSupport();
    }

    private void ShowSupport()
    {
        var switches = ApplicationModel.Instance;
        tabBadge.Active = deskBadge.Active = Player.serviceUnReadMsgCount >= 1;
        giftCode.SceneObject.Active = switches.UseCodeGiftSwitch;
        recent.SceneObject.Active = switches.GetSwitch(SwitchConstants.REWARD_RECORD_SPECIAL_CONTROL) != "1";
        account.SetI18N("game_about_account_001", Player.PlayerShrotId);
        version.SetI18N("game_about_version_001", GlobalConstants.ClientVersion);
        about.Value = string.Join("<br>", Enumerable.Range(2, 3).Select(line => GameText.Of($"game_about_desc_00{line}")));
    }
}
