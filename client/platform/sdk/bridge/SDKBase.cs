namespace Tessaroon.Client;

/// <summary>All that can be asked of a platform's SDK. Where a platform says nothing else, nothing happens.</summary>
public class SDKBase
{
    // Accounts
    public virtual void SetGameVersion(string gameVersion) { }
    public virtual void SDKInit() { }
    public virtual void SDKQRCodeLogin() { }
    public virtual void SDKTokenLogin() { }
    public virtual void SDKLoginGuest() { }
    public virtual void SDKLogin(string account, string code) { }
    public virtual void SDKMinorAccountLogin(string account, string code) { }
    public virtual void SDKEmailRegistry(string email, string verifyCode) { }
    public virtual void SDKSendVerifyCode(string email, int type) { }
    public virtual void SDKBindEmail(string email, string verifyCode) { }
    public virtual void SDKGetUserInfo() { }
    public virtual void SDKGetCpToken() { }
    public virtual void SDKUpdateUserName(string name) { }
    public virtual void SDKRequestWebURL() { }

    // Reports
    public virtual void SDKSubmitRoleInfo(RoleInfo role) { }
    public virtual void SDKSendGameEvent(GameEvent gameEvent) { }

    // Store
    public virtual void SDKGetProductInfo() { }
    public virtual string SDKGetAndroidProductInfo() => "";
    public virtual void SDKPay(Payment payment) { }
    public virtual void GoMarket(string appId) { }

    // Device
    public virtual string SDKAppId() => "";
    public virtual string SDKChannelId() => "";
    public virtual string GetCpId() => "";
    public virtual string SDKOS() => "";
    public virtual string SDKOSVersion() => "";
    public virtual string SDKLanguage() => "";
    public virtual string SDKCountry() => "";
    public virtual string SDKDeviceId() => "";
    public virtual string SDKModel() => "";
    public virtual string GetGpsAdid() => "";
    public virtual string GetAndroidId() => "";
    public virtual string GetAdjustAdid() => "";
    public virtual string SDKIdfa() => "";
    public virtual string SDKIdfv() => "";
    public virtual string SDKSafeArea() => "110&64";
    public virtual bool SDKIsiPhoneXSeries() => false;
    public virtual void SDKJumpSetting() { }
    public virtual void ExitGame() { }
    public virtual void ShowToast(string content) { }

    // Pushes
    public virtual void SDKLocalPush(int id, int type, string title, string content, int delaySeconds) { }
    public virtual void SDKCancelLocalPush(int pushId) { }
    public virtual void SDKCancelAllLocalPush() { }
    public virtual void SDKStartLocalPushEveryDay(int hour, int minutes, int type, string title, string content, int msgId) { }
    public virtual void SDKCancelLocalPushEveryDay(int msgId) { }
    public virtual void SDKCancelAllLocalPushEveryDay(int msgId) { }
    public virtual string SDKFCMToken() => "";

    // Help
    public virtual void SDKGetUnReadMsg() { }
    public virtual void SDKShowAllFaqs(HelpSeeker role) { }
    public virtual void SDKShowAnnouncement(HelpSeeker role) { }
    public virtual void SDKShowConversation(HelpSeeker role) { }
    public virtual void SDKShowSingleSection(HelpSeeker role) { }
    public virtual void SDKShowSingleFaq(HelpSeeker role, string faqId) { }

    // Invitations and sharing
    public virtual void SDKGetInviteCode() { }
    public virtual void SDKReportInviteInfo(string code) { }
    public virtual void SDKShowSysShare(string title, string content) { }
    public virtual bool SDKSystemShare(string content, string imageFilePath, bool copyToClipboard) => false;
    public virtual bool SDKGenerateQRCode(string content, string filePath, int width) => false;
}
