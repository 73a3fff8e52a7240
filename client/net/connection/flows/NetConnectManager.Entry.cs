namespace Tessaroon.Client;

// From the connect to the end of the initial data, no request is waited for. So the whole stretch has limits of its own.
public sealed partial class NetConnectManager
{
    public const float SecondsToEnter = 20;

    private const int MostLossesOnEntry = 3;

    private int lossesOnEntry;
    private DelayedCall? entryDeadline;

    /// <summary>The initial data is complete, or the attempt is over for another reason.</summary>
    public void EndEntry()
    {
        DelayedCalls.Cancel(this, UnConnectTip);
        entryDeadline = null;
        lossesOnEntry = 0;
    }

    /// <summary>The server has said no and a dialog tells of it. Nothing reconnects behind it.</summary>
    public void AwaitPlayer()
    {
        EndEntry();
        isKickPlayerTip = true;
        CloseConnections();
    }

    /// <summary>A connect after a loss gets no new time.</summary>
    private void BeginEntry() => entryDeadline ??= DelayedCalls.Add(this, SecondsToEnter, UnConnectTip);

    private void OnLossOnEntry()
    {
        if (++lossesOnEntry >= MostLossesOnEntry)
        {
            UnConnectTip();
            return;
        }

        // Data that was complete before the loss must not lead into a city that has no session.
        SCCommonHandler.IsSCInit = false;
        ConnectServer();
    }
}
