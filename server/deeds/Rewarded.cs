namespace Tessaroon.Server;

/// <summary>Rewards have arrived.</summary>
public sealed record Rewarded(RewardSource Source, IReadOnlyList<Reward> Rewards) : IDeed;
