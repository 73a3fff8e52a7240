namespace Tessaroon.Client;

public partial class WindowNavigator
{
    public void HideWindow(int id) => HideWindow(id, AutoDiposeOnHide);

    /// <summary>A window that is still loading is opened and closed in one go when it arrives, so that its hooks come in pairs.</summary>
    public void HideWindow(int id, bool dispose)
    {
        if (GetWindowData(id) is not { Content: IWindow window } record) return;
        if (record.IsOpen && window.IsOpen)
        {
            window.Hide(dispose);
            PreviousWindow = id;
        }
        else if (record.IsLoading || record.IsPreparing)
        {
            record.State = WindowState.Loading;
            ActiveWindows.Remove(id);
        }

        if (dispose) InActiveWindows.Remove(id);
    }

    /// <summary>
    /// Closes a window when the one that <paramref name="goOn"/> opens is ready, so that what lies below them does not flash up in between.
    /// </summary>
    public void LeaveWindow(int id, Action goOn)
    {
        if (IsGivingWay(id)) return;
        leaving = id;
        Guarded.Raise(goOn);
        if (leaving == id) HideWindow(id);
        leaving = None;
    }

    public void DisposeWindow(int id)
    {
        HideWindow(id, dispose: true);
        if (GetWindowData(id) is { IsActive: false, Content: IWindow { IsLoaded: true } window }) window.Dispose();
    }

    public void HideAllWindow() => HideAllWindow(AutoDiposeOnHide, containInActive: false);

    /// <param name="containInActive">With <paramref name="dispose"/>: the closed windows go as well.</param>
    public void HideAllWindow(bool dispose, bool containInActive)
    {
        // Closing a window may open another, and an effect may close it late. Each is told once, so that the loop ends.
        var told = new HashSet<int>();
        while (ActiveWindows.FindIndex(id => !told.Contains(id)) is >= 0 and var index)
        {
            var id = ActiveWindows[index];
            told.Add(id);
            HideWindow(id, dispose);
            if (GetRealWindowId(id) is var group && group != id) HideWindow(group);
        }

        if (!containInActive || !dispose) return;
        foreach (var id in InActiveWindows.ToArray()) DisposeWindow(id);
    }

    /// <summary>The back key. True when there was a window to take it, whether or not that closed.</summary>
    public bool HidePopWindow()
    {
        if (ActiveWindows is not [.., var id]) return false;
        BackWindow(id);
        if (GetRealWindowId(id) is var group && group != id) BackWindow(group);
        return true;
    }

    public void BackWindow(int id)
    {
        if (GetWindowData(id) is not { IsOpen: true, Content: IWindow window }) return;
        Guarded.Raise(window.OnBack);
        if (window.IsAutoClose && !IsGivingWay(id)) HideWindow(id);
    }

    /// <summary>Makes every window anew from its template, and opens those again that were open, with their data.</summary>
    public void Rebuild()
    {
        var open = ActiveWindows.Where(IsOpen).Select(id => (Id: id, GetWindow(id)!.Data)).ToList();
        foreach (var record in windowMap.Values.ToArray())
        {
            if (record is not { Content: IWindow { IsLoaded: true } window, FullList: null }) continue;
            DisposeWindow(record.Id);
            if (!record.IsActive) record.Content = window.GetType();
        }

        foreach (var (id, data) in open) ShowWindowNow(id, data);
    }

    /// <summary>Opens within the call, at the price of waiting for template and pictures: for scenes and tools.</summary>
    public IWindow? ShowWindowNow(int id, object? data = null)
    {
        var window = GetWindow(id);
        if (GetWindowData(id) is { IsActive: false } record)
            window?.Load(record.ResourceId, record.ResourcePath, null, null, isAsync: false);
        if (window is UIView { ViewRoot: { } root } && root.IsAlive) AssetPictures.MakeReadyToShow(root);
        if (window is not { IsLoaded: true }) return window;
        openingNow = id;
        ShowWindow(id, data);
        openingNow = None;
        return window;
    }

    /// <summary>Whether it only stays until the window that takes its place is ready.</summary>
    private bool IsGivingWay(int id) => ActiveWindows.Exists(next => GetWindowData(next)?.Replaced == id);

    private void HideReplaced(WindowData opening)
    {
        var replaced = opening.Replaced;
        opening.Replaced = None;
        if (replaced != None) HideWindow(replaced);
    }

    private void Closed(IWindow window)
    {
        if (GetWindowData(window.Id) is not { } record) return;
        record.State = WindowState.Closed;
        record.Data = null;
        ActiveWindows.Remove(record.Id);
        if (!InActiveWindows.Contains(record.Id)) InActiveWindows.Add(record.Id);
        OnWindowClose(window);
    }
}
