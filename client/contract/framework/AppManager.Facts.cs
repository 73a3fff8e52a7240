namespace Tessaroon.Client;

public static partial class AppManager
{
    public enum QualityType { AUTO, LOW, MEDIUM, HIGH, ULTRA }

    public enum OSType { NONE, WIN32, MAC, ANDROID, IOS, WP }

    public enum AppDeviceType { PC = 1, ANDROID, IOS, WINPHONE }

    public static string DeviceToken { get => Values.Get(""); set => Values.Set(value); }
    public static QualityType GfxMode { get => Values.Get(QualityType.AUTO); set => Values.Set(value); }
    public static QualityType MemMode { get => Values.Get(QualityType.AUTO); set => Values.Set(value); }

    public static string DeviceModel => Compact(Device.Model);
    public static string DeviceName => Compact(Environment.MachineName);
    public static string GraphicsDeviceName => "opengl";
    public static string DeviceUniqueIdentifier => Device.Id;
    public static string OperatingSystem => Device.OperatingSystem;
    public static int MemSize => Device.MemoryMegabytes < 1 ? Device.MemoryMegabytes + 4096 : Device.MemoryMegabytes;
    public static int AvailableMemSize => -1;
    public static int ProcessorCount => Device.ProcessorCount;
    public static float RefDpi => Display.Dpi;
    public static AppDeviceType DeviceType => AppDeviceType.ANDROID;
    public static string DeviceTypeString => DeviceType.ToString();
    public static string DeviceID => Compact(DeviceTypeString + DeviceUniqueIdentifier).Replace("-", "");
    public static long ClientTimeSec => DateTimeOffset.UtcNow.ToUnixTimeSeconds();
    public static double ClientTimeMSec => (DateTime.UtcNow - DateTime.UnixEpoch).TotalMilliseconds;
    public static bool IsCarrierData => Device.Reachability == Reachability.Carrier;
    public static string ClientStoragePath => Host.Current.DataFolder + "/";
    public static string ClientDataStoragePath => ClientStoragePath + "Data//";

    public static void PrintGlobalSetting() =>
        Log.Info(DeviceModel, OperatingSystem, ProcessorCount, MemSize, FrameRate, ClientStoragePath);

    private static string Compact(string text) => text.Replace(" ", "").ToLowerInvariant();
}
