namespace Tessaroon.Server;

/// <summary>What a player did or what befell them. One feature tells it with <see cref="Player.Did"/>, and any may listen.</summary>
public interface IDeed;
