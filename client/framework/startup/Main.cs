/*
 * Starts the client by one of two paths over the same groups of steps: InitLoading, InitGameLoop,
 * InitApp. OnAwake sets up the culture, the canvas scale and the paths that InitLoading reads.
 * Normally OnStart runs Start, which spreads the groups over frames and hands over to StartApp,
 * where the start window opens. BootAtOnce runs them within one call and opens no window.
 */
using System.Collections;
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Brings the client up, a few steps in each frame, until the start window takes over.</summary>
public sealed partial class Main : AppEngine
{
    private const int LoadsInFlight = 30;
    private const float DpiOfDragThreshold = 160;

    private bool isBooted;

    public LoadAssetMode loadMode { get; init; } = LoadAssetMode.LocalAssetBundle;
    public required CanvasScaler canvasScalerTemp { get; init; }

    /// <summary>Whether optional content may be fetched unasked, on a local network.</summary>
    public bool enableAutoDownload { get; init; } = true;

    [Uncalled]
    public int GuideStartId { get; init; } = 10000;

    private static CPathManager Paths => CPathManager.Instance;

    public IEnumerator StartApp()
    {
        InitApp();
        ConfKey.Init();
        yield return Wait.EndOfFrame;
        foreach (var table in ConfFact.EarlyTables) table.Init();
        yield return Wait.EndOfFrame;
        // These are two separate steps, so the window is still opened when setting the language
        // fails.
        Attempt(SetLanguage, OpenStartWindow);
        GlobalConstants.initializeState = InitializeState.None;
    }

    internal void BootAtOnce()
    {
        // Keeps OnStart from running the start-up a second time.
        isBooted = true;
        InitLoading();
        InitGameLoop();
        InitApp();
        ConfFact.Register();
        Attempt(SetLanguage);
        GlobalConstants.initializeState = InitializeState.None;
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        // Text such as "1.5" is then read and written alike whatever the device's region. The next
        // line does the same for threads that set no culture of their own.
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
        // Has to come before Connect, which is given two of the directories held by Paths.
        Paths.InitPath();
        TableFiles.Connect(Paths.outerRootDir, Paths.innerRootDir);
        LayerManager.Instance.InitCanvasScale(canvasScalerTemp);
    }

    protected override void OnStart()
    {
        if (!isBooted) StartRoutine(Start());
    }

    protected override void OnDestroy()
    {
        // This event is static, so a listener left on it would keep the destroyed object reachable
        // and still be called.
        GameUpdateManager.OnClientConfigComplete -= OnGetClientConfigComplete;
        Services.Downloads?.OnClientStartDownLoad -= OnClientStartDownLoad;
        base.OnDestroy();
    }

    /// <summary>A step that fails is logged and the next goes on, so that the player gets as far as can be.</summary>
    private static void Attempt(params ReadOnlySpan<Action> steps)
    {
        foreach (var step in steps) step.Raise();
    }

    private static void InitDragThreshold()
    {
        var before = Pointer.DragThreshold;
        Singletons.AtEnd(() => Pointer.DragThreshold = before);
        // Scales the threshold with the screen's density but never lowers it: from 10, a display
        // of 320 dpi gives 20, while 96 dpi gives 6 and so stays at 10. A reported density of 0
        // also leaves it unchanged.
        Pointer.DragThreshold = Math.Max(before, (int)(before * Display.Dpi / DpiOfDragThreshold));
    }

    private static void InitNavigators()
    {
        WindowNavigator.AutoDiposeOnHide = false;
        WindowManager.Navigator = new GameWindowNavigator();
        ScreenManager.Navigator = new GameScreenNavigator();
    }

    private static void SetLanguage() => Services.Sdk?.SetLocalLanguage();

    private static void OpenStartWindow() => WindowManager.ShowWindow(WindowType.WINDOW_START);

    private IEnumerator Start()
    {
        InitLoading();
        yield return Wait.EndOfFrame;
        InitGameLoop();
        // InitLoading sets ShowLog from TestPattern, so this check must come after it.
        if (Log.ShowLog) DebugTools.Install();
        StartRoutine(StartApp());
    }

    private void InitResources()
    {
        // The resource manager also gives mark-up its pictures and styles, which must not outlast it.
        var before = (Markup.Pictures, Markup.Styles);
        Singletons.AtEnd(() => (Markup.Pictures, Markup.Styles) = before);
        ResourcesManager.instance.Init(loadMode, Paths.innerResourcesPath, Paths.outerResourcesPath, LoadsInFlight);
    }

    private void InitLoading() => Attempt(
        InitResources,
        () => _ = PoolManager.SingleTon,
        () => Log.ShowLog = GameConfigManager.Instance.TestPattern,
        GameUpdateManager.ReadGameVersionConfig);

    /// <summary>
    /// The steps run in the order written. GameLoop.Instance is evaluated while the list is being
    /// built, before InitDragThreshold runs, whereas a lambda looks up its service only when its
    /// turn comes.
    /// </summary>
    private void InitGameLoop() => Attempt(
        InitDragThreshold,
        ListenToUpdates,
        ThreadRun.Initialize,
        GameLoop.Instance.Init,
        () => Services.Sdk?.AutoSetQuality());

    private void InitApp() => Attempt(
        ListenToEvents,
        Initialize,
        InitNavigators,
        AppController.Initialize<ScreenController>,
        AppController.Initialize<WindowController>,
        () => RewardAnnouncer.Instance.Listen(),
        AppController.Initialize<SoundController>);
}
