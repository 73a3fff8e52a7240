namespace Tessaroon.Client;

/// <summary>Says whose game a report of a crash comes from.</summary>
public sealed class CrashReports : Singleton<CrashReports>, ISessionState
{
    public string UserId { get; set; } = "";

    public void OnSessionEnded() => UserId = "";
}
