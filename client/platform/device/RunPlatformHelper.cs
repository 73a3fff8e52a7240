namespace Tessaroon.Client;

/// <summary>Which system and which network the client really runs on.</summary>
public static partial class RunPlatformHelper
{
    /// <summary>The folder name in paths and addresses, whatever the system.</summary>
    public const string Platfrom = CPathManager.Platform;

    public static bool IsAndroid => OperatingSystem.IsAndroid();
    public static bool IsWindows => OperatingSystem.IsWindows();

    /// <param name="RAMSize">In megabytes.</param>
    public sealed record DeviceRecord(string DeviceModel, int RAMSize);
}
