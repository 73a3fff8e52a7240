using System.Diagnostics;

namespace Tessaroon.Client;

public sealed partial class OutLog
{
    /// <summary>Adds lines as they are, also when nothing is mirrored. Windows lets nobody else write while the file is open.</summary>
    public static void Append(IEnumerable<string> lines)
    {
        if (instance is { } log)
        {
            lock (log.pending) log.pending.AddRange(lines);
        }
        else
        {
            File.AppendAllLines(Path.Combine(Host.Current.DataFolder, FileName), lines);
        }
    }

    public static void LogAndShow(params ReadOnlySpan<object?> values)
    {
        Log(values);
        Show(values);
    }

    public static void LogWithStackTrace(string message) =>
        LogAndShow(message + string.Concat(new StackTrace(skipFrames: 1, fNeedFileInfo: true).GetFrames()
            .Select(frame => $"\n    {frame.GetMethod()?.Name}() (at {frame.GetFileName()}:{frame.GetFileLineNumber()})")));
}
