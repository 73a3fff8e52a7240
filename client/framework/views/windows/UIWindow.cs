namespace Tessaroon.Client;

/// <summary>A view that is opened by id. The first opening runs OnInit, OnData, OnOpen and OnLaterOpen; later ones skip OnInit.</summary>
public class UIWindow : UIView, IWindow
{
    private Action<IWindow>? onOpenCallBack, onCloseCallBack;
    private Lifetime? opening;

    public string ResourceId { get; set; } = "";
    public bool IsOpen { get; set; }
    public bool HasLoadingState { get; set; }
    public IEffect? Effect { get; set; }
    public Action<Action<bool>, object?>? PrepareAction { get; set; }
    public virtual bool IsAutoClose => true;

    /// <summary>Whether it hides the whole screen, which is then told to rest.</summary>
    public virtual bool IsFullScreen => false;

    /// <summary>Whether all that it will show first could be drawn now. It is asked in each frame until then.</summary>
    internal virtual bool IsReadyToShow => ViewRoot is not { IsAlive: true } root || AssetPictures.AreReadyToShow(root);

    /// <summary>The owner for what is to end when the window closes: subscriptions, timers, tweens.</summary>
    protected IOwner WhileOpen => opening is { IsDestroyed: false } ? opening : opening = new(PresentLife);

    public static void SetTextColor(Text? text, string colour) => text?.Colour = CommonUtil.GetColorFromHtml(colour);

    public static void SetTextOutlineColor(Text? text, string colour) => text?.OutlineColour = CommonUtil.GetColorFromHtml(colour);

    /// <summary>Texts have no underlay.</summary>
    [Uncalled]
    public static void SetTextUnderlayColor(Text? text, string colour)
    {
    }

    [Uncalled]
    public bool GetIsFullScreen() => IsFullScreen;

    public void Load(string resourceId, string resourcePath, Action<IWindow>? onComplete, Action<float, string>? onProgress, bool isAsync)
    {
        ResourceId = resourceId;
        Load(resourcePath, _ => onComplete?.Invoke(this), null, isAsync);
    }

    public virtual void Prepare(Action<bool> onComplete, object? data)
    {
        if (PrepareAction is { } gate) gate(Answer, data);
        else Answer(true);

        void Answer(bool show)
        {
            onComplete(show);
            RunHook(OnPrepare);
        }
    }

    public virtual void Show(Transform? parent, object? data, AlignType align, Action<IWindow>? onOpen, Action<IWindow>? onClose)
    {
        ObjectDictionary.PushWindow(Id);
        onOpenCallBack = onOpen;
        onCloseCallBack = onClose;
        Data = data;
        Show(parent);
    }

    public void PreInit(Transform? parent, object? data, AlignType align, Action<IWindow>? onOpen, Action<IWindow>? onClose)
    {
        onOpenCallBack = onOpen;
        onCloseCallBack = onClose;
        base.Show(parent);
        PrepareTexts();
        IsActive = false;
        ObjectDictionary.PopWindow(Id);
    }

    public override void Show(Transform? parent)
    {
        if (IsOpen)
        {
            FinishOpening();
            return;
        }

        base.Show(parent);
        if (!IsLoaded) return;
        IsOpen = true;
        BlackTransitionsManager.AwaitPictures();
        if (Effect is { } effect) effect.Show(ViewRoot!, FinishOpening);
        else FinishOpening();
    }

    public override void Hide(bool dispose)
    {
        if (!IsOpen)
        {
            FinishClosing();
            return;
        }

        IsOpen = false;
        if (Effect is { } effect && IsLoaded) effect.Hide(ViewRoot!, Vanish);
        else Vanish();

        void Vanish()
        {
            base.Hide(dispose);
            FinishClosing();
        }
    }

    /// <summary>The back key, before <see cref="IsAutoClose"/> is asked.</summary>
    public virtual void OnBack()
    {
    }

    /// <summary>Hears of an event until the window closes.</summary>
    protected void Listen(string key, NotificationManager.MsgCallbackForVoid listener) =>
        NotificationManager.Instance.Add(key, listener, WhileOpen);

    protected void Listen(string key, NotificationManager.MsgCallback listener) =>
        NotificationManager.Instance.Add(key, listener, WhileOpen);

    /// <inheritdoc cref="NotificationManager.Listen{T}"/>
    protected void Listen<T>(string key, Action<T> listener) => NotificationManager.Instance.Listen(key, listener, WhileOpen);

    /// <summary>A tap on the dimmed backdrop, if the window's row lets that close it.</summary>
    /// <returns>Whether the window has dealt with it. If not, it is closed.</returns>
    protected internal virtual bool OnTapBeside() => false;

    /// <summary>The window is still on its way, and will open with newer data than this.</summary>
    protected internal virtual void OnDataReplaced(object? data)
    {
    }

    /// <summary>Tells a loaded window what it is about to show, while the player still looks at what was there before.</summary>
    internal void Await(object? data) => RunHook(() => OnAwaited(data));

    /// <summary>
    /// Puts in the pictures that depend on the data, so that <see cref="IsReadyToShow"/> waits for them too. It may come more than once,
    /// and the window may still not open, or open with other data.
    /// </summary>
    protected virtual void OnAwaited(object? data)
    {
    }

    /// <summary>For a close button.</summary>
    protected void Close() => WindowManager.HideWindow(Id);

    /// <summary>Closes when the window that <paramref name="goOn"/> opens is ready, and at once if it opens none.</summary>
    protected void GiveWay(Action goOn) => WindowManager.LeaveWindow(Id, goOn);

    /// <summary>The navigator does not count the window as open yet. An override calls this one.</summary>
    protected virtual void OnOpen()
    {
        NotificationManager.Instance.Notify(ApplicationCMD.OnWindowOpen, Id);
        if (IsFullScreen) SetScreenActive(false);
    }

    protected virtual void OnLaterOpen()
    {
    }

    /// <summary>The navigator still counts the window as open. An override calls this one.</summary>
    protected virtual void OnClose()
    {
        if (!IsFullScreen) return;

        // What it uncovers may have lost some of its pictures meanwhile.
        BlackTransitionsManager.AwaitPictures();
        SetScreenActive(true);
    }

    protected virtual void OnPrepare()
    {
    }

    private protected override void RunHook(Action hook) => ObjectDictionary.RunFor(Id, hook);

    /// <summary>At once: a queued event would leave a black frame between the window and the screen under it.</summary>
    private static void SetScreenActive(bool isActive) =>
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SET_SCREEN_ACTIVE, isActive);

    /// <summary>Drawing the letters is most of what a first opening costs.</summary>
    private void PrepareTexts()
    {
        if (ViewRoot is not { } view) return;
        Layout.RebuildNow(view.Transform);
        foreach (var text in view.GetAllBelow<Text>()) text.Prepare();
    }

    private void FinishOpening()
    {
        RunHook(OnOpen);

        // It may have hidden itself, and must not be reported as open after that.
        if (!IsOpen) return;
        onOpenCallBack?.Invoke(this);
        RunHook(OnLaterOpen);
    }

    private void FinishClosing()
    {
        RunHook(OnClose);
        ObjectDictionary.DestroyWindowIcons(Id);
        opening?.End();
        onCloseCallBack?.Invoke(this);
    }
}
