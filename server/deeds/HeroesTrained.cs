namespace Tessaroon.Server;

/// <summary>Heroes were collected at a training camp.</summary>
public sealed record HeroesTrained(int Count) : IDeed;
