namespace Tessaroon.Engine;

/// <summary>Plays one of its clips at a time on its object and those below. Switching it off stops it.</summary>
public sealed class ClipPlayer : Component, INamesThings
{
    private const float Slack = 1e-5f;

    private readonly Dictionary<Clip, List<Action<float>>> writers = [];
    private Clip? current;

    /// <summary>The cues before this time have had their turn.</summary>
    private float cuedUntil;

    /// <summary>Counts the jumps in time, so that a frame can tell when a listener has taken over.</summary>
    private int jumps;

    /// <summary>With the key of a cue.</summary>
    public event Action<string>? Cued;

    /// <summary>With the name of a clip that has played to its end. One that loops never ends.</summary>
    public event Action<string>? Ended;

    public Clip[] Clips { get; set; } = [];

    /// <summary>The clip that starts whenever the player is switched on.</summary>
    public string? StartWith { get; set; }

    public bool Unscaled { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>The clip that plays or was shown last.</summary>
    public string? CurrentName => current?.Name;

    /// <summary>Seconds into the current clip.</summary>
    public float Position { get; private set; }

    public Clip? Find(string name) => Array.Find(Clips, clip => clip.Name == name);

    public bool Play(string name) => Play(name, from: 0);

    /// <summary>Shows the clip at a time within this call and plays on from there; earlier cues are left out.</summary>
    /// <returns>False, with a line in the log, when there is no such clip.</returns>
    public bool Play(string name, float from) => Begin(name, from, playing: true);

    /// <summary>Shows one moment of a clip, by default its first frame, and stands still there.</summary>
    public bool Show(string name, float at = 0) => Begin(name, at, playing: false);

    public void Pause() => IsPlaying = false;

    public void Resume() => IsPlaying = current is not null && (current.Loops || Position < current.Length);

    /// <summary>Leaves all values as they are and raises nothing. There is nothing to resume afterwards.</summary>
    public void Stop()
    {
        current = null;
        IsPlaying = false;
        Position = 0;
        jumps++;
    }

    void INamesThings.CheckNames(SceneObject owner)
    {
        if (StartWith is not { } name || Find(name) is not null) return;
        StartWith = null;
        throw ContentError.Unknown("clip", name, Clips.Select(clip => clip.Name));
    }

    protected override void OnEnable()
    {
        if (!IsPlaying && StartWith is { } name) Play(name);
    }

    protected override void OnDisable() => IsPlaying = false;

    protected override void OnFrame()
    {
        if (!IsPlaying || current is not { } clip) return;
        var time = Position + (Unscaled ? Time.UnscaledDelta : Time.Delta);
        if (time < clip.Length - Slack)
        {
            Reach(clip, time);
        }
        else if (clip.Loops && clip.Length > 0)
        {
            if (!Reach(clip, clip.Length) || !IsPlaying) return;
            cuedUntil = 0;
            Reach(clip, Math.Max(time - clip.Length, 0) % clip.Length);
        }
        else
        {
            IsPlaying = false;
            Reach(clip, clip.Length);
            Ended.Raise(clip.Name);
        }
    }

    private bool Begin(string name, float time, bool playing)
    {
        if (Find(name) is not { } clip)
        {
            EngineLog.Error($"{this} has no clip '{name}'");
            return false;
        }

        jumps++;
        current = clip;
        IsPlaying = playing;
        cuedUntil = Math.Clamp(time, 0, clip.Length);
        Write(clip, cuedUntil);
        return true;
    }

    /// <returns>Whether the clip is still in charge after its cues.</returns>
    private bool Reach(Clip clip, float time)
    {
        var from = cuedUntil;
        var until = time + Slack;
        var before = jumps;
        cuedUntil = until;
        Write(clip, time);
        foreach (var cue in clip.Cues)
            if (jumps == before && (cue.Time ?? clip.Length) is var due && due >= from && due < until) SetOff(cue);
        return jumps == before;
    }

    private void SetOff(ClipCue cue)
    {
        if (cue.Key is not null) Cued.Raise(cue.Key);
        if (cue.Call is null || IsDestroyed) return;
        if ((cue.Path == "" ? SceneObject : SceneObject.Find(cue.Path)) is { } target)
            target.Call(cue.Call, cue.Number ?? (object?)cue.Text);
        else
            EngineLog.Error($"{this} cannot call {cue.Call}: there is no object '{cue.Path}'");
    }

    private void Write(Clip clip, float time)
    {
        Position = time;
        if (!writers.TryGetValue(clip, out var bound)) writers[clip] = bound = Bind(clip);
        foreach (var write in bound) write(time);
    }

    private List<Action<float>> Bind(Clip clip)
    {
        var bound = new List<Action<float>>();
        foreach (var track in clip.Tracks)
        {
            try
            {
                bound.Add(track.Bind(SceneObject));
            }
            catch (FormatException mistake)
            {
                EngineLog.Error($"Clip '{clip.Name}' of {this}: {mistake.Message}");
            }
        }

        return bound;
    }
}
