using Tessaroon.Engine;

namespace Tessaroon.Desktop;

/// <summary>Writes the log's problems to the console's error stream, and on request its other lines to the output.</summary>
internal sealed class ConsoleLog : IDisposable
{
    private readonly bool verbose;

    public ConsoleLog(bool verbose)
    {
        this.verbose = verbose;
        EngineLog.Written += Write;
    }

    public bool HasErrors { get; private set; }

    public void Dispose() => EngineLog.Written -= Write;

    private void Write(LogLine line)
    {
        if (line.Level >= LogLevel.Error) HasErrors = true;
        if (line.Level != LogLevel.Plain) Console.Error.WriteLine(line);
        else if (verbose) Console.WriteLine(line);
    }
}
