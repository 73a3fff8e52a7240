namespace Tessaroon.Engine;

/// <summary>A named piece of animation in a template. All copies of the template share it, so nothing changes it while it plays.</summary>
public sealed class Clip
{
    private float? length;

    public string Name { get; init; } = "";
    public bool Loops { get; init; }
    public ClipTrack[] Tracks { get; init; } = [];
    public ClipCue[] Cues { get; init; } = [];

    /// <summary>In seconds, up to the last key or cue.</summary>
    public float Length => length ??= Tracks.Select(track => track.End).Concat(Cues.Select(cue => cue.Time ?? 0)).DefaultIfEmpty().Max();
}
