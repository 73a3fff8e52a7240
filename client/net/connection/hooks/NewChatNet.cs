namespace Tessaroon.Client;

/// <summary>The way to the chat server.</summary>
public sealed class NewChatNet : SendFacade<NewChatNetManager>
{
    /// <inheritdoc cref="SendFacade{TOwner}.Send"/>
    /// <remarks>Generic classes have no patch slots, so the method stands here too.</remarks>
    public static new void Send(msg_base data, bool isWait) => SendFacade<NewChatNetManager>.Send(data, isWait);
}
