namespace Tessaroon.Server;

/// <summary>A hero is gone for good, after training another or saying farewell.</summary>
public sealed record HeroLeft(long Hero) : IDeed;
