namespace Tessaroon.Client;

/// <summary>Writes a fight to a file, input by input, and hands errors that happen meanwhile to the patch's reporter.</summary>
public static class BattleLogReport
{
    public const string FileName = "BattleLogic.Log";

    private static StreamWriter? _logStream;

    /// <summary>The log itself stays as it is, so that errors are in it whether or not a patch takes them.</summary>
    public static void AddListener()
    {
        RemoveListener();
        EngineLog.Written += OnLine;
        AppDomain.CurrentDomain.UnhandledException += OnErrorRecordLog;
    }

    public static void RemoveListener()
    {
        EngineLog.Written -= OnLine;
        AppDomain.CurrentDomain.UnhandledException -= OnErrorRecordLog;
    }

    public static void OnErrorRecordLog(string condition, string stackTrace, LogLevel logType)
    {
        if (logType is LogLevel.Error or LogLevel.Exception) RecordLog($"{condition}\n{stackTrace}");
    }

    public static void OnErrorRecordLog(object? sender, UnhandledExceptionEventArgs e) => RecordLog($"{e.ExceptionObject}");

    /// <summary>For a patch. Without one the text is only in the log.</summary>
    public static void RecordLog(string str) =>
        MainThread.Post(Host.Current, () => hotMgr.appdomain?.Invoke("Hot_Project.ReportBattleDataUtils", "Report", str));

    /// <summary>Begins the file anew for the next fight.</summary>
    /// <param name="path">Its folder.</param>
    public static void OnBattleStartReadyLogger(string path)
    {
        if (!MainBattleReplayManager.Open) return;
        if (_logStream is null) Singletons.AtEnd(Close);
        Close();
        try
        {
            _logStream = new(new FileStream(Path.Combine(path, FileName), FileMode.Create, FileAccess.Write, FileShare.ReadWrite));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Fights are not written to a file: {error.Message}");
        }
    }

    public static void LoggerCallBack(string msg)
    {
        if (_logStream is not { } file || !MainBattleReplayManager.Open) return;
        try
        {
            file.WriteLine(msg);
            file.Flush();
        }
        catch (IOException error)
        {
            _logStream = null;
            Log.Warn($"The file of the fight ends here: {error.Message}");
        }
    }

    private static void Close()
    {
        _logStream?.Dispose();
        _logStream = null;
    }

    private static void OnLine(LogLine line) => OnErrorRecordLog(line.Text, line.Stack, line.Level);
}
