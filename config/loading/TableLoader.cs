using System.Diagnostics;

namespace Tessaroon.Config;

/// <summary>Loads tables over several frames, pausing inside a table when the frame's time is used up.</summary>
public sealed class TableLoader(IEnumerable<ITable> tables) : IDisposable
{
    private IEnumerator<LoadStep>? steps;

    /// <summary>How many tables are done with, whether they could be read or not.</summary>
    public int TablesDone { get; private set; }

    /// <summary>Works for at most about <paramref name="budget"/>, and always a little; true while work is left.</summary>
    public bool Advance(TimeSpan budget)
    {
        steps ??= LoadAll().GetEnumerator();
        var start = Stopwatch.GetTimestamp();
        while (steps.MoveNext())
        {
            if (Stopwatch.GetElapsedTime(start) >= budget) return true;
        }

        return false;
    }

    /// <summary>Closes the file of a load that is given up; its table stays as it was.</summary>
    public void Dispose() => steps?.Dispose();

    private IEnumerable<LoadStep> LoadAll()
    {
        foreach (var table in tables)
        {
            foreach (var step in table.InitInSteps()) yield return step;

            TablesDone++;
            yield return default;
        }
    }
}
