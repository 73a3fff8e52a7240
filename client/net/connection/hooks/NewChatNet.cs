namespace Tessaroon.Client;

/// <summary>The way to the chat server.</summary>
public sealed class NewChatNet : SendFacade<NewChatNetManager>;
