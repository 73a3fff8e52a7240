namespace Tessaroon.Client;

/// <summary>Owns the game connection.</summary>
public sealed class NetManager : Singleton<NetManager>;
