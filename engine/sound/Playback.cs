namespace Tessaroon.Engine;

/// <summary>One playing of a clip. It keeps its own time, so the game behaves the same with and without a sound device.</summary>
public sealed class Playback
{
    private readonly IOwner owner;
    private readonly float startedAt = Time.Real;

    internal Playback(IOwner owner, SoundClip clip) => (this.owner, Clip) = (owner, clip);

    public SoundClip Clip { get; }
    public bool Loop { get; set; }
    public float Volume { get; set => field = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Cut short by <see cref="Stop"/> or by the end of its owner, as opposed to having played out.</summary>
    public bool IsStopped { get => field || !owner.IsAlive; private set; }

    public bool IsOver => IsStopped || Clip.Length == 0 || (!Loop && Time.Real - startedAt >= Clip.Length);

    public void Stop() => IsStopped = true;
}
