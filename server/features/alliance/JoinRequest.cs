namespace Tessaroon.Server;

/// <summary>A player's wish to join, with the words that came with it.</summary>
public sealed record JoinRequest(long PlayerId, long Time, string Words);
