namespace Tessaroon.Client;

/// <summary>One line-up of up to five heroes.</summary>
[Placeholder]
public sealed class TeamData
{
    public int teamId { get; set; }

    /// <summary>Hero ids by position.</summary>
    public Dictionary<int, long> heroDict { get; } = [];
}
