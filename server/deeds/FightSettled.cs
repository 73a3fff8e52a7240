namespace Tessaroon.Server;

/// <summary>A fight of any kind has counted, won or not.</summary>
public sealed record FightSettled(int HighestCombo) : IDeed;
