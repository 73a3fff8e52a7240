namespace Tessaroon.Client;

public static partial class GlobalConstants
{
    // Until a deployment names its own, every address is that of the local server on its usual ports.
    private const string LocalHost = "127.0.0.1";

    public static string Ip { get => Values.Get(LocalHost); set => Values.Set(value); }
    public static int Port { get => Values.Get(8780); set => Values.Set(value); }
    public static string backupIp { get => Values.Get(LocalHost); set => Values.Set(value); }
    public static int backupPort { get => Values.Get(8780); set => Values.Set(value); }
    public static string ChatIp { get => Values.Get(LocalHost); set => Values.Set(value); }
    public static int ChatPort { get => Values.Get(8781); set => Values.Set(value); }
    public static string backupChatIp { get => Values.Get(LocalHost); set => Values.Set(value); }
    public static int backupChatPort { get => Values.Get(8781); set => Values.Set(value); }

    /// <summary>Where the developer login goes when the host that was typed has no address.</summary>
    public static string DeveloperBackupIp { get => Values.Get(LocalHost); set => Values.Set(value); }

    public static string GameLobbyCheckLogin { get => Values.Get(Lobby); set => Values.Set(value); }
    public static string GameLobbyCheckLoginOnline { get => Values.Get(Lobby); set => Values.Set(value); }
    public static string NoticeUrl { get => Values.Get(Notice); set => Values.Set(value); }
    public static string NoticeUrlOnline { get => Values.Get(Notice); set => Values.Set(value); }
    public static string GameUpdateUrl { get => Values.Get(Setting); set => Values.Set(value); }
    public static string GameUpdateUrlOnline { get => Values.Get(Setting); set => Values.Set(value); }
    public static string AssetTestUrl { get => Values.Get(Content); set => Values.Set(value); }
    public static string AssetOnlineUrl { get => Values.Get(Content); set => Values.Set(value); }
    public static string GameStoreUrl { get => Values.Get(Site + "/store"); set => Values.Set(value); }
    public static string GameWalletUrl { get => Values.Get(Site + "/wallet"); set => Values.Set(value); }

    private static bool IsOnline => GameConfigManager.Instance.OnLineUrlLogin;
    private static string Site { get => Values.Get($"http://{LocalHost}:8700"); set => Values.Set(value); }
    private static string Lobby => Site + "/api?type=login";
    private static string Notice => Site + "/notice/notice_{0}.json";
    private static string Setting => Site + "/client/setting/setting_android.xml";
    private static string Content => Site + "/cdn/";

    /// <summary>Before the start: the client settings are asked of this web port. They name the lobby, and the lobby the rest.</summary>
    public static void UseSite(string host, int port)
    {
        Site = new UriBuilder(Uri.UriSchemeHttp, host, port).Uri.GetLeftPart(UriPartial.Authority);
        Ip = backupIp = ChatIp = backupChatIp = host;
    }

    /// <summary>The same for a server whose other ports are known before it answers.</summary>
    public static void UseServer(string host, int webPort, int gamePort, int chatPort)
    {
        UseSite(host, webPort);
        Port = backupPort = gamePort;
        ChatPort = backupChatPort = chatPort;
    }

    /// <summary>The address of the client settings, with the time in it so that no cache answers.</summary>
    public static string GetUpdateUrl()
    {
        var address = IsOnline ? ConfClientSetting.Get("CLIENT_SETTING_ANDROID")?.value ?? GameUpdateUrlOnline : GameUpdateUrl;
        EngineLog.Info("sdk----------GameUpdateUrl----" + address);
        return $"{address}?time={DateTimeOffset.UtcNow.ToUnixTimeSeconds() * 1000}";
    }

    public static string GetGameLobbyCheckLoginUrl() => IsOnline ? GameLobbyCheckLoginOnline : GameLobbyCheckLogin;

    public static string GetNoticeUrl() => IsOnline ? NoticeUrlOnline : NoticeUrl;

    public static string GetAssetUrl() => IsOnline ? AssetOnlineUrl : AssetTestUrl;
}
