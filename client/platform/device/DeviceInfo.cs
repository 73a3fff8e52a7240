namespace Tessaroon.Client;

/// <summary>Describes the device for the login.</summary>
public static class DeviceInfo
{
    private const string Android = "android os";

    public static string deviceModel => Device.Model;
    public static string generation => Device.Model;
    public static string operatingSystem => Device.OperatingSystem;
    public static string resolution => $"{(int)Display.Size.X}_{(int)Display.Size.Y}";

    /// <summary>0 without a network, 1 on a carrier's, 2 on a local one.</summary>
    public static int internetReachability => Device.Reachability switch { Reachability.LocalArea => 2, Reachability.Carrier => 1, _ => 0 };
    public static string netWork => internetReachability switch { 2 => "WIFI", 1 => "23G", _ => "None" };
    public static string? PlatformName { get; set; }
    public static int PlatformType => PlatformName switch { "ios" => 1, "android" => 2, _ => 4 };

    public static string GetSystemInfo() => $"{deviceModel}-{netWork}-{operatingSystem}";
    public static string GetModelVersion() => $"{deviceModel}###{netWork}###{operatingSystem}";
    public static string GetMacAddress() => Device.Id;
    public static string DisplayTypeAndAddress() => "";

    /// <summary>The Android version with the blanks around it; null on any other system.</summary>
    public static string? getOSVersion(string? system = null)
    {
        system ??= operatingSystem;
        return system.Contains(Android, StringComparison.OrdinalIgnoreCase) ? system[Android.Length..].Split('/')[0] : null;
    }

    /// <summary>-1 when the device's Android is older than <paramref name="version"/>, 0 when it is the same, else or in doubt 1.</summary>
    public static int compareVersion(string version, string? system = null)
    {
        if (version == "" || getOSVersion(system) is not { Length: > 0 } own) return 1;
        if (own == version) return 0;
        var (ours, theirs) = (own.Split('.'), version.Split('.'));
        foreach (var (ourPart, theirPart) in ours.Zip(theirs))
        {
            if (!int.TryParse(ourPart, out var our) || !int.TryParse(theirPart, out var their)) return 1;
            if (our != their) return our.CompareTo(their);
        }

        return ours.Length.CompareTo(theirs.Length);
    }
}
