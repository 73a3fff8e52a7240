/*
 * Logs the player in at the lobby. StartGameLobby sends the SDK's token and a description of the
 * device, and GameLobbyCheckCallBack takes the answer, which Judge turns into a LobbyAnswer or
 * null. Null starts the SDK login again; otherwise the token, uid and addresses are stored before
 * LOGIN_SUCESS is announced. ReConnectGameLobby repeats the request with the values the player
 * holds, and lobbyCall keeps the latest call so that a new one or LeaveRoad can abort it.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// The lobby turns the SDK's token into a token for the game, and names the servers.
public sealed partial class SDKManager
{
    private HttpCall? lobbyCall;

    public void ReConnectGameLobby() => StartGameLobby(Player.token, Player.cpId, Player.appId, Player.channelId);

    public void StartGameLobby(string? token, string? cpId, string? appId, string? channelId)
    {
        // Goes into the body as a text that contains JSON, not as a nested object, and is
        // therefore written separately.
        var gameInfos = new JsonObject
        {
            ["model"] = GetModel(),
            ["os_version"] = GetOsVersion(),
            ["packageName"] = GlobalConstants.PackageName,
            ["gameVersion"] = GlobalConstants.ClientVersion,
            ["language"] = GetLanguage(),
            ["deviceId"] = GetDeviceId(),
        };
        var body = new JsonObject
        {
            ["token"] = token,
            ["cpId"] = cpId,
            ["appId"] = appId,
            ["channelId"] = channelId,
            ["gameInfos"] = Json.Write(gameInfos),
        };
        var request = StartRequests.ToService(GlobalConstants.GetGameLobbyCheckLoginUrl()) with
        {
            Body = Encoding.UTF8.GetBytes(Json.Write(body)),
            ContentType = "application/json; charset=UTF-8",
        };

        // The lobby has already withdrawn the token of an earlier answer when it gives the next.
        lobbyCall?.Abort();
        lobbyCall = Http.Send(this, request, GameLobbyCheckCallBack);
    }

    /// <summary>The road starts over: a late answer to the old one must not lead past the new one's steps.</summary>
    internal void LeaveRoad()
    {
        AwaitsChoice = false;
        lobbyCall?.Abort();
        noticeCall?.Abort();
        settingsCall?.Abort();
        CancelCalls(TokenReLogin);
    }

    private static void GameLobbyCheckCallBack(HttpCall call)
    {
        // An aborted call was replaced or given up. Without this return it would count as a
        // failure and start the SDK login again.
        if (call.State == HttpState.Aborted) return;
        Record(FlowStep.LobbyEnded);
        if (Judge(call) is not { } answer)
        {
            CommonUtil.ReSdkLogin();
            return;
        }

        NetManager.Instance.ClearDnsData();
        NewChatNetManager.Instance.ClearDnsData();
        Player.SetLobbyToken(answer.Token);
        Player.SetUid(answer.Uid);
        (GlobalConstants.Ip, GlobalConstants.Port) = answer.Game;
        (GlobalConstants.ChatIp, GlobalConstants.ChatPort) = answer.Chat;
        // Without a backup in the answer, the values set before stay and are passed on below.
        if (answer.BackupGame is { } game) (GlobalConstants.backupIp, GlobalConstants.backupPort) = game;
        if (answer.BackupChat is { } chat) (GlobalConstants.backupChatIp, GlobalConstants.backupChatPort) = chat;
        NetConnectManager.Instance.SetSdkLoginData(
            GlobalConstants.Ip, GlobalConstants.Port, GlobalConstants.backupIp, GlobalConstants.backupPort);
        // Comes last, so that listeners find the token, uid and addresses already in place.
        Events.Notify(ApplicationCMD.LOGIN_SUCESS);
    }

    /// <summary>
    /// Gives null for a failed call, for an ok other than 1, and for an ok of 1 with another
    /// respCode or an incomplete body. The caller treats these cases alike.
    /// </summary>
    private static LobbyAnswer? Judge(HttpCall call)
    {
        if (!call.IsOk)
        {
            // A finished call is recorded with its status, such as response.StatusCode=500, and
            // one that did not finish with its state.
            Record(FlowStep.LobbyFailed, call.State == HttpState.Finished ? $"response.StatusCode={call.Status}" : $"{call.State}");
            return null;
        }

        Record(FlowStep.LobbyAnswered);
        var body = Json.Parse(call.Text);
        var ok = Json.Number(body, "ok");
        var respCode = Json.Number(body, "respCode");
        if (ok == 1) return respCode == 200 ? LobbyAnswer.Read(body) : null;

        // Only the verdict is recorded: the rest of an answer may hold tokens.
        Record(FlowStep.LobbyFailed, Json.Write(new JsonObject { ["ok"] = ok, ["respCode"] = respCode }));
        return null;
    }
}
