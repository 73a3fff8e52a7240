namespace Tessaroon.Client;

/// <summary>Handles the messages of the chat server.</summary>
public sealed partial class SCZchatHandler : MessageHandler
{
    [Receives]
    public void OnSCZChatLoginResult(SCZChatLoginResult message)
    {
        if (message.resultCode < 1) Log.Error($"OnSCZChatLoginResult resultCode==={message.resultCode}");
        else NewChatModel.Instance.isChatLoginResult = true;
    }
}
