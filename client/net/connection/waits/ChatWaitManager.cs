namespace Tessaroon.Client;

/// <summary>Tells a player who is chatting that a line has had no echo.</summary>
public sealed class ChatWaitManager : RequestWait<ChatWaitManager>
{
    public void Add(int msgId) => Begin(msgId);

    protected override void OnTimeOut(int msgId)
    {
        var view = NetConnectManager.Instance.View;
        if (msgId == MsgDef.CSZChatSendMessage && view.IsOpen(WindowType.Window_Chat)) view.SetNetworkTip(true);
    }
}
