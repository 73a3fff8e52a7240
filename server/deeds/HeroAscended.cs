namespace Tessaroon.Server;

/// <summary>A hero has risen to this rank.</summary>
public sealed record HeroAscended(long Hero, int Rank) : IDeed;
