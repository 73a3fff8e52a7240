namespace Tessaroon.Client;

public sealed partial class NetConnectManager
{
    /// <summary>The chat never troubles the player: when it fails, the shell calls this again after a while.</summary>
    public void ConnectNewChatServer()
    {
        StopAwaitingChat();
        NewChatNetManager.Instance.ResetValue();
        NotificationManager.Instance.Notify(ApplicationCMD.CANCEL_CONNECT_CHAT_SERVER_INVOKE);
        NewChatNetEvent.OnConnect += OnNewChatConnect;
        NewChatNetEvent.OnConnectTimeOut += OnNewChatConnectTimeOut;
        NewChatNet.Connect?.Invoke(
            GlobalConstants.ChatIp, GlobalConstants.ChatPort, GlobalConstants.backupChatIp, GlobalConstants.backupChatPort);
    }

    private void OnNewChatConnect()
    {
        StopAwaitingChat();
        OnNewChatReconnect();
    }

    private void OnNewChatConnectTimeOut()
    {
        StopAwaitingChat();
        OnNewChatReConnectFailed();
    }

    private void OnNewChatReconnect() => ChatNetManager.Instance.RequestChatLogin();

    private void OnNewChatReConnectFailed()
    {
        if (!View.IsOpen(WindowType.WINDOW_LOGIN) && !View.IsOpen(WindowType.WINDOW_START)) OnNewChatDisConnect();
    }

    private void OnNewChatDisConnect()
    {
        if (!isUnConnectTip) NotificationManager.Instance.Notify(ApplicationCMD.START_CONNECT_CHAT_SERVER);
    }

    private void StopAwaitingChat()
    {
        NewChatNetEvent.OnConnect -= OnNewChatConnect;
        NewChatNetEvent.OnConnectTimeOut -= OnNewChatConnectTimeOut;
    }
}
