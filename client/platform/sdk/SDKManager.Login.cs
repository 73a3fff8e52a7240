using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// Who the player is: the ways to log in, and the SDK's answers to them.
public sealed partial class SDKManager
{
    private const int TokenRetries = 3, PlatformOfSdkLogin = 7;
    private const float SecondsBetweenRetries = 1, TipAboveForm = 420;

    private JsonNode? linkedAccount;

    public int tokenLoginRetryNum { get; private set; }

    /// <summary>The road waits for the player to choose a login, also if the start window opened too late to hear of it.</summary>
    public bool AwaitsChoice { get; private set; }

    /// <summary>With the stored token if there is one; else as a guest, unless the player has logged out.</summary>
    public void SDKLogin()
    {
        AwaitsChoice = false;
        if (IsHidden) return;
        if (linkedAccount is { } account)
        {
            linkedAccount = null;
            EnterLinked(account);
        }
        else if (Settings.GetInt(GlobalConstants.SDKFirstLogin) != 0)
        {
            SDKLoginAuto();
        }
        else if (IsLogout && !ApplicationModel.Instance.IsGuestLoginOpen)
        {
            SDKLoginUI();
        }
        else
        {
            Record(FlowStep.GuestChosen);
            SDKLoginGuest();
        }
    }

    public void SDKLoginUI()
    {
        AwaitsChoice = true;
        Events.Notify(ApplicationCMD.SHOW_LOGIN_UI);
    }

    public void SDKLoginAuto() => Begin(FlowStep.TokenLogin).SDKTokenLogin();
    public void SDKLoginGuest() => Begin(FlowStep.GuestLogin).SDKLoginGuest();
    public void SDKLoginAccount(string emailStr, string code) => Begin(FlowStep.EmailLogin).SDKLogin(emailStr, code);
    public void SDKMinorAccountLogin(string emailStr, string password) =>
        Begin(FlowStep.MinorLogin).SDKMinorAccountLogin(emailStr, password);
    public void SDKSendVerifyCode(string email, int type) => Begin(FlowStep.CodeAsked, $"type{type}").SDKSendVerifyCode(email, type);
    public void SDKEmailRegistry(string email, string code) => Begin(FlowStep.Registration).SDKEmailRegistry(email, code);
    public void SDKBindEmail(string email, string code) => Begin(FlowStep.Binding).SDKBindEmail(email, code);
    public void SDKUpdateUserName(string name) => Native.SDKUpdateUserName(name);
    public void SDKQRCodeLogin() => Native.SDKQRCodeLogin();
    public void SDKGetUserInfo() => Native.SDKGetUserInfo();
    public void SDKGetCpToken() => Native.SDKGetCpToken();
    public void TokenReLogin() => sdkObj.SDKTokenLogin();

    public void OnTokenLoginSuccess(string json)
    {
        tokenLoginRetryNum = 0;
        Succeed(FlowStep.TokenLoginDone, json);
    }

    public void OnTokenLoginFail(string json)
    {
        var code = Fail(FlowStep.TokenLoginFailed, json);
        if (code is "401" or "1003")
        {
            SDKLoginUI();
            Events.Notify(ApplicationCMD.OPEN_NFT_LOGIN_WINDOW);
        }
        else if (tokenLoginRetryNum < TokenRetries)
        {
            tokenLoginRetryNum++;
            CallLater(SecondsBetweenRetries, TokenReLogin);
        }
        else
        {
            tokenLoginRetryNum = 0;
            var message = int.TryParse(code, out var number) ? CommonUtil.GetLoginErrorMsg(number) : "";
            StartDialogs.Retry(message, () => GameUpdateManager.StartCheckForceUpdate(1));
        }
    }

    public void OnVisitorLoginSuccess(string json) => Succeed(FlowStep.GuestLoginDone, json);

    public void OnEmailLoginSuccess(string json) => Succeed(FlowStep.EmailLoginDone, json);
    public void OnEmailLoginFail(string json) => ShowInForm(FlowStep.EmailLoginFailed, json);
    public void OnMinorAccountLoginSuccess(string json) => Succeed(FlowStep.MinorLoginDone, json);
    public void OnMinorAccountLoginFail(string json) => ShowInForm(FlowStep.MinorLoginFailed, json);
    public void OnEmailRegistrySuccess(string json) => Succeed(FlowStep.RegistrationDone, json);
    public void OnEmailRegistryFail(string json) => ShowInForm(FlowStep.RegistrationFailed, json);
    public void OnSendVerifyCodeFail(string json) => ShowInForm(FlowStep.CodeFailed, json);

    public void OnSendVerifyCodeSuccess()
    {
        Record(FlowStep.CodeSent);
        Events.Notify(ApplicationCMD.SEND_VERIFY_CODE_SUCCESS);
    }

    public void OnBindEmailSuccess()
    {
        Record(FlowStep.BindingDone);
        TipManager.Instance.ShowErrorTip("email_bind_success");
        HideForms();
        Events.Notify(ApplicationCMD.USER_BIND_EMAIL_SUCCESS);
    }

    public void OnBindEmailFail(string json)
    {
        ShowInForm(FlowStep.BindingFailed, json);
        TipManager.Instance.ShowErrorTip("email_bind_failed", TipAboveForm);
    }

    public void OnQRCodeLoginFail(string json) { }
    public void OnGetUserInfoFail(string json) { }
    public void OnGetCpTokenFail(string json) { }

    public void LoginSuccess(string msg)
    {
        AwaitsChoice = false;
        IsLogout = false;
        Settings.Set(GlobalConstants.SDKFirstLogin, 1);
        HideForms();
        TipManager.Instance.HideWifiTips();
        Remember(Json.Text(Json.Parse(msg), "cpToken") ?? "", GetChannelId(), GetDeviceId());
        ReConnectGameLobby();
        GlobalConstants.initializeState = InitializeState.SDKLoginSucceed;
    }

    private static void HideForms()
    {
        WindowManager.HideWindow(WindowType.WINDOW_LOGINNFT);
        WindowManager.HideWindow(WindowType.WINDOW_REGISTNFT);
    }

    /// <returns>The code of the failure.</returns>
    private static string Fail(FlowStep step, string json)
    {
        Record(step, json);
        return Json.Text(Json.Parse(json), "code") ?? "";
    }

    private static void ShowInForm(FlowStep step, string json) => Events.Notify(ApplicationCMD.SHOW_LOGIN_UI_ERROR_MSG, Fail(step, json));

    private SDKBase Begin(FlowStep step, string text = "")
    {
        Record(step, text);
        return Native;
    }

    private void Succeed(FlowStep step, string json)
    {
        Record(step);
        LoginSuccess(json);
    }

    private void Remember(string token, string channelId, string deviceId)
    {
        Player.SetToken(token);
        Player.SetChannelId(channelId);
        Player.SetAppId(GetAppId());
        Player.SetCpId(GetCpId());
        Player.SetDeviceId(deviceId);
        GameConfigManager.GameConfig.PlatformType = PlatformOfSdkLogin;
    }
}
