namespace Tessaroon.Server;

/// <summary>Troops or artifacts went into another one and are gone. A team that still names one of them lets go of it.</summary>
/// <param name="Type">One of <see cref="RewardTypes"/>.</param>
public sealed record UsedUp(int Type, IReadOnlyList<int> Ids) : IDeed;
