using System.Diagnostics;

namespace Tessaroon.Engine;

/// <summary>Runs the one game of this process, frame by frame. It needs no window: a test steps it with a clock of its own.</summary>
public sealed class Host : IOwner, IDisposable
{
    private static Host? current;

    private readonly bool ownsDataFolder;
    private bool hasToldDamage;

    public Host(HostOptions? options = null)
    {
        if (current is not null) throw new InvalidOperationException("A process runs one game at a time: dispose the other host first");
        options ??= new();
        current = this;
        ownsDataFolder = options.DataFolder is null;
        var data = options.DataFolder is { } folder ? Directory.CreateDirectory(folder) : Directory.CreateTempSubdirectory("tessaroon-");
        DataFolder = data.FullName;
        PackagedFolder = options.PackagedFolder;
        Time.Reset(options.Clock ?? (() => Time.ExactUnscaled));
        Display.Reset(options.Shape);
        TextWorkers.Start();
    }

    /// <summary>After all objects are gone: whatever keeps state outside of them lets go of it here.</summary>
    public event Action? Ended;

    /// <summary>A file that came with the game is damaged or gone. Raised once, with its path, in a later frame.</summary>
    public event Action<string>? FoundDamage;

    public static Host Current => current ?? throw new InvalidOperationException("No host is running");

    public string DataFolder { get; }
    public string PackagedFolder { get; }

    /// <summary>Frames a second that a window keeps to; 0 or less for no limit.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>
    /// Set while a loading screen is up: time is then worth more than smooth movement, and a window with a slow driver draws fewer frames.
    /// </summary>
    public bool IsLoading { get; set; }

    /// <summary>For what is watched without a touch, such as a fight. Otherwise the monitor goes off when the system says so.</summary>
    public bool KeepsScreenOn { get; set; }

    /// <summary>What the latest frame took of the main thread. A window adds its sound and the handing over of its vertices.</summary>
    public float WorkSeconds { get; set; }

    /// <summary>How many web calls have not ended yet.</summary>
    public int WebCalls { get; internal set; }

    public bool IsPaused { get; private set; }
    public bool HasFocus { get; private set; } = true;
    public bool WantsToQuit { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>Any thread may call it. Files outside of the packaged folder do not count, because the game fetches them again.</summary>
    public static void ReportDamage(string file)
    {
        if (current is not { } host || !AssetNames.StaysInside(Path.GetRelativePath(host.PackagedFolder, file))) return;
        if (!Interlocked.Exchange(ref host.hasToldDamage, true)) MainThread.Post(host, () => host.FoundDamage.Raise(file));
    }

    /// <summary>One whole frame. This order is a promise that the game relies on.</summary>
    /// <param name="paints">False for a frame that nobody can see: its texts and pictures wait for the next one that paints.</param>
    public void Step(float seconds = 1 / 60f, bool paints = true)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        var start = Stopwatch.GetTimestamp();
        TextWorkers.MakeWay();
        Time.Advance(seconds);
        MainThread.Run();
        Input.Update();
        while (Time.TakeFixedStep()) Stage.Fixed.Run();
        Stage.Frame.Run();
        DelayedCalls.Run();
        Routines.Run(endOfFrame: false);
        Tweens.Update();
        Stage.Late.Run();
        Stage.DestroyDoomed();
        Layout.Update();
        if (paints)
        {
            TextWork.Update();
            Painter.Paint();
        }

        Routines.Run(endOfFrame: true);
        Stage.DestroyDoomed();
        TextWorkers.Call(isHelping: false);
        WorkSeconds = (float)Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    public void SetFocus(bool focused)
    {
        if (HasFocus == focused) return;
        HasFocus = focused;
        if (!focused) Input.QueueLetGo();
        Tell(listener => listener.OnAppFocus(focused));
    }

    public void SetPaused(bool paused)
    {
        if (IsPaused == paused) return;
        IsPaused = paused;
        Tell(listener => listener.OnAppPause(paused));
    }

    public void ReportLowMemory() => Tell(listener => listener.OnAppLowMemory());

    /// <summary>Asks whoever steps the frames to stop after this one.</summary>
    public void Quit() => WantsToQuit = true;

    public void Dispose()
    {
        if (IsDestroyed) return;
        Tell(listener => listener.OnAppQuit());
        Stage.Clear();
        Routines.Clear();
        DelayedCalls.Clear();
        Tweens.Clear();
        MainThread.Clear();
        TextWork.Reset();
        Painter.Reset();
        Input.Reset();
        Layout.Reset();
        IsDestroyed = true;
        Ended.Raise();
        current = null;
        if (ownsDataFolder) Directory.Delete(DataFolder, recursive: true);
    }

    private static void Tell(Action<IAppListener> news)
    {
        foreach (var listener in Stage.FindAll<IAppListener>())
            if (listener is Component { IsRunning: true }) news.Raise(listener);
    }
}
