namespace Tessaroon.Client;

/// <summary>How far a download has come.</summary>
public enum DownloadState
{
    None,
    Downloading,
    Retry,
    Succeed,
    Fail,
}
