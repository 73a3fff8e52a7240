using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>Reads the build configuration, "GameConfig" among the built-in files.</summary>
public static partial class GameConfigManager
{
    public const string FileName = "builtin/GameConfig.json";

    private static readonly HostValues Values = new();

    public static GameConfig Instance => Current ?? Read();

    private static GameConfig? Current { get => Values.Get<GameConfig?>(null); set => Values.Set(value); }

    /// <summary>Replaces the record, and with it all changes to it. A file that is missing or broken gives the defaults.</summary>
    public static GameConfig Read() => Current = Parse(Path.Combine(Host.Current.PackagedFolder, FileName)) ?? new();

    private static GameConfig? Parse(string file)
    {
        try
        {
            if (File.Exists(file) && File.ReadAllText(file) is { Length: > 0 } text) return JsonSerializer.Deserialize<GameConfig>(text);
            Log.Error("游戏配置未初始化,请停止运行游戏,点击菜单项 游戏配置/Window 选择服务器地址,并点击确定来生成游戏配置", file);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} cannot be read: {exception.Message}");
        }

        Host.ReportDamage(file);
        return null;
    }
}
