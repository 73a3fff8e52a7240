using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Tessaroon.Game.Tests;

/// <summary>Collects the errors in the client's log, the failures in the server's, and text keys that stand on the screen.</summary>
internal sealed partial class FaultWatch : IDisposable
{
    private readonly ConcurrentQueue<string> faults = [];
    private readonly HashSet<string> bareKeys = [];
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

    /// <summary>A key that is shown in place of its text is one fault, however long it stays.</summary>
    public void LookForBareKeys()
    {
        foreach (var text in Stage.FindAll<Text>())
        {
            var isBare = ConfKey.Get(text.Value) is { } row && row.English != text.Value && Sight.IsShown(text.SceneObject);
            if (isBare && bareKeys.Add(text.Value)) faults.Enqueue($"{text} shows the key {text.Value} and not its text");
        }
    }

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
