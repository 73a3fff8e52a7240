namespace Tessaroon.Server;

/// <summary>The slice that marks one of the forty players who come with the world. No person plays them.</summary>
internal sealed class Neighbour
{
    /// <summary>From 1, the weakest, to 40; 0 for everybody else.</summary>
    public int Number { get; set; }

    /// <summary>The alliances that this neighbour has asked to join, or was dismissed from, and never asks again.</summary>
    public HashSet<long> Asked { get; set; } = [];
}
