using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Tessaroon.Game.Tests;

/// <summary>Collects the errors in the client's log and the failures in the server's.</summary>
internal sealed partial class FaultWatch : IDisposable
{
    private readonly ConcurrentQueue<string> faults = [];
    private readonly TestServer server;
    private int serverLinesRead;

    public FaultWatch(TestServer server)
    {
        this.server = server;
        EngineLog.Written += Keep;
    }

    /// <summary>A refusal and a lost connection are part of the game, and so are not among these.</summary>
    [GeneratedRegex(" failed: |nothing answers|cannot be read|Exception")]
    private static partial Regex ServerFailure { get; }

    public string[] Peek()
    {
        foreach (var line in server.Log.Skip(serverLinesRead))
        {
            serverLinesRead++;
            if (ServerFailure.IsMatch(line)) faults.Enqueue($"server: {line}");
        }

        return [.. faults];
    }

    public string[] Take()
    {
        var taken = Peek();
        foreach (var fault in taken) faults.TryDequeue(out _);
        return taken;
    }

    public void Dispose() => EngineLog.Written -= Keep;

    private void Keep(LogLine line)
    {
        if (line.Level >= LogLevel.Error) faults.Enqueue(line.Level == LogLevel.Exception ? $"{line.Text}\n{line.Stack}" : line.Text);
    }
}
