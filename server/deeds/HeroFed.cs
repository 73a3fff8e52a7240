namespace Tessaroon.Server;

/// <summary>Other heroes were fed to a hero.</summary>
public sealed record HeroFed(long Hero, int TotalLevel, int LevelsGained) : IDeed;
