namespace Tessaroon.Client;

/// <summary>The events of the chat connection.</summary>
public sealed class NewChatNetEvent : ConnectionEvents<NewChatNetManager>;
