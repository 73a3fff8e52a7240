namespace Tessaroon.Client;

/// <summary>Leaves a report in the data folder when an exception ends the program, and says whose game it was.</summary>
public sealed class CrashReports : Singleton<CrashReports>, ISessionState, IDisposable
{
    public const string FileName = "crash.txt";

    private UnhandledExceptionEventHandler? report;

    public string UserId { get; set; } = "";

    /// <param name="debugMode">Also says in the log where the report will be.</param>
    public void Watch(bool debugMode)
    {
        Dispose();

        // The handler may run on any thread, so it takes along what belongs to the main one.
        var file = Path.Combine(Host.Current.DataFolder, FileName);
        var heading = $"{GlobalConstants.ClientVersion}, build {BuildInfo.Commit} on {Device.OperatingSystem}";
        report = (_, crash) => File.WriteAllText(file, $"{DateTime.UtcNow:u} {heading}, player {UserId}\n{crash.ExceptionObject}\n");
        AppDomain.CurrentDomain.UnhandledException += report;
        if (debugMode) EngineLog.Info($"A crash is reported in {file}");
    }

    public void OnSessionEnded() => UserId = "";

    public void Dispose() => AppDomain.CurrentDomain.UnhandledException -= report;
}
