namespace Tessaroon.Server;

/// <summary>One attack on a titan.</summary>
internal sealed record TitanHit(long PlayerId, int Damage, long Time);
