namespace Tessaroon.Engine;

/// <summary>A named piece of animation in a template. All copies of the template share it, so nothing changes it while it plays.</summary>
public sealed class Clip
{
    public string Name { get; init; } = "";
    public bool Loops { get; init; }

    /// <summary>The value of <see cref="ClipPlayer.State"/> that chooses this clip.</summary>
    public int? State { get; init; }

    public ClipTrack[] Tracks { get; init; } = [];
    public ClipCue[] Cues { get; init; } = [];

    /// <summary>In seconds; unless it is given, up to the last key or cue.</summary>
    public float Length
    {
        get =>
            field > 0 ? field : field = Tracks.Select(track => track.End).Concat(Cues.Select(cue => cue.Time ?? 0)).DefaultIfEmpty().Max();
        init;
    }
}
