namespace Tessaroon.Client;

/// <summary>Describes the device for the login.</summary>
public static partial class DeviceInfo
{
    private const string Android = "android os";

    public static string deviceModel => Device.Model;
    public static string operatingSystem => Device.OperatingSystem;

    /// <summary>0 without a network, 1 on a carrier's, 2 on a local one.</summary>
    public static int internetReachability => Device.Reachability switch { Reachability.LocalArea => 2, Reachability.Carrier => 1, _ => 0 };
    public static string netWork => internetReachability switch { 2 => "WIFI", 1 => "23G", _ => "None" };
    public static string? PlatformName { get; set; }
    public static int PlatformType => PlatformName switch { "ios" => 1, "android" => 2, _ => 4 };

    public static string GetModelVersion() => $"{deviceModel}###{netWork}###{operatingSystem}";
    public static string GetMacAddress() => Device.Id;

    /// <summary>The Android version with the blanks around it; null on any other system.</summary>
    public static string? getOSVersion(string? system = null)
    {
        system ??= operatingSystem;
        return system.Contains(Android, StringComparison.OrdinalIgnoreCase) ? system[Android.Length..].Split('/')[0] : null;
    }
}
