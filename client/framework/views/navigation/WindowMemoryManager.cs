namespace Tessaroon.Client;

/// <summary>Lets a window open another and come back, with its data, when that one closes.</summary>
public static class WindowMemoryManager
{
    private static Dictionary<int, Way> Ways => Singleton<Memory>.Instance.Ways;

    public static void ShowWindow(int curWindowId, object? curData, int nextWindowId, object? nextData)
    {
        // The next window may close this one, which then forgets its own way.
        var own = Ways.GetValueOrDefault(curWindowId);
        WindowManager.ShowWindow(nextWindowId, nextData);
        Ways[nextWindowId] = new(new(curWindowId, curData), own);
    }

    /// <param name="otherwise">Where to go when no window is to come back.</param>
    public static void HideWindow(int curWindowId, WindowData otherwise = default) => WindowManager.LeaveWindow(curWindowId, () =>
    {
        Ways.Remove(curWindowId, out var way);
        var parent = way is { Parent.WindowId: > 0 } ? way.Parent : otherwise;
        if (parent.WindowId <= 0) return;
        WindowManager.ShowWindow(parent.WindowId, parent.Data);
        if (way?.OfParent is { } further) Ways[parent.WindowId] = further;
    });

    /// <summary>For a window that another has closed: its next opening is not to lead back to where this one began.</summary>
    public static void Forget(int windowId) => Ways.Remove(windowId);

    /// <summary>The window to come back to.</summary>
    public readonly record struct WindowData(int WindowId, object? Data);

    /// <param name="OfParent">The way that leads on from there, if the parent was opened by a window too.</param>
    private sealed record Way(WindowData Parent, Way? OfParent);

    private sealed class Memory : ISessionState
    {
        public Dictionary<int, Way> Ways { get; } = [];

        public void OnSessionEnded() => Ways.Clear();
    }
}
