namespace Tessaroon.Game.Tests;

/// <summary>What the connections would have on the screen.</summary>
public sealed class RecordedView : IConnectionView
{
    private Action? confirm;

    /// <summary>The one window that is open; 0 for none.</summary>
    public int Window { get; set; }

    /// <summary>The text key of the dialog that is shown.</summary>
    public string? Dialog { get; private set; }

    public bool ShowsNetworkTip { get; private set; }
    public bool IsWaiting { get; private set; }
    public List<int> LostRequests { get; } = [];

    public void Confirm() => confirm!();

    public bool IsOpen(int windowId) => Window == windowId;

    public void ReturnTo(int windowId) => Window = windowId;

    public void ShowDialog(string titleKey, string textKey, Action confirmed)
    {
        Assert.All([titleKey, textKey], key => Assert.NotNull(ConfKey.Get(key)));
        (Dialog, confirm) = (textKey, confirmed);
    }

    public void HideDialog() => (Dialog, confirm) = (null, null);

    public void HideAllTips() => (ShowsNetworkTip, IsWaiting) = (false, false);

    public void SetNetworkTip(bool shown) => ShowsNetworkTip = shown;

    public void SetWaiting(bool shown) => IsWaiting = shown;

    public void ReportLost(int msgId) => LostRequests.Add(msgId);
}
