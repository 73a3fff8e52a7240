namespace Tessaroon.Client;

/// <summary>An item in a queue, with its share of the queue's progress.</summary>
public sealed record ProgressItemRunItem(uint Weights, ProgressItemBase ProgressItem);
