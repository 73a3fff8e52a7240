namespace Tessaroon.Client;

// Invite codes and sharing.
public sealed partial class SDKManager
{
    private const int Shared = 0, NotShared = 1, SharingCancelled = 2;

    /// <summary>By the platform's id of the user.</summary>
    private readonly Dictionary<string, (string Code, string Link)> InviteCodeCache = [];

    /// <summary>Code and link come with <see cref="ApplicationCMD.InviteCode"/>.</summary>
    public void GetInviteCode()
    {
        if (IsHidden) return;
        if (InviteCodeCache.TryGetValue(Player.Uid ?? "", out var known)) Events.Notify(ApplicationCMD.InviteCode, known.Code, known.Link);
        else Native.SDKGetInviteCode();
    }

    public void OnGetInviteCodeSuccess(string json)
    {
        var answer = Json.Parse(json);
        var code = Json.Text(answer, "InviteCode") ?? "";
        var link = $"{Json.Text(answer, "InviteUrl")}?code={code}";
        InviteCodeCache[Player.Uid ?? ""] = (code, link);
        Events.Notify(ApplicationCMD.InviteCode, code, link);
    }

    public void OnGetInviteCodeFailed(string json) => Log.Info("There is no invite code", Json.Text(Json.Parse(json), "message"));

    /// <summary>Names the friend who invited the player. The game server answers.</summary>
    public void CheckInviteInfo(string? code)
    {
        if (!string.IsNullOrEmpty(code)) Native.SDKReportInviteInfo(code);
    }

    public void OnReportInviteCodeSuccess() { }

    public void OnReportInviteCodeFailed(string json)
    {
        if (json != "") Events.Notify(ApplicationCMD.INVITE_INFO_FAILED, (int)(Json.Number(Json.Parse(json), "code") ?? 0));
    }

    /// <summary>The game was installed by a friend's link. The server is told at the next login.</summary>
    public void GetAdChannelData(string json)
    {
        if (json != "") Player.SetInvitedUser(Json.Text(Json.Parse(json), "userID") ?? "");
    }

    public void InviteSuccess(string text) => TipManager.Instance.ShowErrorTip("invitefriend_success");
    public void InviteFailed(string text) => TipManager.Instance.ShowErrorTip("invitefriend_fail");
    public void ShareSuccess(string text) => TipManager.Instance.ShowErrorTip("sharetosocialapp_success");
    public void ShareFailed(string text) => TipManager.Instance.ShowErrorTip("sharetosocialapp_fail");

    public void ShowSysShare(string title, string content)
    {
        if (content != "") Native.SDKShowSysShare(title, content);
    }

    public bool SDKSystemShare(string content, string imageFilePath, bool copyToClipboard) =>
        content != "" && Native.SDKSystemShare(content, imageFilePath, copyToClipboard);

    public void OnSystemShareSuccess() => Events.Notify(ApplicationCMD.SystemShare, Shared);
    public void OnSystemShareFail() => Events.Notify(ApplicationCMD.SystemShare, NotShared);
    public void OnSystemShareCancel() => Events.Notify(ApplicationCMD.SystemShare, SharingCancelled);

    public bool SDKGenerateQRCode(string content, string filePath, int width) =>
        content != "" && Native.SDKGenerateQRCode(content, filePath, width);

    public void InviteFriend() { }
    public void ShareToSocialApp() { }
}
