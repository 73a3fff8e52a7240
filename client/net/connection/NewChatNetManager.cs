namespace Tessaroon.Client;

/// <summary>Owns the chat connection.</summary>
public sealed class NewChatNetManager : ConnectionOwner<NewChatNetManager>
{
    protected override bool IsEncrypted => false;
    protected override string LogPrefix => "NewChatNetManager ";

    public override void CheckConnect()
    {
        if (IsConnected && TcpClient.GetConnectState()) TcpClient.SendData(new CSPing());
        else NewChatNet.Disconnect.SafeInvoke();
    }

    protected override void Await(int msgId, bool isWait)
    {
        if (isWait) ChatWaitManager.Instance.Add(msgId);
    }
}
