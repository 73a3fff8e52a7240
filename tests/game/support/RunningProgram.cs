using System.Collections.Concurrent;
using System.Diagnostics;

namespace Tessaroon.Game.Tests;

/// <summary>Another process and the lines that it writes. Disposing ends it.</summary>
public sealed class RunningProgram : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(180);

    private readonly Process process;
    private readonly BlockingCollection<string> unread = [];
    private readonly ConcurrentQueue<string> all = [];

    public RunningProgram(ProcessStartInfo start)
    {
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        process = Process.Start(start)!;
        process.OutputDataReceived += Keep;
        process.ErrorDataReceived += Keep;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    public int Id => process.Id;

    /// <summary>For a program that was started with its input redirected.</summary>
    public TextWriter Input => process.StandardInput;

    public string Output => string.Join('\n', all);

    public void WaitFor(string line) => WaitFor(each => each == line);

    /// <summary>The next line that matches; those before it are passed over.</summary>
    public string WaitFor(Predicate<string> match)
    {
        while (unread.TryTake(out var line, Patience))
            if (match(line)) return line;
        throw new TimeoutException($"{process.StartInfo.FileName} did not write what was awaited, only:\n{Output}");
    }

    /// <summary>Passes over all other lines that come in that time.</summary>
    public bool Writes(string line, TimeSpan within)
    {
        var clock = Stopwatch.StartNew();
        while (within - clock.Elapsed is var left && left > TimeSpan.Zero)
            if (unread.TryTake(out var each, left) && each == line) return true;
        return false;
    }

    public bool EndsWithin(TimeSpan time) => process.WaitForExit(time);

    public int WaitForExit()
    {
        if (!process.WaitForExit(Patience)) throw new TimeoutException($"{process.StartInfo.FileName} does not end:\n{Output}");

        // Only the overload without a time limit also waits for the last lines of output.
        process.WaitForExit();
        return process.ExitCode;
    }

    public void Dispose()
    {
        process.Kill();
        process.Dispose();
    }

    private void Keep(object sender, DataReceivedEventArgs written)
    {
        if (written.Data is not { } line) return;
        all.Enqueue(line);
        unread.Add(line);
    }
}
