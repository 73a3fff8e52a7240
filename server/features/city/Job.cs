namespace Tessaroon.Server;

/// <summary>What a builder is doing to a building.</summary>
/// <param name="Target">The building that a conversion leads to.</param>
internal sealed record Job(int Builder, eBuildingState Kind, Work Work, long Due, int Target = 0);
