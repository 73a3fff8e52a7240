/*
 * Passes the game's wishes to the native SDK and turns the SDK's answers into events, tips and
 * model updates. Prices go to ShopModel, invite and share results to Events or TipManager, and
 * login failures to the login screen. A failed price request is repeated after a delay, and a
 * failed start offers InitSdk once more through a dialog. Several callbacks do nothing with their
 * result.
 */
using System.Text.Json.Nodes;

namespace Tessaroon.Client;

public sealed partial class SDKManager
{
    private const float SecondsToAskForPricesAgain = 30;

    private DelayedCall? priceRetry;

    public void GetGoodsPriceList() => Native.SDKGetProductInfo();

    public void OnGetProductSuccess(string priceStr) => ShopModel.Instance.TakeStorePrices(priceStr);

    public void OnGetProductFail(string message)
    {
        // Cancelling first keeps a single retry pending. Each new failure plans another one 30
        // seconds later, so this repeats for as long as the SDK reports failure.
        priceRetry?.Cancel();
        priceRetry = CallLater(SecondsToAskForPricesAgain, GetGoodsPriceList);
    }

    public void ShowSingleTarotFaq() => Native.SDKShowSingleFaq(Role, GameConstants.TAROT_HELP_ID.Value);

    /// <summary>Code and link come with <see cref="ApplicationCMD.InviteCode"/>.</summary>
    public void GetInviteCode()
    {
        if (IsHidden) return;
        // The cache is kept by Uid, so another player on the same device does not get this
        // player's code. A hit is announced at once, without asking the SDK.
        if (InviteCodeCache.TryGetValue(Player.Uid ?? "", out var known)) Events.Notify(ApplicationCMD.InviteCode, known.Code, known.Link);
        else Native.SDKGetInviteCode();
    }

    public void OnGetInviteCodeFailed(string json) => Log.Info("There is no invite code", Json.Text(Json.Parse(json), "message"));

    public void OnReportInviteCodeSuccess() { }

    public void OnReportInviteCodeFailed(string json)
    {
        // Empty text raises no event; text without a code reports 0.
        if (json != "") Events.Notify(ApplicationCMD.INVITE_INFO_FAILED, (int)(Json.Number(Json.Parse(json), "code") ?? 0));
    }

    /// <summary>The game was installed by a friend's link. The server is told at the next login.</summary>
    public void GetAdChannelData(string json)
    {
        // Empty text leaves the invited user as it is, but text without a userID sets it to an
        // empty string.
        if (json != "") Player.SetInvitedUser(Json.Text(Json.Parse(json), "userID") ?? "");
    }

    public void InviteSuccess(string text) => TipManager.Instance.ShowErrorTip("invitefriend_success");
    public void InviteFailed(string text) => TipManager.Instance.ShowErrorTip("invitefriend_fail");
    public void ShareSuccess(string text) => TipManager.Instance.ShowErrorTip("sharetosocialapp_success");
    public void ShareFailed(string text) => TipManager.Instance.ShowErrorTip("sharetosocialapp_fail");

    public void ShowSysShare(string title, string content)
    {
        // Only the content is required; an empty title still goes through.
        if (content != "") Native.SDKShowSysShare(title, content);
    }

    /// <summary>
    /// Failure and cancelling share one event, and its value tells them apart.
    /// </summary>
    public void OnSystemShareFail() => Events.Notify(ApplicationCMD.SystemShare, NotShared);
    public void OnSystemShareCancel() => Events.Notify(ApplicationCMD.SystemShare, SharingCancelled);

    public void InviteFriend() { }
    public void ShareToSocialApp() { }

    public void OnSDKInitFail(int code)
    {
        Record(FlowStep.SdkFailed);
        StartDialogs.Retry(CommonUtil.GetLoginErrorMsg(code), InitSdk);
    }

    public void OnSwitchThirdUserFailed(string message) => SwitchAccount();

    public void ShowSDKUserProfile() => CallActivity("SDKUserProfile");

    public void ShowPellmoraUserCenter() => ShowSDKUserProfile();

    public void OnVisitorLoginFail(string json)
    {
        // Listeners are told before the login screen is opened again.
        Events.Notify(ApplicationCMD.VisitorLoginError, Fail(FlowStep.GuestLoginFailed, json));
        SDKLoginUI();
    }

    public void OnUpdateUserNameSuccess() => SCAccountHandler.OnChangeNameSuccess();
    public void OnUpdateUserNameFail(string json) => SCAccountHandler.OnChangeNameFailed(NameFault.None);
    public void OnQRCodeLoginSuccess(string json) { }

    public void OnGetUserInfoSuccess(string json) { }

    public void OnGetCpTokenSuccess(string json) { }

    public string GetFCMToken() => Native.SDKFCMToken();

    public void StartLocalPushEveryDay(int hour, int minutes, int type, string title, string content, int msgId) =>
        Native.SDKStartLocalPushEveryDay(hour, minutes, type, title, content, msgId);

    public void CancelLocalPushEveryDay(int msgId) => Native.SDKCancelLocalPushEveryDay(msgId);

    public void CancelAllLocalPushEveryDay(int msgId) => Native.SDKCancelAllLocalPushEveryDay(msgId);

    public string SafeArea() => Native.SDKSafeArea();

    public void OnRequestWebURLFail(string json) => Log.Error("The wallet's parameter was refused", json);

    public void ShowLocalFaq() { }
}
