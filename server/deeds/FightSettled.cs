namespace Tessaroon.Server;

/// <summary>A fight of any kind has counted, won or not.</summary>
public sealed record FightSettled(BattleType Type, bool IsWon, int HighestCombo) : IDeed;
