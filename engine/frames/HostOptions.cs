namespace Tessaroon.Engine;

/// <summary>What a host is started with.</summary>
public sealed record HostOptions
{
    /// <summary>The shape of the window in any unit; see <see cref="Display.Size"/> for what the game makes of it.</summary>
    public Vector2 Shape { get; init; } = new(Units.DesignWidth, Units.DesignHeight);

    /// <summary>Seconds since the start. Without it, real time is the sum of the stepped frames, as tests want it.</summary>
    public Func<double>? Clock { get; init; }

    /// <summary>Where the game may write. Without it, a temporary folder that goes with the host.</summary>
    public string? DataFolder { get; init; }

    /// <summary>What came with the game, read-only.</summary>
    public string PackagedFolder { get; init; } = ContentFolders.Data;
}
