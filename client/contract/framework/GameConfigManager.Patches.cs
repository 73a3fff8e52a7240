/*
 * Describes the settings of the game configuration so that a tool can list them with their titles.
 * The titles sit in attributes on the properties of GameConfig, and the dictionary gathers them by
 * reflection. Saving from here only reports an error.
 */
using System.Reflection;

namespace Tessaroon.Client;

public static partial class GameConfigManager
{
    /// <summary>
    /// Built at the first read and then kept. Only public instance properties are taken, which
    /// leaves out the static GameLobbyUrl. A property without the attribute gets null as its value
    /// in spite of the declared type, so give each new setting a title.
    /// </summary>
    public static IReadOnlyDictionary<PropertyInfo, FieldInfoDescAttribute> GameConfigFieldInfoDictionary => field ??=
        typeof(GameConfig).GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .ToDictionary(property => property, property => property.GetCustomAttribute<FieldInfoDescAttribute>()!);

    /// <summary>Only an authoring tool may write the configuration, and a running game is none.</summary>
    public static void Save() => EventHelper.DoException("写入游戏配置环境错误");

    /// <summary>Describes a setting to a tool that edits the configuration.</summary>
    [AttributeUsage(AttributeTargets.Property)]
    public sealed class FieldInfoDescAttribute(string title) : Attribute
    {
        public string Title => title;
        /// <summary>
        /// False unless the attribute sets it by name, which none of the settings below does.
        /// </summary>
        public bool NotInApkName { get; init; }
    }

    public sealed partial class GameConfig
    {
        public static string GameLobbyUrl => GlobalConstants.GameLobbyCheckLogin;

        [FieldInfoDesc("Server environment")]
        public GameServerPath.ServerPathType ServerPathValue { get; set; } = GameServerPath.ServerPathType.Trunk;

        [FieldInfoDesc("Load mode while authoring")] public LoadAssetMode DefaultLoadMode { get; set; } = LoadAssetMode.Editor;
        [FieldInfoDesc("Battle messages")] public bool IsFightingMsg { get; set; }
        [FieldInfoDesc("Log of battle messages")] public bool IsFightingMsgLog { get; set; }
        [FieldInfoDesc("Server of optional content")] public string remoteDownLoadServerAddr { get; set; } = "";
        [FieldInfoDesc("Campaign battle test")] public bool FightPveTest { get; set; }
        [FieldInfoDesc("Server address")] public string CurrentServerPath { get; set; } = "";
        [FieldInfoDesc("Download address")] public string CurrentServerDownloadPath { get; set; } = "";
    }
}
