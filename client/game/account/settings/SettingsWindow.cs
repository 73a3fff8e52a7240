namespace Tessaroon.Client;

/// <summary>The pages that settings and profile share: the game's switches, the account, support and the about page.</summary>
public abstract partial class SettingsWindow : UIWindow
{
    protected const string TabRow = "Rect_Top/Toggle_Group/Viewport/Content";

    private const float TopBelowNotch = 400;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton close = null!;
    [Child(TabRow)] private readonly Toggle[] tabs = null!;
    [Child("Rect_Setting")] private readonly Transform settingsPage = null!;
    [Child("Rect_Setting/GameButton_Music")] private readonly GameButton music = null!;
    [Child("Rect_Setting/GameButton_Music/Rect_MusicSwitch")] private readonly SceneObject musicOn = null!;
    [Child("Rect_Setting/GameButton_Audio")] private readonly GameButton sound = null!;
    [Child("Rect_Setting/GameButton_Audio/Rect_AudioSwitch")] private readonly SceneObject soundOn = null!;
    [Child("Rect_Setting/GameButton_Push")] private readonly GameButton push = null!;
    [Child("Rect_Setting/GameButton_Push/Rect_PushSwitch")] private readonly SceneObject pushOn = null!;
    [Child("Rect_Setting/GameButton_Language")] private readonly GameButton language = null!;
    [Child("Rect_Setting/GameButton_Language/Image_Language")] private readonly Image flag = null!;
    [Child("Rect_Setting/GameButton_Language/Text_Language")] private readonly Text languageName = null!;
    [Child("Rect_Setting/GameButton_Colorblindness")] private readonly GameButton colours = null!;
    [Child("Rect_Setting/GameButton_Colorblindness/Value")] private readonly Text coloursState = null!;
    [Child("Rect_Setting/GameButton_Chat")] private readonly GameButton blocked = null!;
    [Child("Rect_Setting/GameButton_Chat/Value")] private readonly Text blockedCount = null!;

    public override bool IsFullScreen => true;

    protected static PlayerModel Player => PlayerModel.Instance;

    protected static SDKManager Sdk => SDKManager.Instance;

    /// <summary>Tells the server the language and the three switches.</summary>
    public static void sendDSettingInfo() => SettingsReport.Instance.Tell(new()
    {
        lang = ConfGameLanguage.Get(Player.LanguageSetting ?? "")?.serverId ?? "en",
        music = Player.MusicSetting,
        audio = Player.SoundSetting,
        push = Player.PushSetting,
    });

    /// <summary>Says that the server has switched a feature off.</summary>
    internal static void TellClosed() => Tell("Function_close_title", "Function_close_text_tips");

    protected override void OnInit()
    {
        close.Clicked += Close;
        foreach (var tab in tabs)
        {
            var page = ViewRoot!.Find(PageOf(tab))!;
            tab.Changed += isOn => page.Active = isOn;
        }

        music.Clicked += () => Switch(Player.SetMusicSetting, !Player.MusicSetting);
        sound.Clicked += () => Switch(Player.SetSoundSetting, !Player.SoundSetting);
        push.Clicked += () => Switch(Player.SetPushSetting, !Player.PushSetting);
        language.Clicked += () => WindowManager.ShowWindow(WindowType.Window_LanguageList);
        colours.Clicked += OpenColours;
        blocked.Clicked += () => WindowManager.ShowWindow(WindowType.Window_ChatBlockList);
        if (Sdk.IsDriftScreen()) settingsPage.OffsetMax = settingsPage.OffsetMax with { Y = -TopBelowNotch };
        WireAccount();
        WireSupport();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SETTING_LANGUAGE_CHANGE, initUI);
        Listen(ApplicationCMD.SDK_BIND_USER_SUCCESS, initUI);
        Listen(ApplicationCMD.SDK_GETFACEBOOK_AWARD, initUI);
        Listen(ApplicationCMD.SERVER_SWITCH_UPDATE, initUI);
        Listen(ApplicationCMD.CHAT_ROOM_BLACK_LIST, ShowSwitches);
        Listen(Window_ColorBlindnessScript.Toggled, ShowSwitches);
        Listen(ApplicationCMD.SDK_SWITCH_ACCOUNT_BTN_ENABLE, () => switchAccount.SetButtonEnable(true));
        Listen(ApplicationCMD.SDK_SWITCH_ACCOUNT_BTN_DISABLE, () => switchAccount.SetButtonEnable(false));
        tabs[0].IsOn = true;
        initUI();
    }

    protected override void OnLaterOpen()
    {
        if (Sdk.IsDriftScreen()) (ViewRoot!.Get<DriftScreenBottomHelper>() ?? ViewRoot.Add<DriftScreenBottomHelper>()).UpdateDrift();
    }

    protected override void OnClose()
    {
        base.OnClose();
        clickVersionTimes = 0;
    }

    /// <summary>Fills the whole window from the player's model.</summary>
    protected virtual void initUI()
    {
        ShowSwitches();
        ShowAccount();
        ShowSupport();
    }

    private static string PageOf(Toggle tab) => tab.Name == "Toggle_Settings" ? "Rect_Setting" : tab.Name.Replace("Toggle_", "Rect_");

    private static void Tell(string titleKey, string textKey) =>
        TipManager.Instance.Dialog(titleKey, textKey, "UI_Window_HeroLevelUpResult_04", TipManager.Instance.HideDialog, true);

    private static void OpenColours()
    {
        if (ApplicationModel.Instance.ColorBlindnessClose) WindowManager.ShowWindow(WindowType.Window_ColorBlindness);
        else TellClosed();
    }

    private void Switch(Action<bool> set, bool isOn)
    {
        set(isOn);
        ShowSwitches();
        sendDSettingInfo();

        // The second half of a double tap would switch it back.
        Pointer.EndRun();
    }

    private void ShowSwitches()
    {
        musicOn.Active = Player.MusicSetting;
        soundOn.Active = Player.SoundSetting;
        pushOn.Active = Player.PushSetting;
        coloursState.SetI18N(Player.ColorBlindnessSetting ? "setting_on" : "setting_off");
        blockedCount.Value = $"{NewChatModel.Instance.blackUserList.Count}";
        if (ConfGameLanguage.Get(Player.LanguageSetting ?? "") is not { } row) return;

        flag.SetSprite(IconType.CountryIcon, row.flag);
        languageName.SetI18N(row.language);
    }
}
