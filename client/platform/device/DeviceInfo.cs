namespace Tessaroon.Client;

/// <summary>Describes the device for the login.</summary>
public static class DeviceInfo
{
    public static string deviceModel => Device.Model;
    public static string operatingSystem => Device.OperatingSystem;

    /// <summary>1 for iOS, 2 for Android, 4 while the platform has no name.</summary>
    public static int PlatformType => 4;

    public static string GetMacAddress() => Device.Id;

    public static string GetModelVersion() => "";

    public static string? getOSVersion() => null;
}
