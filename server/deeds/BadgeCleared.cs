namespace Tessaroon.Server;

/// <summary>The player has looked at what a badge of the client counts, so it is new no longer.</summary>
public sealed record BadgeCleared(int Badge) : IDeed;
