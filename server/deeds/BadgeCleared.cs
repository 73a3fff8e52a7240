namespace Tessaroon.Server;

/// <summary>The player has looked at what a badge of the client counts, so it is new no longer.</summary>
/// <param name="Badge">A <see cref="RedDotType"/>. That of the bag also stands for troops.</param>
public sealed record BadgeCleared(int Badge) : IDeed;
