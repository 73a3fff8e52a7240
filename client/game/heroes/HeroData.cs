namespace Tessaroon.Client;

/// <summary>One of the player's heroes.</summary>
public sealed class HeroData;
