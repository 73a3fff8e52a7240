/*
 * Copies engine log lines to a file through one active component. OnAwake claims the file and only
 * then publishes the instance and subscribes; from there Take filters each line, Log stamps and
 * queues it, and OnFrame writes the queue out. Log does nothing while no instance is active. The
 * queue is guarded by its own lock, so a line can be added on one thread while another flushes.
 * OnDestroy unsubscribes, writes the rest and frees the files.
 */
using System.Diagnostics;

namespace Tessaroon.Client;

/// <summary>Mirrors the log into "outLog.txt" in the data folder, and can show the latest lines on the screen.</summary>
public sealed partial class OutLog : Component
{
    public const string FileName = "outLog.txt";

    private static volatile OutLog? instance;

    private readonly List<string> pending = [];
    private StreamWriter? writer;
    private FileStream? claim;

    public enum LogLevel
    {
        Log = 0,
        Warning = 1,
        Exception = 2,
        Assert = 3,
        Error = 4,
    }

    /// <summary>
    /// Compared by number, so the order of LogLevel matters: at Assert (3), exceptions (2) are
    /// dropped from file and screen alike.
    /// </summary>
    public LogLevel m_logLevel { get; set; }
    public bool m_enableHandleLog { get; set; } = true;
    public bool m_cleanWhenStartup { get; set; } = true;
    public bool m_attachTime { get; set; } = true;
    public bool m_logStackTrace { get; set; }
    public bool m_logStackTraceOnScreen { get; set; }
    public bool m_logImmediately { get; set; }
    public bool m_logOnScreen { get; set; }
    public bool m_enableDebugBtn { get; set; }

    public static string GetString(params ReadOnlySpan<object?> values) => string.Join(',', values);

    public static void Log(params ReadOnlySpan<object?> values)
    {
        if (instance is not { } log) return;
        var stamp = log.m_attachTime ? FormattableString.Invariant($"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} ") : "";
        lock (log.pending) log.pending.Add(stamp + GetString(values));
    }

    public static LogLevel LogType2Level(Engine.LogLevel type) => type switch
    {
        Engine.LogLevel.Error => LogLevel.Error,
        Engine.LogLevel.Assert => LogLevel.Assert,
        Engine.LogLevel.Warning => LogLevel.Warning,
        Engine.LogLevel.Exception => LogLevel.Exception,
        _ => LogLevel.Log,
    };

    protected override void OnAwake()
    {
        if (instance is not null)
        {
            EngineLog.Warning("OutLog instance duplicated on " + Name);
            return;
        }

        try
        {
            // The log itself stays open to readers, so a file beside it says that it is taken.
            var path = Path.Combine(Host.Current.DataFolder, FileName);
            // Taken before the log is opened, so a second game fails here, before FileMode.Create
            // could empty the log in use.
            claim = new(path + ".lock", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            var mode = m_cleanWhenStartup ? FileMode.Create : FileMode.Append;
            writer = new(new FileStream(path, mode, FileAccess.Write, FileShare.Read, bufferSize: 0));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A second game on the same data folder finds the file taken, and plays all the same.
            EngineLog.Warning($"The log is not mirrored: {exception.Message}");
            return;
        }

        instance = this;
        EngineLog.Written += Take;
        EngineLog.Info($"Build {BuildInfo.Commit}");
        EngineLog.Info("log file inited.");
    }

    protected override void OnFrame()
    {
        Flush();
        Draw();
    }

    protected override void OnDestroy()
    {
        if (instance == this)
        {
            EngineLog.Written -= Take;
            instance = null;
            Flush();
        }

        // Runs also for a component that never became the instance, as it may hold the claim
        // without a writer. The stream is closed directly because disposing the writer would first
        // try to write its leftovers.
        writer?.BaseStream.Dispose();
        claim?.Dispose();
    }

    private void Take(LogLine line)
    {
        var level = LogType2Level(line.Level);
        // m_enableHandleLog stops only this path; direct calls of Log still reach the file.
        if (!m_enableHandleLog || level < m_logLevel) return;
        var isBad = level > LogLevel.Warning;
        var hasStack = line.Stack != "";
        Log(line.Text);
        if (hasStack && (isBad || m_logStackTrace)) Log(line.Stack);
        if (m_logImmediately) Flush();
        if (!isBad || !m_logOnScreen) return;
        Show(line.Text);
        if (hasStack && m_logStackTraceOnScreen) Show(line.Stack);
    }

    private void Flush()
    {
        lock (pending)
        {
            if (pending.Count == 0) return;
            try
            {
                foreach (var line in pending) writer?.WriteLine(line);
                writer?.Flush();
            }
            catch (IOException exception)
            {
                // Else every frame would fail on a full disk, and add a line about it to what it cannot write.
                writer?.BaseStream.Dispose();
                // Set to null before the warning, which may come back through Take into Flush and
                // must find no writer.
                writer = null;
                EngineLog.Warning($"The log is no longer mirrored: {exception.Message}");
            }

            // Also empties the queue when there is no writer, so it cannot grow for the rest of
            // the run.
            pending.Clear();
        }
    }
}
