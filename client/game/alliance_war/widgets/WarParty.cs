namespace Tessaroon.Client;

/// <summary>What the bar of points shows of an alliance. The name is escaped already.</summary>
/// <param name="Energy">The attacks that its members have left.</param>
public readonly record struct WarParty(long AllianceId, string Name, int Cloth, int Sign, int Points, int Energy);
