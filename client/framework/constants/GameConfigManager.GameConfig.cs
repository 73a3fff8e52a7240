namespace Tessaroon.Client;

public static partial class GameConfigManager
{
    /// <summary>What a build is made for. The names are the keys of its JSON.</summary>
    public sealed class GameConfig
    {
        /// <summary>Sent with the login; a login through the SDK changes it.</summary>
        public static int PlatformType { get => Values.Get(1); set => Values.Set(value); }

        public static string GameLobbyUrl => GlobalConstants.GameLobbyCheckLogin;

        [FieldInfoDesc("Server environment")]
        public GameServerPath.ServerPathType ServerPathValue { get; set; } = GameServerPath.ServerPathType.Trunk;

        [FieldInfoDesc("Load mode while authoring")] public LoadAssetMode DefaultLoadMode { get; set; } = LoadAssetMode.Editor;
        [FieldInfoDesc("First language")] public LanguageType LanguageType { get; set; } = LanguageType.English;
        [FieldInfoDesc("Look for new content")] public bool IsCheckUpdate { get; set; }
        [FieldInfoDesc("Without the platform's SDK")] public bool HideSDKLogin { get; set; }
        [FieldInfoDesc("Use the online addresses")] public bool OnLineUrlLogin { get; set; }
        [FieldInfoDesc("Test mode")] public bool TestPattern { get; set; }
        [FieldInfoDesc("Debug the crash reports")] public bool CrashReportDebugMode { get; set; }
        [FieldInfoDesc("Battle messages")] public bool IsFightingMsg { get; set; }
        [FieldInfoDesc("Log of battle messages")] public bool IsFightingMsgLog { get; set; }
        [FieldInfoDesc("Server of optional content")] public string remoteDownLoadServerAddr { get; set; } = "";
        [FieldInfoDesc("Campaign battle test")] public bool FightPveTest { get; set; }
        [FieldInfoDesc("Server address")] public string CurrentServerPath { get; set; } = "";
        [FieldInfoDesc("Download address")] public string CurrentServerDownloadPath { get; set; } = "";

        /// <summary>Public keys. A patch runs only if one of them has signed it, so without any none does.</summary>
        [FieldInfoDesc("Keys of patches")] public string[] PatchKeys { get; set; } = [];
    }
}
