namespace Tessaroon.Client;

// The buttons that take the bar's place after a log-out or a refused token.
public sealed partial class StartWindow
{
    [Child("Frame_1136/Panel")] private readonly SceneObject panel = null!;
    [Child("Frame_1136/Text_GoLogin")] private readonly SceneObject goLoginText = null!;
    [Child("Frame_1136/GameButton_Login")] private readonly GameButton GameButton_Login = null!;
    [Child("Frame_1136/GameButton_Regist")] private readonly GameButton GameButton_Register = null!;
    [Child("Frame_1136/GameButton_Guest")] private readonly GameButton GameButton_Guest = null!;
    [Child("Frame_1136/privacy_bg")] private readonly SceneObject privacyBg = null!;
    [Child("Frame_1136/privacy_bg/privacy_toggle")] private readonly Toggle privacyToggle = null!;

    private static bool CanLogIn => IsBuilt(WindowType.WINDOW_LOGINNFT);
    private static bool CanRegister => IsBuilt(WindowType.WINDOW_REGISTNFT);

    private GameButton[] Buttons => [GameButton_Guest, GameButton_Login, GameButton_Register];

    private static bool IsBuilt(int id) => WindowRegistry.Windows.Any(row => row.Id == id && row.Class is not null);

    private static void ChooseUserBook() => TipManager.Instance.ShowErrorTip("must_choose_user_book");

    private static void OnClickLogin()
    {
        DataCollectionManager.Record(FlowStep.LoginChosen);
        OpenNFTLoginWindow();
    }

    private static void OnClickRegister()
    {
        DataCollectionManager.Record(FlowStep.RegistrationChosen);
        WindowManager.ShowWindow(WindowType.WINDOW_REGISTNFT, LoginBtnType.Register);
    }

    private static void OpenNFTLoginWindow()
    {
        if (CanLogIn) WindowManager.ShowWindow(WindowType.WINDOW_LOGINNFT, LoginBtnType.Login);
    }

    private static void OnVisitorLoginError(object? code) => WindowManager.ShowWindow(
        WindowType.Window_TwiceNotarize,
        new Window_TwiceNotarizeScript.Param
        {
            TitleID = "reconnect_title_network",
            InfoID = CommonUtil.GetLoginErrorMsg(int.TryParse(code as string, out var number) ? number : SDKConstants.CODE_FAILED),
            OKID = "UI_Window_HeroLevelUpResult_04",
            OpenType = OpenTwiceNotarizeType.OneOK,
        });

    private void WireLoginControls()
    {
        GameButton_Login.Clicked += OnClickLogin;
        GameButton_Register.Clicked += OnClickRegister;
        GameButton_Guest.Clicked += OnClickGuest;
        foreach (var button in Buttons) button.onUnEnableClick += ChooseUserBook;
        privacyToggle.Changed += SetLoginBtnState;

        // The others close up where a button is left out.
        var (guest, login) = (GameButton_Guest.Transform, GameButton_Login.Transform);
        if (!CanRegister) guest.OffsetMin = guest.OffsetMin with { X = GameButton_Register.Transform.OffsetMin.X };
        if (CanLogIn) return;
        var row = new Vector2(0, login.OffsetMax.Y - guest.OffsetMax.Y);
        panel.Transform.OffsetMax -= row;
        goLoginText.Transform.AnchoredPosition -= row;
    }

    private void ListenToLogin()
    {
        var events = NotificationManager.Instance;
        events.Add(ApplicationCMD.SHOW_LOGIN_UI, ShowNewLoginUI, WhileOpen);
        events.Add(ApplicationCMD.OPEN_NFT_LOGIN_WINDOW, OpenNFTLoginWindow, WhileOpen);
        events.Add(ApplicationCMD.VisitorLoginError, OnVisitorLoginError, WhileOpen);
        if (SDKManager.Instance.AwaitsChoice && State == InitializeState.GetNoticeComplete) ShowNewLoginUI();
    }

    private void ShowNewLoginUI() => ShowLoginControls(true);

    private void ShowLoginControls(bool shown)
    {
        // An audit gets no buttons, unless they are the only way in.
        var hasButtons = shown && !(ApplicationModel.Instance.IsGuestLoginOpen && CanLogIn);
        Slider_Loading.SceneObject.Active = stateText.SceneObject.Active = !shown;
        goLoginText.Active = shown;
        panel.Active = privacyBg.Active = GameButton_Guest.SceneObject.Active = hasButtons;
        GameButton_Login.SceneObject.Active = hasButtons && CanLogIn;
        GameButton_Register.SceneObject.Active = hasButtons && CanRegister;
        SetLoginBtnState(privacyToggle.IsOn);
    }

    private void SetLoginBtnState(bool enable)
    {
        foreach (var button in Buttons) button.SetButtonEnable(enable);
    }

    private void OnClickGuest()
    {
        DataCollectionManager.Record(FlowStep.GuestChosen);
        ShowLoginControls(false);
        SDKManager.Instance.SDKLoginGuest();
    }
}
