namespace Tessaroon.Engine;

/// <summary>Where a call stands.</summary>
public enum HttpState
{
    Running,

    /// <summary>The server answered, with whatever status.</summary>
    Finished,
    Error,
    Aborted,
    ConnectionTimedOut,
    TimedOut,
}
