namespace Tessaroon.Server;

/// <summary>An attack that is over, with the points that it has brought.</summary>
internal sealed record WarHit(long Attacker, long Defender, int Points, long Time);
