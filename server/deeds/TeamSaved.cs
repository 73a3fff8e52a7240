namespace Tessaroon.Server;

/// <summary>The player has saved one of their teams.</summary>
public sealed record TeamSaved(int Team) : IDeed;
