using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Stands in for the windows and the player, who tries again after a lost connection and leaves after a kick.</summary>
internal sealed class TerminalView : IConnectionView
{
    private const string ConnectionLost = "reconnect_message_network";
    private const float SecondsBetweenLogins = 2;

    private bool showsNetworkTip;

    /// <summary>From the end of the initial data until the connection is given up.</summary>
    public bool IsInGame
    {
        get;
        set
        {
            field = value;
            HasBeenInGame |= value;
        }
    }

    public bool HasBeenInGame { get; private set; }

    /// <summary>Why there is no going on.</summary>
    public string? Failure { get; private set; }

    // With no login window to count failed connects, the client never starts over at the settings, which we do not have.
    public bool IsOpen(int windowId) => false;

    public void ReturnTo(int windowId)
    {
        IsInGame = false;
        if (windowId == WindowType.WINDOW_START) Fail("The server has ended the session.");
    }

    public void ShowDialog(string titleKey, string textKey, Action confirmed)
    {
        if (textKey != ConnectionLost)
        {
            Fail(LanguageManager.Instance.GetLanguageText(textKey));
        }
        else if (!HasBeenInGame)
        {
            var flows = NetConnectManager.Instance;
            Fail($"No game server answers at {flows.ip}:{flows.port}.");
        }
        else
        {
            Console.Error.WriteLine("The session is lost; logging in anew.");
            DelayedCalls.Add(Host.Current, SecondsBetweenLogins, NetConnectManager.Instance.ConnectServer);
        }
    }

    public void SetNetworkTip(bool shown)
    {
        if (shown && !showsNetworkTip) Console.Error.WriteLine("The connection is lost; trying to resume it.");

        showsNetworkTip = shown;
    }

    public void ReportLost(int msgId) => Console.Error.WriteLine($"{MsgHandler.GetMsgdef(msgId)} has not reached the server.");

    public void HideDialog()
    {
    }

    public void HideAllTips()
    {
    }

    public void SetWaiting(bool shown)
    {
    }

    private void Fail(string reason)
    {
        Failure = reason;
        Console.Error.WriteLine(reason);
    }
}
