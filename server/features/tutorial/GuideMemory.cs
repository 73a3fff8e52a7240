namespace Tessaroon.Server;

/// <summary>What the server keeps for the client's guides. It gives nothing for any of it.</summary>
internal sealed class GuideMemory
{
    public bool IsInTutorial { get; set; }

    /// <summary>The client's own notes, as text.</summary>
    public string ClientSet { get; set; } = "";

    public HashSet<int> Records { get; set; } = [];
}
