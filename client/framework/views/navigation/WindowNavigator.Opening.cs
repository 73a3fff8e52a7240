namespace Tessaroon.Client;

public partial class WindowNavigator
{
    /// <summary>A level from here on holds for one opening only.</summary>
    private const int PassingLevel = 100;

    /// <summary>An open window only gets the new data and stays where it is.</summary>
    /// <param name="level">Takes the place of the registered level, also for later openings.</param>
    public void ShowWindow(int id, object? data = null, Transform? parent = null, int level = None, AlignType align = AlignType.None)
    {
        if (GetWindowData(id) is not { } record)
        {
            EngineLog.Warning($"No window is registered as {id}");
            return;
        }

        if (level != None) record.Level = level;
        else if (record.Level >= PassingLevel) record.Level = 1;
        if (align != AlignType.None) record.Align = align;
        if (IsWanted(record) && record.Content is UIWindow { IsOpen: false } awaited) awaited.OnDataReplaced(record.Data);
        record.Data = data;
        record.Parent = parent;
        CurrentWindow = id;
    }

    /// <summary>Loads and initialises a window ahead of use and leaves it closed.</summary>
    /// <param name="level">Not kept: how a window covers others does not depend on whether it was built ahead.</param>
    public void PreInitWindow(int id, int level = None) => BuildAhead(id, isAwaited: false);

    /// <summary>The same for a window that the player already waits for.</summary>
    /// <param name="done">Called when there is nothing to wait for any more, whether or not the window could be loaded.</param>
    internal void BuildAwaited(int id, Action done) => BuildAhead(id, isAwaited: true, done);

    /// <summary>Hides the open windows that the opening one covers: those of its group on its level and above.</summary>
    public void HideCurrentOpen(WindowData opening)
    {
        foreach (var id in ActiveWindows.ToArray().Reverse())
        {
            if (GetWindowData(id) is not { IsOpen: true, ManualCloseOnly: false } other) continue;
            if (other.Level >= opening.Level && other.LevelGroup == opening.LevelGroup) HideWindow(id);
        }
    }

    private void BuildAhead(int id, bool isAwaited, Action? done = null)
    {
        if (GetWindowData(id) is not { IsActive: false } record || GetWindow(id) is not { IsLoaded: false } window)
        {
            done.Raise();
            return;
        }

        record.Data = null;
        if (window is UIView view) view.IsLoadedAhead = !isAwaited;
        window.Load(record.ResourceId, record.ResourcePath, Loaded, null, isAsync: true);

        void Loaded(IWindow loaded)
        {
            AskGate(record, loaded);
            done.Raise();
        }
    }

    private bool IsWanted(WindowData record) => ActiveWindows.Contains(record.Id);

    private void Open(WindowData record)
    {
        if (GetWindow(record.Id) is not { } window) return;
        if (record.IsOpen)
        {
            record.Parent = null;
            window.Data = record.Data;
            return;
        }

        // Also for a window that was hidden while it loaded: the latest request holds.
        if (!IsWanted(record)) ActiveWindows.Add(record.Id);
        InActiveWindows.Remove(record.Id);
        if (leaving != None)
        {
            HideReplaced(record);
            record.Replaced = leaving;
            leaving = None;
        }

        if (record.IsActive) return;

        record.State = WindowState.Loading;
        if (window.IsLoaded || record.ResourcePath == "")
        {
            Loaded(record, window);
            return;
        }

        if (window is UIView view) view.IsLoadedAhead = false;
        if (window.HasLoadingState) LoadingState = true;
        window.Load(record.ResourceId, record.ResourcePath, _ => Loaded(record, window), ReportProgress, isAsync: true);
    }

    private void ReportProgress(float progress, string message) => LoadingView?.onLoading(progress, message);

    private void Loaded(WindowData record, IWindow window)
    {
        if (record.Id != openingNow && window is UIWindow { IsLoaded: true } coming) coming.Await(record.Data);
        EnterWhenReady(record, window);
    }

    private void EnterWhenReady(WindowData record, IWindow window)
    {
        if (record.Id != openingNow && window is UIWindow { IsLoaded: true } coming && (!coming.IsReadyToShow || WouldBeCovered(record)))
            MainThread.Post(coming, () => EnterWhenReady(record, window));
        else Enter(record, window);
    }

    /// <summary>Whether a window that was asked for earlier is still to come, and would close this one although it belongs below.</summary>
    private bool WouldBeCovered(WindowData record)
    {
        var earlier = ActiveWindows.TakeWhile(id => id != record.Id).Select(GetWindowData);
        return !record.ManualCloseOnly && earlier.Any(other =>
            other is { IsLoading: true } && other.Level <= record.Level && other.LevelGroup == record.LevelGroup);
    }

    private void Enter(WindowData record, IWindow window)
    {
        if (IsWanted(record) || !window.IsLoaded) AskGate(record, window);
        else Present(record, window);
    }

    private void AskGate(WindowData record, IWindow window)
    {
        record.State = WindowState.Prepared;
        try
        {
            if (window.IsLoaded) window.Prepare(Answer, null);
            else Fail();
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"Opening the window {record.Id}", exception);
            Fail();
        }

        void Fail()
        {
            if (IsWanted(record)) TipManager.Instance.ShowErrorTip("window_does_not_open");
            Answer(false);
        }

        void Answer(bool show)
        {
            if (record.State is WindowState.Closed or WindowState.Open) return;
            if (show && IsWanted(record)) Present(record, window);
            else PutAside(record, window);
        }
    }

    private void Present(WindowData record, IWindow window)
    {
        LoadingState = false;
        HideReplaced(record);
        if (IsWanted(record)) HideCurrentOpen(record);
        var parent = TakeParent(record);
        window.Show(parent, record.Data, record.Align, Opened, Closed);
        Pointer.ProlongRun();
        CloseIfUnwanted(record);
    }

    /// <summary>The end of every way that does not lead to an open window: built ahead, refused, given up or failed to load.</summary>
    private void PutAside(WindowData record, IWindow window)
    {
        LoadingState = false;
        HideReplaced(record);
        var parent = TakeParent(record);
        if (window.IsLoaded) window.PreInit(parent, null, record.Align, null, null);
        record.State = WindowState.Closed;
        record.Data = null;
        ActiveWindows.Remove(record.Id);
    }

    private Transform TakeParent(WindowData record)
    {
        var parent = record.Parent.IsAlive ? record.Parent : windowContainer;
        record.Parent = null;
        return parent;
    }

    private void Opened(IWindow window)
    {
        if (GetWindowData(window.Id) is not { } record) return;
        record.State = WindowState.Open;
        OnWindowOpen(window);
        window.LocalPostion = default;

        // An effect may end its opening long after the window was given up.
        if (!IsWanted(record)) MainThread.Post(windowContainer, () => CloseIfUnwanted(record));
    }

    private void CloseIfUnwanted(WindowData record)
    {
        if (record is { IsOpen: true, Content: IWindow { IsOpen: true } window } && !IsWanted(record)) window.Hide(dispose: false);
    }
}
