namespace Tessaroon.Client;

/// <summary>Keeps the client running: pumps its managers in every frame, and answers the back key, pause, resume and quit.</summary>
public partial class AppEngine : Component, IAppListener
{
    private const int FullFrameRate = 60;

    private static AppEngine? instance;

    private readonly Listeners<Action> pump = new();

    /// <summary>Also hosts routines that must last for the whole run.</summary>
    public static AppEngine Instance => instance ?? throw new InvalidOperationException("The shell is not running: start or boot it first");

    [Uncalled]
    public bool ToCheckAsset { get; set; } = true;

    /// <summary>The disposal at the end has run.</summary>
    public bool IsDestroy { get; private set; }

    protected static AppServices Services => AppServices.Instance;

    /// <summary>From the next frame on the pump runs.</summary>
    public void Initialize()
    {
        // This order is relied on: what a connection raises on the bus is heard in the frame after its message was handled.
        pump.Add(NotificationManager.Instance.Update);
        pump.Add(TimerManager.Update);
        pump.Add(() => Services.Connections?.UpdateGameWait());
        pump.Add(() => Services.Connections?.UpdateChatWait());
        pump.Add(() => Services.Downloads?.Update());
        pump.Add(() => Services.Connections?.UpdateGame());
        pump.Add(() => Services.Connections?.UpdateChat());
        pump.Add(ResourcesManager.instance.OnUpdate);
        pump.Add(EixtDetection);

        AppManager.Initialize(FullFrameRate);
        LayerManager.Initialize();
        if (GameConfigManager.Instance.TestPattern) SceneObject.Add<Window_GuideTest>();
    }

    public void OnAppPause(bool paused)
    {
        EngineLog.Info($"Paused: {paused}");
        if (paused) Pause();
        else Resume();
    }

    /// <summary>The resources go later, with the singletons: objects still hand theirs back while they are destroyed.</summary>
    public void OnAppQuit()
    {
        if (IsDestroy) return;
        IsDestroy = true;
        Release(AppManager.Quit);
        if (Services.Connections is not { } connections) return;
        Release(connections.DisposeHandlers);
        Release(connections.DisposeGame);
        Release(connections.DisposeChat);
    }

    protected override void OnAwake()
    {
        if (instance.IsAlive)
        {
            Log.Error("AppEngine is Single Instance!");
            return;
        }

        instance = this;
        Singletons.AtEnd(() => instance = null);
    }

    protected override void OnFrame() => pump.RaiseInFrame();

    protected override void OnDestroy()
    {
        OnAppQuit();

        // Leaving a scene ends the engine but not the host, which must not stay at the frame rate of a pause.
        AppManager.Resume();
    }

    private static void Release(Action step) =>
        Guarded.Each(step, 0, static (each, _) => each(), static exception => Log.Error("退出游戏报错" + exception));

    private static void Pause()
    {
        ClientData.Instance.NewSetMusicMute(true);
        AppManager.Pause();
        if (!GlobalConstants.isGameFinish) return;
        Services.Sdk?.ClearNotifications();
        Services.Sdk?.ScheduleNotifications();
    }

    private static void Resume()
    {
        AppManager.Resume();
        if (WindowManager.IsOpen(WindowType.Window_Notice)) Services.Sdk?.StartShowGameNotice();
        ClientData.Instance.NewSetMusicMute(ClientData.Instance.MusicIsMute);
        if (!GlobalConstants.isGameFinish) return;
        Services.Sdk?.ClearNotifications();
        if (Settings.GetInt(GlobalConstants.SDKFirstLogin) != 0) Services.Connections?.CheckConnect();
    }
}
