namespace Tessaroon.Server;

/// <summary>Goods were collected at a forge or a lodge.</summary>
public sealed record Crafted(int Item, int Count) : IDeed;
