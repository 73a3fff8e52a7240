namespace Tessaroon.Client;

/// <summary>For a patch: a row of the raid season's ranking, which the game does not have.</summary>
public sealed class RaidRankItemScript : Component;
