namespace Tessaroon.Client;

/// <summary>One errand.</summary>
public sealed class DispatchTask
{
    /// <summary>How far it has come.</summary>
    public enum State
    {
        None = 0,
        CanDispatch = 1,
        Doing = 2,
        CanGetReward = 3,
    }

    public State TaskState { get; set; }

    public bool CanDispatch() => TaskState == State.CanDispatch;

    [Placeholder] public bool CanFetch() => false;
}
