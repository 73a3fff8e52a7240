namespace Tessaroon.Client;

/// <summary>Writes the game's lines to the log. As a component it keeps the latest lines of the log, to be saved on request.</summary>
public sealed partial class Log : Component
{
    /// <summary>A file of this name in the data folder switches logging on in any build.</summary>
    public const string MarkerFile = "log.txt";

    private const int MostKept = 2000;

    private static readonly HostValues Values = new();

    private readonly List<LogLine> messages = [];

    public enum LogLevel
    {
        INFO = 1,
        WARN = 2,
        ERROR = 3,
    }

    /// <summary>Errors are written whatever this says.</summary>
    public static bool ShowLog { get => Values.Get(true); set => Values.Set(value); }

    private static Log? Logger => Stage.Find(nameof(Logger))?.Get<Log>();

    public static void Info(params ReadOnlySpan<object?> parts) => WriteLog(string.Join('|', parts), LogLevel.INFO);

    public static void Warn(params ReadOnlySpan<object?> parts) => WriteLog(string.Join('|', parts), LogLevel.WARN);

    public static void Error(params ReadOnlySpan<object?> parts) => WriteLog(string.Join('|', parts), LogLevel.ERROR);

    public static void WriteLog(string text, LogLevel level)
    {
        if (level == LogLevel.ERROR) EngineLog.Error(text);
        else if (ShowLog) EngineLog.Write(new(level == LogLevel.WARN ? Engine.LogLevel.Warning : Engine.LogLevel.Plain, text));
    }

    public static void SwitchLog()
    {
        if (!File.Exists(Path.Combine(Host.Current.DataFolder, MarkerFile))) return;
        GameConfigManager.Instance.TestPattern = true;
        GameConfigManager.Instance.CrashReportDebugMode = true;
    }

    protected override void OnAwake()
    {
        EngineLog.Written += Keep;
        SwitchLog();
    }

    protected override void OnDestroy() => EngineLog.Written -= Keep;

    private void Keep(LogLine line)
    {
        if (!ShowLog) return;
        lock (messages)
        {
            if (messages.Count == MostKept) messages.RemoveRange(0, MostKept / 4);
            messages.Add(line);
        }
    }
}
