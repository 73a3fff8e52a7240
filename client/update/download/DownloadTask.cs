namespace Tessaroon.Client;

/// <summary>One file that is wanted. Whoever asked for it looks at its state, and checks the file when it is there.</summary>
public sealed class DownloadTask
{
    public required string url { get; init; }
    public required string savePath { get; init; }
    public DownloadState state { get; internal set; }
    public int downloadFailCount { get; internal set; }

    public bool HasEnded => state is DownloadState.Succeed or DownloadState.Fail;
}
