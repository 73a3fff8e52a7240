using System.Diagnostics;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Desktop;

/// <summary>Watches the game go from the start of the program into the city, and keeps the figures of that road.</summary>
internal sealed class CityVisit(GameScreen screen)
{
    private const double SecondsOfPatience = 180;
    private const double Megabyte = 1 << 20;

    private readonly DateTime started = Process.GetCurrentProcess().StartTime.ToUniversalTime();
    private double? touchableAfter;
    private float longestFrame;
    private bool wasShown;

    private static bool IsLoggedOut => SDKManager.Instance.AwaitsChoice;

    private double Seconds => (DateTime.UtcNow - started).TotalSeconds;

    /// <summary>For each frame: true when nothing covers the city any more, or when it is not going to come.</summary>
    public bool IsOver()
    {
        if (wasShown) longestFrame = Math.Max(longestFrame, Host.Current.WorkSeconds);
        wasShown = screen.IsShown;
        if (ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && !TitleCurtain.IsClosed) touchableAfter ??= Seconds;
        return touchableAfter is null ? IsLoggedOut || Seconds > SecondsOfPatience : !TitleCurtain.IsShown;
    }

    /// <summary>False, with a line in the log, when the city was not reached.</summary>
    public bool HasArrived()
    {
        if (touchableAfter is not null) return true;
        EngineLog.Error(IsLoggedOut
            ? "No city: the player is logged out. Start the game without --until and choose a login."
            : $"No city after {Seconds:f0} s: the start-up stands at {GlobalConstants.initializeState}.");
        return false;
    }

    public void Report()
    {
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"city ready after {touchableAfter:f2} s");
        Console.WriteLine($"longest frame {longestFrame * 1000:f0} ms");
        Console.WriteLine($"most resident {process.PeakWorkingSet64 / Megabyte:f0} MB");
    }
}
