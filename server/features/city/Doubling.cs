namespace Tessaroon.Server;

/// <summary>A relic's work: these resources are made twice as fast until that time.</summary>
internal sealed record Doubling(int[] Resources, long Until);
