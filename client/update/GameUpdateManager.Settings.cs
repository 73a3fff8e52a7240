namespace Tessaroon.Client;

// The client settings: whether this client may run, where its servers are, and which content is current.
public static partial class GameUpdateManager
{
    /// <summary>The client settings are known; it carries the version of the file list that they name.</summary>
    public static event Action<string>? OnClientConfigComplete;

    public static IReadOnlyList<AppVo> appList => Known.Apps;
    public static IReadOnlyList<LobbyServer> lobbyServers => Known.Lobbies;
    public static IReadOnlyList<AssetServer> assetServers => Known.Assets;

    /// <summary>The entry of this client.</summary>
    public static VersionVo? currentVersionVo { get => Values.Get<VersionVo?>(null); private set => Values.Set(value); }
    public static string csFailReason { get => Values.Get(""); private set => Values.Set(value); }

    private static ClientSettings Known { get => Values.Get(ClientSettings.None); set => Values.Set(value); }
    private static HttpCall? SettingsCall { get => Values.Get<HttpCall?>(null); set => Values.Set(value); }
    private static int SettingsAttempt { get => Values.Get(1); set => Values.Set(value); }
    private static bool IsOnline => GameConfigManager.Instance.OnLineUrlLogin;

    /// <summary>Fetches the client settings and goes on from there, up to the login.</summary>
    /// <param name="times">The attempt, from 1. The third that fails ends in a dialog.</param>
    public static void StartCheckForceUpdate(int times)
    {
        DataCollectionManager.Record(FlowStep.SettingsAsked, $"times{times}{(times > 1 ? csFailReason : "")}");
        SDKManager.Instance.LeaveRoad();
        SettingsCall?.Abort();
        SettingsAttempt = times;
        if (Settings.GetInt(GlobalConstants.HttpMethod) == 1)
        {
            SDKManager.Instance.StartGetClientSetting();
            return;
        }

        var request = StartRequests.ToContent(GlobalConstants.GetUpdateUrl());
        SettingsCall = Http.Send(AppEngine.Instance, request, UpdateCallBack);
    }

    /// <exception cref="InvalidDataException">The text is no settings file.</exception>
    public static void ParseGameVersionXml(string text)
    {
        ClearData();
        Known = ClientSettings.Parse(text);
        if (CheckVersionUpdate()) RemovePersistentAssets();
        else CheckResUpdate();
    }

    public static void ClearData() => Known = ClientSettings.None;

    public static void DoClientConfigComplete(string version) => EventHelper.Do(OnClientConfigComplete, version);

    /// <returns>Whether the client has to be updated from the store; the dialog that says so is then open.</returns>
    public static bool CheckVersionUpdate()
    {
        currentVersionVo = null;
        foreach (var app in appList.Where(app => app.packageName == GlobalConstants.PackageName))
        {
            var ours = app.versions.Where(version => version.vesionId == GlobalConstants.ClientVersion).ToList();
            if (ours.Count == 0) return SendToStore(app.versions.FirstOrDefault()?.updateUrl);
            foreach (var version in ours)
            {
                currentVersionVo = version;
                if (version.forceUpdate == "true") return SendToStore(version.updateUrl);
                Apply(version);
            }
        }

        return currentVersionVo is null && SendToStore(null);
    }

    /// <summary>Without an address it names the store page that was known before. There is no way past it.</summary>
    public static void ShowUpdateUI(string? url)
    {
        SetAppStoreUrl(url);
        StartDialogs.Stop(
            "notice_update_available_title", "notice_update_available_desc", "mail_main_panel_btn_003",
            () => Device.OpenLink(GlobalConstants.GameStoreUrl));
    }

    public static void SetAppStoreUrl(string? url)
    {
        if (!string.IsNullOrEmpty(url)) GlobalConstants.GameStoreUrl = url;
    }

    public static void SetAssetUrl(string assetUrlId)
    {
        if (assetServers.LastOrDefault(server => server.id == assetUrlId) is not { } found) return;
        if (IsOnline) GlobalConstants.AssetOnlineUrl = found.url;
        else GlobalConstants.AssetTestUrl = found.url;
    }

    public static void SetLobbyUrl(string lobbyUrlId)
    {
        if (Lobby(lobbyUrlId) is not { } lobby) return;
        if (IsOnline) GlobalConstants.GameLobbyCheckLoginOnline = lobby.serverUrl;
        else GlobalConstants.GameLobbyCheckLogin = lobby.serverUrl;
    }

    public static void SetNoticeUrl(string noticeUrlId)
    {
        if (Lobby(noticeUrlId) is not { } lobby) return;
        if (IsOnline) GlobalConstants.NoticeUrlOnline = lobby.noticeUrl;
        else GlobalConstants.NoticeUrl = lobby.noticeUrl;
    }

    public static void SetWalletUrl(string lobbyUrlId)
    {
        if (Lobby(lobbyUrlId)?.walletUrl is { Length: > 0 } address) GlobalConstants.GameWalletUrl = address;
    }

    public static void SetServerId(string serverId)
    {
        GlobalConstants.ServerId = serverId;
        Log.Info($"SetServerId=========={serverId}");
    }

    public static void SetAudit(string server)
    {
        if (Lobby(server) is { } lobby) GlobalConstants.IsAudit = lobby.isAudit == "true";
        Log.Info($"SetAudit=========={GlobalConstants.IsAudit}");
    }

    private static LobbyServer? Lobby(string id) => lobbyServers.LastOrDefault(server => server.id == id);

    private static bool SendToStore(string? url)
    {
        ShowUpdateUI(url);
        return true;
    }

    private static void Apply(VersionVo version)
    {
        SetAppStoreUrl(version.updateUrl);
        SetAssetUrl(version.assetServer);
        SetLobbyUrl(version.server);
        SetNoticeUrl(version.server);
        SetWalletUrl(version.server);
        SetServerId(version.server);
        SetAudit(version.server);
        DoClientConfigComplete(version.fileListVersion);
    }

    private static void UpdateCallBack(HttpCall call)
    {
        if (call.State == HttpState.Aborted) return;
        if (call.IsOk) UWRHandleSuccess(call.Text);
        else UWRHandleFailed(call.Failure);
    }

    internal static void UWRHandleFailed(string reason) => CountFailure(SettingsAttempt, reason, StartDialogs.NoAnswer);

    internal static void UWRHandleSuccess(string text)
    {
        try
        {
            DataCollectionManager.Record(FlowStep.SettingsArrived);
            ParseGameVersionXml(text);
            csFailReason = "";
        }
        catch (InvalidDataException exception)
        {
            CountFailure(SettingsAttempt, exception.Message, StartDialogs.Unreadable);
        }
    }

    private static void CountFailure(int times, string reason, string messageKey)
    {
        csFailReason = reason;
        EngineLog.Warning($"The client settings did not arrive: {reason}");

        // A server that has not come up will not answer the next attempt either, and Windows takes seconds to refuse each.
        if (times < StartRequests.Attempts && AppServices.Instance.OwnServer?.Trouble is null)
        {
            StartCheckForceUpdate(times + 1);
            return;
        }

        StartDialogs.Retry(GameText.Of(messageKey), () => StartCheckForceUpdate(1));
        DataCollectionManager.Record(FlowStep.SettingsGivenUp, reason);
    }

    /// <summary>One application package of the client settings.</summary>
    public sealed record AppVo(string id, string packageName, IReadOnlyList<VersionVo> versions);

    /// <summary>One client version: the ids of its servers, and the content that it has to hold.</summary>
    public sealed record VersionVo(
        string vesionId, string forceUpdate, string updateUrl, string server, string assetServer,
        int assetVersion, int excelDataVersion, string fileListVersion);

    /// <summary>A lobby, with the addresses that go with it.</summary>
    public sealed record LobbyServer(
        string id, string serverName, string serverUrl, string requestClientVersion, string noticeUrl, string isAudit, string? walletUrl);

    /// <summary>A content server. Its address ends in a slash.</summary>
    public sealed record AssetServer(string id, string serverName, string url, string requestClientVersion);
}
