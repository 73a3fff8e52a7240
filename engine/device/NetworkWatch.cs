using System.Net.NetworkInformation;

namespace Tessaroon.Engine;

/// <summary>Knows whether there is a network. Asking the system takes milliseconds, so that is done aside, at most once a second.</summary>
internal static class NetworkWatch
{
    private const int MillisecondsBetweenLooks = 1000;

    private static volatile Reachability latest = Reachability.LocalArea;
    private static long nextLook;

    public static Reachability Latest()
    {
        if (Environment.TickCount64 < nextLook) return latest;
        nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
        _ = Task.Run(Look);
        return latest;
    }

    // Loopback counts as a network, because the game can be played alone on its own server.
    private static void Look() => latest =
        NetworkInterface.GetAllNetworkInterfaces().Any(each => each.OperationalStatus is OperationalStatus.Up or OperationalStatus.Unknown)
            ? Reachability.LocalArea
            : Reachability.None;
}
