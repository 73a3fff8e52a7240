namespace Tessaroon.Client.Tests;

/// <summary>A test with a fresh host, fresh singletons and empty tables. It fails if an error is logged that it has not taken.</summary>
public abstract class ClientTest : EngineTest
{
    protected ClientTest(HostOptions? options = null) : base(options) =>
        TableFiles.Connect(Host.DataFolder, Host.PackagedFolder);

    /// <summary>Shows a window, and gives its root when it has sprung up.</summary>
    protected SceneObject Open(int window, object? data = null)
    {
        WindowManager.ShowWindow(window, data);
        return Await(window);
    }

    /// <summary>Waits until a window has been loaded and has sprung up, and gives its root.</summary>
    protected SceneObject Await(int window)
    {
        Host.Settle();
        Host.StepUntil(() => WindowManager.IsOpen(window));
        Host.StepSeconds(0.5f);
        return WindowManager.GetWindow(window)!.ViewRoot!;
    }
}
