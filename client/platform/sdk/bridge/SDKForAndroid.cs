namespace Tessaroon.Client;

/// <summary>Passes each request on to the native activity, by name. No failure over there reaches the caller.</summary>
/// <param name="currentActivity">Asked again for as long as it has none to give.</param>
public sealed class SDKForAndroid(Func<INativeActivity?> currentActivity) : SDKBase
{
    internal const string Done = "0";

    private INativeActivity? m_androidObj = currentActivity();

    public SDKForAndroid() : this(() => StandInActivity.Instance) { }

    // Accounts
    public override void SDKInit() => AndroidCall("SDKInit");
    public override void SDKQRCodeLogin() => AndroidCall("SDKQRCodeLogin");
    public override void SDKTokenLogin() => AndroidCall("SDKTokenLogin");
    public override void SDKLoginGuest() => AndroidCall("SDKLoginGuest");
    public override void SDKLogin(string account, string code) => AndroidCall("SDKLogin", account, code);
    public override void SDKMinorAccountLogin(string account, string code) => AndroidCall("SDKMinorAccountLogin", account, code);
    public override void SDKEmailRegistry(string email, string verifyCode) => AndroidCall("SDKEmailRegistry", email, verifyCode);
    public override void SDKSendVerifyCode(string email, int type) => AndroidCall("SDKSendVerifyCode", email, type);
    public override void SDKBindEmail(string email, string verifyCode) => AndroidCall("SDKBindEmail", email, verifyCode);
    public override void SDKGetUserInfo() => AndroidCall("SDKGetUserInfo");
    public override void SDKGetCpToken() => AndroidCall("SDKGetCpToken");
    public override void SDKUpdateUserName(string name) => AndroidCall("SDKUpdateUserName", name);
    public override void SDKRequestWebURL() => AndroidCall("SDKRequestWebURL");

    // Reports
    public override void SDKSubmitRoleInfo(RoleInfo role) => AndroidCall("SDKSubmitRoleInfo", role.Arguments);
    public override void SDKSendGameEvent(GameEvent gameEvent) => AndroidCall("SDKSendGameEvent", gameEvent.Arguments);

    // Store
    public override string SDKGetAndroidProductInfo() => AndroidCallRetStr("SDKGetProductInfo");
    public override void SDKPay(Payment payment) => AndroidCall("SDKPay", payment.Arguments);
    public override void GoMarket(string appId) => AndroidCall("GoMarket", appId);

    // Device
    public override string SDKAppId() => AndroidCallRetStr("SDKAppId");
    public override string SDKChannelId() => AndroidCallRetStr("SDKChannelId");
    public override string GetCpId() => AndroidCallRetStr("GetCpId");
    public override string SDKOS() => AndroidCallRetStr("SDKOS");
    public override string SDKOSVersion() => AndroidCallRetStr("SDKOSVersion");
    public override string SDKLanguage() => AndroidCallRetStr("SDKLanguage");
    public override string SDKCountry() => AndroidCallRetStr("SDKCountry");
    public override string SDKDeviceId() => AndroidCallRetStr("SDKDeviceId");
    public override string SDKModel() => AndroidCallRetStr("SDKModel");
    public override string GetGpsAdid() => AndroidCallRetStr("GetGpsAdid");
    public override string GetAndroidId() => AndroidCallRetStr("GetAndroidId");
    public override string GetAdjustAdid() => AndroidCallRetStr("GetAdjustAdid");
    public override void ExitGame() => AndroidCall("ExitGame");
    public override void ShowToast(string content) => AndroidCall("ShowToast", content);

    // Pushes
    public override void SDKLocalPush(int id, int type, string title, string content, int delaySeconds) =>
        AndroidCall("SDKLocalPush", id, type, title, content, delaySeconds);
    public override void SDKCancelLocalPush(int pushId) => AndroidCall("SDKCancelLocalPush", pushId);
    public override void SDKCancelAllLocalPush() => AndroidCall("SDKCancelAllLocalPush");
    public override void SDKStartLocalPushEveryDay(int hour, int minutes, int type, string title, string content, int msgId) =>
        AndroidCall("SDKStartLocalPushEveryDay", hour, minutes, type, title, content, msgId);
    public override void SDKCancelLocalPushEveryDay(int msgId) => AndroidCall("SDKCancelLocalPushEveryDay", msgId);
    public override void SDKCancelAllLocalPushEveryDay(int msgId) => AndroidCall("SDKCancelAllLocalPushEveryDay", msgId);
    public override string SDKFCMToken() => AndroidCallRetStr("SDKFCMToken");

    // Help
    public override void SDKGetUnReadMsg() => AndroidCall("SDKGetUnReadMsg");
    public override void SDKShowAllFaqs(HelpSeeker role) => AndroidCall("ShowAllFaqs", role.Arguments);
    public override void SDKShowConversation(HelpSeeker role) => AndroidCall("ShowConversation", role.Arguments);
    public override void SDKShowSingleSection(HelpSeeker role) => AndroidCall("ShowCSFaqSection", role.Arguments);
    public override void SDKShowSingleFaq(HelpSeeker role, string faqId) => AndroidCall("ShowSingleFaq", [.. role.Arguments, faqId]);

    // Invitations and sharing
    public override void SDKGetInviteCode() => AndroidCall("SDKGetInviteCode");
    public override void SDKReportInviteInfo(string code) => AndroidCall("SDKReportInviteInfo", code);
    public override void SDKShowSysShare(string title, string content) => AndroidCall("SDKShowSysShare", title, content);
    public override bool SDKSystemShare(string content, string imageFilePath, bool copyToClipboard) =>
        AndroidCallRetStr("SDKSystemShare", content, imageFilePath, copyToClipboard) == Done;
    public override bool SDKGenerateQRCode(string content, string filePath, int width) =>
        AndroidCallRetStr("SDKGenerateQRCode", content, filePath, width) == Done;

    public void AndroidCall(string method, params object?[] arguments) => AndroidCallRetStr(method, arguments);

    public string AndroidCallRetStr(string method, params object?[] arguments)
    {
        try
        {
            m_androidObj ??= currentActivity() ?? throw new InvalidOperationException("There is no activity");
            return m_androidObj.Call(method, arguments) ?? "";
        }
        catch (Exception exception)
        {
            EngineLog.Error($"The native call {method} failed: {exception.Message}");
            return "";
        }
    }
}
