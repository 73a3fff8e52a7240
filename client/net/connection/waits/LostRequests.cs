namespace Tessaroon.Client;

/// <summary>Notices when a request of the player has not reached the game server, and shows a tip about it.</summary>
public sealed class LostRequests : Singleton<LostRequests>, ISessionState
{
    private int? unanswered;
    private bool hasLineBroken, isLineNew;

    /// <summary>
    /// Grows whenever what was asked before and is not answered by then gets no answer any more: a new line has brought all that was missed,
    /// the session has ended, or the server has refused.
    /// </summary>
    public int Renewals { get; private set; }

    /// <summary>Takes note of a request. Those that the game makes by itself are not waited for, or have flows of their own.</summary>
    public void Watch(int msgId, bool isWait, bool isSent)
    {
        // A harvest is the one tap that does not cover the screen.
        if (!WaitManager.Covers(msgId, isWait || msgId == MsgDef.CSCollectBuilding)) return;
        if (isSent) unanswered = msgId;
        else NetConnectManager.Instance.View.ReportLost(msgId);
    }

    public void OnLineBroken()
    {
        hasLineBroken = unanswered is not null;
        isLineNew = true;
    }

    /// <summary>
    /// Answers do not name their request, so any message of the game counts as one. The server repeats what was missed before it
    /// answers the first ping of a new connection: a request that is still open then has never arrived.
    /// </summary>
    public void OnReceived(int msgId)
    {
        if (msgId == MsgDef.SCPing && isLineNew)
        {
            isLineNew = false;
            Renewals++;
        }

        if (unanswered is not { } request || msgId is MsgDef.SCAccountReconnectResult or MsgDef.SCHandshake) return;
        if (msgId == MsgDef.SCPing && !hasLineBroken) return;
        Forget();
        if (msgId == MsgDef.SCPing) NetConnectManager.Instance.View.ReportLost(request);
    }

    /// <summary>The server has refused a request without that request's own answer.</summary>
    public void OnFunctionClosed() => Renewals++;

    public void OnSessionEnded()
    {
        Forget();
        Renewals++;
    }

    private void Forget()
    {
        unanswered = null;
        hasLineBroken = false;
    }
}
