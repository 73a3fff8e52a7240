namespace Tessaroon.Client;

/// <summary>Leads the player through everything around the connections: login, reconnect, giving up, kicks and restarts.</summary>
public sealed partial class NetConnectManager : Singleton<NetConnectManager>
{
    private const string AccountKey = "uid";
    private const int MostFailedConnects = 3;

    private string sessionId = "";
    private string sessionId_New = "";
    private int connectTimeoutTimes;
    private bool reLoginAllFlow;

    /// <summary>The steps that the analytics know.</summary>
    private enum Flow
    {
        Connecting = 11,
        Connected = 12,
        ConnectFailed = 22,
        Reconnected = 23,
        ReconnectFailed = 24,
    }

    public IConnectionView View { get; set; } = new ConnectionView();

    public string ip { get; private set; } = "";
    public int port { get; private set; }
    public string backupIp { get; private set; } = "";
    public int backupPort { get; private set; }
    public LoginType LoginType { get; private set; }
    public string serverToken { get; private set; } = "";

    /// <summary>The connection has been given up, and the player told.</summary>
    public bool isUnConnectTip { get; private set; }

    /// <summary>A kick, a change of account or a restart is under way.</summary>
    public bool isKickPlayerTip { get; set; }

    /// <summary>The account of the developer login, which the device remembers.</summary>
    public string Acount { get => Settings.GetText(AccountKey); set => Settings.Set(AccountKey, value); }

    /// <summary>Never stored, never logged.</summary>
    public string AcountPassword { get; set; } = "";

    public void Init()
    {
        NetEvent.OnReconnect += OnReconnect;
        NetEvent.OnReConnectFailed += OnReConnectFailed;
        NetEvent.OnDisConnect += OnDisConnect;
        NewChatNetEvent.OnReconnect += OnNewChatReconnect;
        NewChatNetEvent.OnReConnectFailed += OnNewChatReConnectFailed;
        NewChatNetEvent.OnDisConnect += OnNewChatDisConnect;
    }

    public void Dispose()
    {
        NetEvent.OnReconnect -= OnReconnect;
        NetEvent.OnReConnectFailed -= OnReConnectFailed;
        NetEvent.OnDisConnect -= OnDisConnect;
        NewChatNetEvent.OnReconnect -= OnNewChatReconnect;
        NewChatNetEvent.OnReConnectFailed -= OnNewChatReConnectFailed;
        NewChatNetEvent.OnDisConnect -= OnNewChatDisConnect;
    }

    public void SetSdkLoginData(string ip, int port, string backupIp, int backupPort)
    {
        this.ip = ip;
        this.port = port;
        this.backupIp = backupIp;
        this.backupPort = backupPort;
        LoginType = LoginType.SDK;
    }

    public void SetAccountLoginData(string acount, string password, string ip, int port)
    {
        PlayerModel.Instance.SetUid(acount);
        Acount = acount;
        AcountPassword = password;
        LoginType = LoginType.Account;
        (this.ip, this.port, backupIp, backupPort) = (ip, port, GlobalConstants.DeveloperBackupIp, port);
    }

    /// <summary>Connects and logs in; the handlers of the server's answers go on from there.</summary>
    public void ConnectServer()
    {
        HideDialog();
        StopAwaitingGame();
        NetEvent.OnConnect += OnConnect;
        NetEvent.OnConnectTimeOut += OnConnectTimeOut;
        Report(Flow.Connecting);
        BeginEntry();
        Net.Connect?.Invoke(ip, port, backupIp, backupPort);
    }

    /// <summary>For each opening of the login window: connects if a restart has led there.</summary>
    public void ReLoginAllFlow()
    {
        if (!reLoginAllFlow) return;
        ConnectServer();
        reLoginAllFlow = false;
    }

    /// <summary>The id counts only once <see cref="SetNewSessionId"/> has confirmed it.</summary>
    public void OnSCSessionId(string id) => sessionId_New = id;

    public void SetNewSessionId() => sessionId = sessionId_New;

    public void SetToken(string token) => serverToken = token;

    public void LogInfo(string text) => Log.Info(text);

    public void HideDialog()
    {
        isUnConnectTip = false;
        isKickPlayerTip = false;
        View.HideAllTips();
        View.HideDialog();
    }

    public void SendCsLogin()
    {
        if (LoginType == LoginType.Account) DoLogin();
        else DoSdkLogin();
    }

    private static void Report(Flow step) => DataCollectionManager.Instance.LoadDataCollection((int)step, "");

    private static void DoSdkLogin()
    {
        Net.Send(LoginMessages.ForSdk(), true);
        NetManager.Instance.SetHeartBeat();
    }

    private void DoLogin()
    {
        Net.Send(LoginMessages.ForAccount(Acount, AcountPassword), true);
        Settings.Save();
    }

    private void OnConnect()
    {
        connectTimeoutTimes = 0;
        Report(Flow.Connected);
        StopAwaitingGame();
        SendCsLogin();
    }

    private void OnConnectTimeOut()
    {
        Report(Flow.ConnectFailed);
        UnConnectTip();
        if (!View.IsOpen(WindowType.WINDOW_LOGIN) || ++connectTimeoutTimes < MostFailedConnects) return;

        // Perhaps the server is down on purpose, and a notice says so.
        reLoginAllFlow = true;
        connectTimeoutTimes = 0;
        HideDialog();
        ShowStartWindow();
        AppServices.Instance.Sdk?.StartShowGameNotice();
    }

    private void StopAwaitingGame()
    {
        NetEvent.OnConnect -= OnConnect;
        NetEvent.OnConnectTimeOut -= OnConnectTimeOut;
    }
}
