/*
 * Moves kept log lines out to OutLog, either all or only the errors; without a Logger nothing
 * happens.
 */
namespace Tessaroon.Client;

public sealed partial class Log
{
    public static void SaveLog() => Logger?.Save(_ => true);

    public static void SaveLogError() => Logger?.Save(line => line.Level == Engine.LogLevel.Error);

    public static bool GetLogDebugEnable() => false;

    public static bool GetLogEditorEnable() => false;

    private void Save(Predicate<LogLine> wanted)
    {
        List<LogLine> saved;
        lock (messages)
        {
            saved = messages.FindAll(wanted);
            messages.RemoveAll(wanted);
        }

        // Outside the lock, so that writing the file does not hold up threads that are logging.
        OutLog.Append(saved.Select(line => line.Text));
    }
}
