using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// A desktop has no service for invitations and no sheet for sharing: codes go to the game server, shared texts to the clipboard.
internal sealed partial class StandInActivity
{
    /// <returns>Whether the call is one of these.</returns>
    private bool Invites(string method, object?[] arguments, out string? result)
    {
        result = null;
        switch (method, arguments)
        {
            case ("SDKGetInviteCode", []):
                var own = new JsonObject
                {
                    ["InviteCode"] = PlayerModel.Instance.PlayerShrotId,
                    ["InviteUrl"] = GameConstants.TESSAROON_WEB_ADDRESS_NAME.Value,
                };
                Answer("OnGetInviteCodeSuccess", own.ToJsonString());
                return true;
            case ("SDKReportInviteInfo", [string code]):
                Net.Send(new CSFriendInviteReport { inviteUid = code }, true);
                return true;
            case ("SDKShowSysShare", [string, string content]):
                Clipboard.Text = content;
                TipManager.Instance.ShowErrorTip("invite_copied");
                return true;
            case ("SDKSystemShare", [string content, ..]):
                Clipboard.Text = content;
                Answer("OnSystemShareSuccess");
                result = SDKForAndroid.Done;
                return true;
            default:
                // It draws no QR codes, which the missing result says.
                return method == "SDKGenerateQRCode";
        }
    }
}
