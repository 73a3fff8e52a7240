namespace Tessaroon.Client;

/// <summary>Handles the chat messages of the game server.</summary>
public sealed class SCChatHandler : MessageHandler
{
    [Receives]
    public void OnSCGainChatMessage(SCGainChatMessage message) => ChatModel.Instance.OnSCGainChatMessage(message);

    [Receives]
    public void OnSCSendChatMessage(SCSendChatMessage message) => ChatModel.Instance.SCSendChatMessage(message);

    [Receives]
    public void OnSCBlackList(SCBlackList message) => ChatModel.Instance.SCBlackList(message);

    [Receives]
    public void OnSCGainRoomListMessage(SCGainRoomListMessage message) => ChatModel.Instance.SCGainRoomListMessage(message);
}
