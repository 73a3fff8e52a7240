namespace Tessaroon.Client;

/// <summary>All that the connections show to the player or ask about the screen. A program without windows puts in its own.</summary>
public interface IConnectionView
{
    bool IsOpen(int windowId);

    /// <summary>Takes everything off the screen and opens this window.</summary>
    void ReturnTo(int windowId);

    /// <summary>A dialog that only its one button leaves. It stays until <see cref="HideDialog"/>.</summary>
    void ShowDialog(string titleKey, string textKey, Action confirmed);

    void HideDialog();

    void HideAllTips();

    void SetNetworkTip(bool shown);

    void SetWaiting(bool shown);

    /// <summary>This request has not reached the server, and nothing may go on waiting for its answer.</summary>
    void ReportLost(int msgId);
}
