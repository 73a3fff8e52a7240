namespace Tessaroon.Server;

/// <summary>The player paid some of a resource.</summary>
public sealed record ResourceSpent(int Resource, long Amount) : IDeed;
