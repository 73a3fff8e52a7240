namespace Tessaroon.Client;

/// <summary>The player's view of the chat.</summary>
public sealed class NewChatModel : Singleton<NewChatModel>, ISessionState
{
    public bool isChatLoginResult { get; set; }

    public void OnSessionEnded() => isChatLoginResult = false;
}
