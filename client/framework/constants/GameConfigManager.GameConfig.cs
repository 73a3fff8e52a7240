namespace Tessaroon.Client;

public static partial class GameConfigManager
{
    /// <summary>What a build is made for. The names are the keys of its JSON.</summary>
    public sealed partial class GameConfig
    {
        /// <summary>Sent with the login; a login through the SDK changes it.</summary>
        public static int PlatformType { get => Values.Get(1); set => Values.Set(value); }

        [FieldInfoDesc("First language")] public LanguageType LanguageType { get; set; } = LanguageType.English;
        [FieldInfoDesc("Look for new content")] public bool IsCheckUpdate { get; set; }
        [FieldInfoDesc("Without the platform's SDK")] public bool HideSDKLogin { get; set; }
        [FieldInfoDesc("Use the online addresses")] public bool OnLineUrlLogin { get; set; }
        [FieldInfoDesc("Test mode")] public bool TestPattern { get; set; }
        [FieldInfoDesc("Debug the crash reports")] public bool CrashReportDebugMode { get; set; }

        /// <summary>Public keys. A patch runs only if one of them has signed it, so without any none does.</summary>
        [FieldInfoDesc("Keys of patches")] public string[] PatchKeys { get; set; } = [];
    }
}
