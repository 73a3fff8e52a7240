namespace Tessaroon.Server;

/// <summary>Heroes have left on an errand.</summary>
public sealed record ErrandSent(int Task) : IDeed;
