namespace Tessaroon.Server;

/// <summary>A raid of this player on another has ended.</summary>
public sealed record RaidFought(bool IsWin) : IDeed;
