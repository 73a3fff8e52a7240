namespace Tessaroon.Server;

/// <summary>A level of the campaign was won by a fight, or swept so many times.</summary>
public sealed record LevelWon(int Level, bool IsFirst, int Times = 1) : IDeed;
