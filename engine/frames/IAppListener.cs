namespace Tessaroon.Engine;

/// <summary>For running components that want to hear what happens to the program as a whole.</summary>
public interface IAppListener
{
    void OnAppFocus(bool focused) { }

    /// <summary>The window was minimised, or is back.</summary>
    void OnAppPause(bool paused) { }

    void OnAppLowMemory() { }

    /// <summary>Comes before any object is destroyed.</summary>
    void OnAppQuit() { }
}
