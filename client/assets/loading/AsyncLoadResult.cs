namespace Tessaroon.Client;

/// <summary>The handle of one asynchronous load. It is never used again, so it may be read for as long as it is held.</summary>
public class AsyncLoadResult
{
    public string m_relativeFile { get; set; } = "";
    public LoadState m_state { get; set; } = LoadState.e_invalid;
    public LoadPriority m_loadPriority { get; set; }
    public bool isDone => m_state is LoadState.e_loaded or LoadState.e_invalid;

    internal int AskedInFrame { get; } = Time.FrameCount;
}
