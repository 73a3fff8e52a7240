/*
 * Handles invite codes and passes sharing and QR codes on to Native. The answer with the player's
 * code is cached by user and announced as an event, as is a share that succeeded.
 */
namespace Tessaroon.Client;

// Invite codes and sharing.
public sealed partial class SDKManager
{
    private const int Shared = 0, NotShared = 1, SharingCancelled = 2;

    /// <summary>By the platform's id of the user.</summary>
    private readonly Dictionary<string, (string Code, string Link)> InviteCodeCache = [];

    public void OnGetInviteCodeSuccess(string json)
    {
        var answer = Json.Parse(json);
        var code = Json.Text(answer, "InviteCode") ?? "";
        // An InviteUrl of "u" and the code "X1" give "u?code=X1".
        var link = $"{Json.Text(answer, "InviteUrl")}?code={code}";
        // A later answer for the same user replaces the earlier one; without a uid the entry goes
        // under the empty key.
        InviteCodeCache[Player.Uid ?? ""] = (code, link);
        Events.Notify(ApplicationCMD.InviteCode, code, link);
    }

    /// <summary>Names the friend who invited the player. The game server answers.</summary>
    public void CheckInviteInfo(string? code)
    {
        if (!string.IsNullOrEmpty(code)) Native.SDKReportInviteInfo(code);
    }

    /// <summary>
    /// Empty content gives false without a call to Native.
    /// </summary>
    public bool SDKSystemShare(string content, string imageFilePath, bool copyToClipboard) =>
        content != "" && Native.SDKSystemShare(content, imageFilePath, copyToClipboard);

    public void OnSystemShareSuccess() => Events.Notify(ApplicationCMD.SystemShare, Shared);

    public bool SDKGenerateQRCode(string content, string filePath, int width) =>
        content != "" && Native.SDKGenerateQRCode(content, filePath, width);
}
