namespace Tessaroon.Rules;

/// <summary>How far a day's gems reach on the tarot's tasks. Each task needs its own amount on top of those before it.</summary>
/// <param name="Gathered">For the first open task; 0 when all are finished.</param>
/// <param name="Needed">By that task; 0 when all are finished.</param>
public readonly record struct GemLadder(int Finished, int Tasks, int Gathered, int Needed)
{
    public static GemLadder Of(IReadOnlyList<int> tasks, long gems)
    {
        for (var finished = 0; finished < tasks.Count; finished++)
        {
            if (gems < tasks[finished]) return new(finished, tasks.Count, (int)gems, tasks[finished]);
            gems -= tasks[finished];
        }

        return new(tasks.Count, tasks.Count, 0, 0);
    }
}
