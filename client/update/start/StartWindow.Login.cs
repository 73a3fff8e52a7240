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

    private GameButton[] Buttons => [GameButton_Guest, GameButton_Login, GameButton_Register];

    private static void ChooseUserBook() => TipManager.Instance.ShowErrorTip("must_choose_user_book");

    private static void OnClickLogin()
    {
        DataCollectionManager.Record(FlowStep.LoginChosen);
        OpenNFTLoginWindow();
    }

    private static void OnClickRegister()
    {
        DataCollectionManager.Record(FlowStep.RegistrationChosen);
        WindowManager.ShowWindow(WindowType.WINDOW_REGISTNFT, new Window_RegistNFT.Param(LoginBtnType.Register));
    }

    private static void OpenNFTLoginWindow() =>
        WindowManager.ShowWindow(WindowType.WINDOW_LOGINNFT, new Window_LoginNFT.Param(LoginBtnType.Login));

    private static void OnVisitorLoginError(string code) => Window_TwiceNotarizeScript.Tell(
        GameText.Of("reconnect_title_network"),
        CommonUtil.GetLoginErrorMsg(int.TryParse(code, out var number) ? number : SDKConstants.CODE_FAILED));

    private void WireLoginControls()
    {
        GameButton_Login.Clicked += OnClickLogin;
        GameButton_Register.Clicked += OnClickRegister;
        GameButton_Guest.Clicked += OnClickGuest;
        foreach (var button in Buttons) button.onUnEnableClick += ChooseUserBook;
        privacyToggle.Changed += SetLoginBtnState;
    }

    private void ListenToLogin()
    {
        Listen(ApplicationCMD.SHOW_LOGIN_UI, ShowNewLoginUI);
        Listen(ApplicationCMD.OPEN_NFT_LOGIN_WINDOW, OpenNFTLoginWindow);
        Listen<string>(ApplicationCMD.VisitorLoginError, OnVisitorLoginError);
        if (SDKManager.Instance.AwaitsChoice && State == InitializeState.GetNoticeComplete) ShowNewLoginUI();
    }

    private void ShowNewLoginUI() => ShowLoginControls(true);

    private void ShowLoginControls(bool shown)
    {
        Host.Current.IsLoading = !shown;

        // An audit gets no buttons.
        var hasButtons = shown && !ApplicationModel.Instance.IsGuestLoginOpen;
        Slider_Loading.SceneObject.Active = stateText.SceneObject.Active = !shown;
        goLoginText.Active = shown;
        panel.Active = privacyBg.Active = hasButtons;
        foreach (var button in Buttons) button.SceneObject.Active = hasButtons;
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
