namespace Tessaroon.Server;

/// <summary>The player has risen to this level. Told for each level, also when several come at once.</summary>
public sealed record LevelReached(int Level) : IDeed;
