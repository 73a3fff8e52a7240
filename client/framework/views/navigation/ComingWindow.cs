namespace Tessaroon.Client;

/// <summary>
/// Gets a window or screen ready before it is shown, while the player still looks at the one before it: its template is built, and the
/// pictures that it shows first are decoded.
/// </summary>
internal sealed class ComingWindow
{
    /// <summary>Seconds after which the player goes on all the same.</summary>
    private const float LongestWait = 5;

    private readonly WindowNavigator navigator;
    private readonly int id;
    private readonly object? data;
    private readonly float latest = Time.Unscaled + LongestWait;
    private bool isBuilt, isAwaited;

    public ComingWindow(WindowNavigator navigator, int id, object? data)
    {
        this.navigator = navigator;
        this.id = id;
        this.data = data;
        navigator.BuildAwaited(id, () => isBuilt = true);
    }

    /// <summary>Goes on with the work for as long as a frame can bear. What cannot be loaded keeps nobody waiting.</summary>
    public bool IsReady
    {
        get
        {
            if (Time.Unscaled > latest) return true;
            if (!isBuilt) return false;
            if (navigator.GetWindow(id) is not UIWindow { IsLoaded: true } window) return true;

            // An open one still shows what the player is about to leave.
            if (window.IsOpen) return true;
            if (!isAwaited) window.Await(data);
            isAwaited = true;
            return window.IsReadyToShow;
        }
    }
}
