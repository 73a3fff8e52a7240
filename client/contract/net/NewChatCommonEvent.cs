namespace Tessaroon.Client;

/// <summary>The waiting hooks of the chat connection.</summary>
public sealed class NewChatCommonEvent : WaitingHooks<NewChatNetManager>;
