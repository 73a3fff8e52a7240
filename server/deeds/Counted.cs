namespace Tessaroon.Server;

/// <summary>A deed has brought one of <see cref="ConditionIds"/> so much nearer. Told by <see cref="ConditionFeature"/> alone.</summary>
public sealed record Counted(int Condition, int Amount) : IDeed
{
    /// <summary>The progress of a task after this deed, which ends at its target. Tasks of other conditions keep theirs.</summary>
    public int Advance(int condition, int progress, int target) =>
        condition == Condition && progress < target ? (int)Math.Min((long)progress + Amount, target) : progress;
}
