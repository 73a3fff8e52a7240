namespace Tessaroon.Client;

/// <summary>The registry and the state machine of one family of windows on one layer.</summary>
public partial class WindowNavigator
{
    /// <summary>As an id: no window. As a level: the one that the window has.</summary>
    public const int None = -1;

    public const float UsualModalAlpha = 0.7f;

    private static readonly HostValues Values = new();

    private readonly OrderedDictionary<int, WindowData> windowMap = [];
    private readonly Transform windowContainer;
    private readonly float modalAlpha;

    /// <summary>The window in whose place the next one opens.</summary>
    private int leaving = None;

    /// <summary>The window that opens within the call, even if this frame has no time left for its pictures.</summary>
    private int openingNow = None;

    public WindowNavigator(Transform container, float modalAlpha = UsualModalAlpha, ILoading? loadingView = null)
    {
        windowContainer = container;
        this.modalAlpha = modalAlpha;
        LoadingView = loadingView;
        ScaleFactor = 1;
    }

    /// <summary>Whether hiding without saying otherwise also disposes.</summary>
    public static bool AutoDiposeOnHide { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>Finds the class of a window that a patch has registered, by its full name.</summary>
    public static Func<string, Type?> FindHotClass { get => Values.Get<Func<string, Type?>>(Type.GetType); set => Values.Set(value); }

    /// <summary>Open or on their way, in the order in which they were asked for.</summary>
    public List<int> ActiveWindows { get; set; } = [];

    /// <summary>Closed and still loaded, in the order of closing.</summary>
    public List<int> InActiveWindows { get; set; } = [];

    public int PreviousWindow { get; private set; } = None;
    public ILoading? LoadingView { get; set; }

    public bool LoadingState
    {
        get;
        set
        {
            field = value;
            if (LoadingView is not IView view) return;
            if (value) view.Show(windowContainer);
            else view.Hide(dispose: false);
        }
    }

    public float ScaleFactor { get; set => windowContainer.Scale = new(field = value); }

    /// <summary>The window that was asked for last. Writing opens one, or with <see cref="None"/> hides all.</summary>
    public virtual int CurrentWindow
    {
        get => ActiveWindows is [.., var last] ? last : None;
        set
        {
            if (value == None) HideAllWindow();
            else if (GetWindowData(value) is { } record) Open(ThroughGroup(record));
        }
    }

    /// <summary>False once its layer is gone.</summary>
    internal bool IsStanding => windowContainer.IsAlive;

    /// <summary>The first registration of an id holds, unless a patch brings another.</summary>
    public void RegistWindow(
        int id, object content, string resourceId, string resourcePath, bool hasModal = false, bool modalAutoHide = false,
        AlignType align = AlignType.Center, bool manualCloseOnly = false, int level = 1, bool isHot = false, string hotClassName = "")
    {
        if (HasWindow(id) && !isHot) return;
        UnRegistWindow(id);
        var record = windowMap[id] = new();
        record.Inject(id, content, align, hasModal, modalAutoHide, manualCloseOnly, resourceId, resourcePath, level, isHot, hotClassName);
    }

    /// <summary>Its window goes with the record, for nothing could close it afterwards.</summary>
    public void UnRegistWindow(int id)
    {
        DisposeWindow(id);
        if (windowMap.Remove(id, out var record) && record.Content is UIView { IsDisposed: false } view) view.Dispose();
    }

    public WindowData? GetWindowData(int id) => windowMap.GetValueOrDefault(id);

    public bool HasWindow(int id) => windowMap.ContainsKey(id);

    public bool IsOpen(int id) => GetWindowData(id) is { IsOpen: true };

    public bool IsActive(int id) => GetWindowData(id) is { IsActive: true };

    /// <summary>The one object that serves all openings of the id, made on first use and not loaded by this.</summary>
    public IWindow? GetWindow(int id)
    {
        if (GetWindowData(id) is not { } record || Make(record) is not { } window) return null;
        window.Id = id;
        record.Content = window;
        return window;
    }

    protected virtual void OnWindowOpen(IWindow window) => CheckWindowModal();

    protected virtual void OnWindowClose(IWindow window) => CheckWindowModal();

    private IWindow? Make(WindowData record)
    {
        try
        {
            return record.Content switch
            {
                int[] => MakeGroup(record),
                Type type => (IWindow?)Activator.CreateInstance(record.isHot ? FindHotClass(record.hotClassName) ?? type : type),
                var made => made as IWindow,
            };
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"Making the window {record.Id}", exception);
            return null;
        }
    }
}
