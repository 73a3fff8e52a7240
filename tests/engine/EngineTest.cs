[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tessaroon.Engine.Tests;

/// <summary>A test with a fresh host. It fails if an error is logged that it has not taken.</summary>
public abstract class EngineTest : IDisposable
{
    private readonly List<LogLine> problems = [];

    protected EngineTest(HostOptions? options = null)
    {
        EngineLog.Written += Keep;
        Host = new(options);
        Hand = new(Host);
    }

    protected Host Host { get; }

    protected Hand Hand { get; }

    public virtual void Dispose()
    {
        Host.Dispose();
        EngineLog.Written -= Keep;
        GC.SuppressFinalize(this);
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    /// <summary>The errors logged so far, which no longer fail the test.</summary>
    protected string[] TakeErrors()
    {
        lock (problems)
        {
            string[] texts = [.. problems.Select(line => line.Text)];
            problems.Clear();
            return texts;
        }
    }

    private void Keep(LogLine line)
    {
        if (line.Level < LogLevel.Error) return;
        lock (problems) problems.Add(line);
    }
}
