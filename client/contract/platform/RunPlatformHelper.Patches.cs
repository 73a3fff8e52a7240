/*
 * Tells which platform the game runs on, how it is connected, and which DeviceRecord fits the
 * device. The record is looked up at the first use of DeviceInfo and kept, so a later change of
 * the file has no effect until a restart.
 */
using System.Text.Json;

namespace Tessaroon.Client;

public static partial class RunPlatformHelper
{
    public static bool IsIPhone => OperatingSystem.IsIOS();

    public static bool IsEditor => GlobalConstants.IsEditor;
    public static bool IsWindowsEditor => IsWindows && IsEditor;
    public static bool IsWindowsPlayer => IsWindows && !IsEditor;

    /// <summary>This model's entry in the built-in table "DeviceInfo", if the build has one.</summary>
    public static DeviceRecord DeviceInfo => field ??= LookUp() ?? new("UnknownNull", 2048);

    public static bool isWIFI() => Device.Reachability == Reachability.LocalArea;
    public static bool isCarrierNet() => Device.Reachability == Reachability.Carrier;
    public static bool isNetReachable() => Device.Reachability != Reachability.None;

    private static DeviceRecord? LookUp()
    {
        var file = Path.Combine(Host.Current.PackagedFolder, "builtin", "DeviceInfo.json");
        var table = File.Exists(file) ? JsonSerializer.Deserialize<Dictionary<string, DeviceRecord>>(File.ReadAllText(file)) : null;
        var unknown = "Unknown";
        if (IsAndroid) unknown = "Unknown_Android";
        else if (IsIPhone) unknown = "Unknown_iPhone";
        // The exact model wins, then the platform's unknown entry. Without the file or either
        // entry the result is null, and DeviceInfo falls back to its fixed record.
        return table?.GetValueOrDefault(Device.Model) ?? table?.GetValueOrDefault(unknown);
    }
}
