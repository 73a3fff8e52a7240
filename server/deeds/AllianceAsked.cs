namespace Tessaroon.Server;

/// <summary>The player's request to join now waits for that alliance's officers.</summary>
public sealed record AllianceAsked(long AllianceId) : IDeed;
