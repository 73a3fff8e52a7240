namespace Tessaroon.Client;

/// <summary>Handles the messages of the chat server.</summary>
public sealed class SCZchatHandler : MessageHandler
{
    private static NewChatModel Chat => NewChatModel.Instance;

    [Receives]
    public void OnSCZChatGainMessage(SCZChatGainMessage message) => Chat.OnSCGainChatMessage(message);

    [Receives]
    public void OnSCZChatSendMessage(SCZChatSendMessage message) => Chat.SCSendChatMessage(message);

    [Receives]
    public void OnSCZChatBlackList(SCZChatBlackList message) => Chat.SCBlackList(message);

    [Receives]
    public void OnSCZChatGainRoomListMessage(SCZChatGainRoomListMessage message) => Chat.SCGainRoomListMessage(message);

    [Receives]
    public void OnSCZChatLoginResult(SCZChatLoginResult message)
    {
        NewChatModel.HideWaitTip();
        if (message.resultCode < 1)
        {
            Log.Error($"OnSCZChatLoginResult resultCode==={message.resultCode}");
            return;
        }

        // The block list comes first, so that no line of a blocked player is ever seen.
        Chat.isChatLoginResult = true;
        ChatNetManager.Instance.RequestGainBlackList();
        ChatNetManager.Instance.RequestChatMsg();
    }

    [Receives]
    public void OnSCZChatChangeChatRoom(SCZChatChangeChatRoom message) => Chat.OnSCChatChangeChatRoom(message);
}
