namespace Tessaroon.Server;

/// <summary>What the store posts when a player pays: the marks of the order, as texts, the amount, and its signature.</summary>
internal sealed record StoreReport(string? HumanId, string? OrderId, string? ProductSn, decimal Amount, string? Signature);
