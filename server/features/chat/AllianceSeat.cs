namespace Tessaroon.Server;

/// <summary>A player's place in an alliance, for the chat: which room is theirs, and what stands beside their name.</summary>
/// <param name="Rank">A key of <see cref="ConfAllianceRank"/>.</param>
public sealed record AllianceSeat(long AllianceId, string AllianceName, int Rank);
