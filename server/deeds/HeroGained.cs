namespace Tessaroon.Server;

/// <summary>A hero has joined the player, from wherever.</summary>
public sealed record HeroGained(int Row) : IDeed;
