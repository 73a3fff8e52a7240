namespace Tessaroon.Client;

/// <summary>The waiting hooks of the game connection.</summary>
public sealed class CommonEvent : WaitingHooks<NetManager>;
