namespace Tessaroon.Client;

/// <summary>Owns the chat connection.</summary>
public sealed class NewChatNetManager : Singleton<NewChatNetManager>;
