namespace Tessaroon.Client;

/// <summary>Lets a window open another and come back, with its data, when that one closes.</summary>
public static class WindowMemoryManager
{
    private static Dictionary<int, WindowData> Parents => Singleton<Memory>.Instance.Parents;

    public static void ShowWindow(int curWindowId, object? curData, int nextWindowId, object? nextData)
    {
        WindowManager.ShowWindow(nextWindowId, nextData);
        Parents[nextWindowId] = new(curWindowId, curData);
    }

    /// <param name="otherwise">Where to go when no window is to come back.</param>
    public static void HideWindow(int curWindowId, WindowData otherwise = default) => WindowManager.LeaveWindow(curWindowId, () =>
    {
        if (!Parents.Remove(curWindowId, out var parent) || parent.WindowId <= 0) parent = otherwise;
        if (parent.WindowId > 0) WindowManager.ShowWindow(parent.WindowId, parent.Data);
    });

    /// <summary>For a window that another has closed: its next opening is not to lead back to where this one began.</summary>
    public static void Forget(int windowId) => Parents.Remove(windowId);

    /// <summary>The window to come back to.</summary>
    public readonly record struct WindowData(int WindowId, object? Data);

    private sealed class Memory : ISessionState
    {
        public Dictionary<int, WindowData> Parents { get; } = [];

        public void OnSessionEnded() => Parents.Clear();
    }
}
