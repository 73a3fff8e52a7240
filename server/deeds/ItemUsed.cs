namespace Tessaroon.Server;

/// <summary>An item was used from the bag.</summary>
public sealed record ItemUsed(int Item, int Count) : IDeed;
