namespace Tessaroon.Client;

/// <summary>The events of the game connection.</summary>
public sealed class NetEvent : ConnectionEvents<NetManager>;
