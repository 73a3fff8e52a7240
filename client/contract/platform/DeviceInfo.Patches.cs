namespace Tessaroon.Client;

public static partial class DeviceInfo
{
    public static string generation => Device.Model;

    public static string resolution => $"{(int)Display.Size.X}_{(int)Display.Size.Y}";

    public static string GetSystemInfo() => $"{deviceModel}-{netWork}-{operatingSystem}";

    public static string DisplayTypeAndAddress() => "";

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
