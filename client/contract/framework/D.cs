/*
 * Formats lines for the engine log and, once InitLogCallback has run, appends every line that the
 * engine log writes to a file named after the day. The callback is taken off again when the
 * singletons end.
 */
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Formatted log lines, and a log file for each day.</summary>
public static class D
{
    public static void log(object? format, params ReadOnlySpan<object?> args) => EngineLog.Info(Format(format, args));

    public static void warn(object? format, params ReadOnlySpan<object?> args) => EngineLog.Warning(Format(format, args));

    public static void error(object? format, params ReadOnlySpan<object?> args) => EngineLog.Error(Format(format, args));

    /// <summary>Only the form that can pause checks anything.</summary>
    public static void assert(bool condition, string text = "") { }

    public static void assert(bool condition, string text, bool pause)
    {
        if (condition) return;
        EngineLog.Error("assert failed! " + text);
        // Stops scaled time only; the caller carries on.
        if (pause) Time.Scale = 0;
    }

    /// <summary>Deletes the files from before yesterday and writes every line from now on.</summary>
    public static void InitLogCallback()
    {
        var folder = Host.Current.DataFolder;
        var gate = new Lock();
        string[] kept = [FileOf(DateTime.Now), FileOf(DateTime.Now.AddDays(-1))];
        // Any other .log file in the folder goes too, whatever its name.
        foreach (var file in Directory.GetFiles(folder, "*.log").Except(kept)) File.Delete(file);
        EngineLog.Written += Append;
        Singletons.AtEnd(() => EngineLog.Written -= Append);

        // Month and day have no leading zeros, and Append asks for the name at each line, so a new
        // file begins at midnight.
        string FileOf(DateTime day) => Path.Combine(folder, $"log_{day.Year}_{day.Month}_{day.Day}.log");

        void Append(LogLine line)
        {
            var now = DateTime.Now.ToString(CultureInfo.InvariantCulture);
            // The lock keeps threads from opening the file at once and keeps a line together with
            // its stack.
            lock (gate) File.AppendAllLines(FileOf(DateTime.Now), [$"{now} [{line.Level} ]{line.Text}", line.Stack]);
        }
    }

    /// <summary>
    /// Without arguments the text is left as it is, so braces in it do no harm; null becomes an
    /// empty line.
    /// </summary>
    private static string Format(object? format, ReadOnlySpan<object?> args) =>
        format is string text && !args.IsEmpty ? string.Format(CultureInfo.InvariantCulture, text, args) : $"{format}";
}
