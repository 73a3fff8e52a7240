namespace Tessaroon.Server;

/// <summary>Heroes are gone for good, after training another or saying farewell.</summary>
public sealed record HeroesLeft(IReadOnlyList<long> Ids) : IDeed;
