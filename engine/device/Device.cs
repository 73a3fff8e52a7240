using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>Facts about the machine, and the browser on it.</summary>
public static class Device
{
    private const string IdKey = "DeviceId";

    public static string Kind => "Desktop";
    public static string Model => $"{Kind} {RuntimeInformation.OSArchitecture}";
    public static string OperatingSystem => RuntimeInformation.OSDescription;
    public static int ProcessorCount => Environment.ProcessorCount;
    public static int MemoryMegabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Random and made once for each data folder, so that it tells nothing about the machine.</summary>
    public static string Id
    {
        get
        {
            if (!Settings.Has(IdKey)) Settings.Set(IdKey, Guid.NewGuid().ToString("N"));
            return Settings.GetText(IdKey);
        }
    }

    /// <summary>The system's language, such as "de". The program sets it at its start, so tests and pictures stay English.</summary>
    public static string Language { get; set; } = "en";

    /// <summary>Cheap to ask; a change shows within a second or two.</summary>
    public static Reachability Reachability => Network();

    /// <summary>Tells how the device is connected; a test puts its own in place.</summary>
    public static Func<Reachability> Network { get; set; } = NetworkWatch.Latest;

    /// <summary>Hands an address to the system; a test puts its own in place.</summary>
    public static Action<Uri> Browser { get; set; } =
        address => Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    /// <summary>Opens absolute http and https addresses only: anything else could start a program.</summary>
    public static bool OpenLink(string? link)
    {
        if (!Http.TryParseAddress(link, out var address))
        {
            EngineLog.Warning("A link was not opened, because it is no http or https address");
            return false;
        }

        try
        {
            Browser(address);
            return true;
        }
        catch (System.ComponentModel.Win32Exception exception)
        {
            EngineLog.Warning($"No browser opened {address.Host}: {exception.Message}");
            return false;
        }
    }
}
