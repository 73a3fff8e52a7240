namespace Tessaroon.Client;

/// <summary>Shows the network tip when a chat line stays without an answer and the chat is open.</summary>
public sealed class ChatWaitManager : RequestWait<ChatWaitManager>
{
    public void Add(int msgId) => Begin(msgId);

    protected override void OnTimeOut(int msgId)
    {
        var view = NetConnectManager.Instance.View;
        if (msgId == MsgDef.CSZChatSendMessage && view.IsOpen(WindowType.Window_Chat)) view.SetNetworkTip(true);
    }
}
