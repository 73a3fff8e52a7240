using Tessaroon.Engine;

namespace Tessaroon.Desktop;

/// <summary>Writes the log to the console, problems to its error stream.</summary>
internal sealed class ConsoleLog : IDisposable
{
    public ConsoleLog() => EngineLog.Written += Write;

    public bool HasErrors { get; private set; }

    public void Dispose() => EngineLog.Written -= Write;

    private void Write(LogLine line)
    {
        if (line.Level >= LogLevel.Error) HasErrors = true;
        (line.Level == LogLevel.Plain ? Console.Out : Console.Error).WriteLine(line);
    }
}
