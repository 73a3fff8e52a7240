namespace Tessaroon.Server;

/// <summary>The player got some of a resource, from wherever: gems, bread, energy.</summary>
public sealed record ResourceGained(int Resource, long Amount) : IDeed;
