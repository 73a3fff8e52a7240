namespace Tessaroon.Client;

/// <summary>Owns the chat connection.</summary>
public sealed class NewChatNetManager : ConnectionOwner<NewChatNetManager>
{
    protected override bool IsEncrypted => false;
    protected override string LogPrefix => "NewChatNetManager ";

    // Generic classes have no patch slots, so the three that a patch may replace stand here too.
    public override void Send(msg_base msg, bool isWait) => base.Send(msg, isWait);

    public override void Connect(string ip, int port, string backupIp, int backupPort) => base.Connect(ip, port, backupIp, backupPort);

    public override void ReConnect() => base.ReConnect();

    public override void CheckConnect()
    {
        if (IsConnected && TcpClient.GetConnectState()) TcpClient.SendData(new CSPing());
        else NewChatNet.Disconnect?.Invoke();
    }

    protected override void Await(int msgId, bool isWait)
    {
        if (isWait) ChatWaitManager.Instance.Add(msgId);
    }
}
