namespace Tessaroon.Engine;

/// <summary>Plays one clip at a time, and falls silent when its object is switched off.</summary>
public sealed class SoundSource : Component
{
    private Playback? playback;

    public SoundClip? Clip { get; set; }
    public bool PlayOnEnable { get; set; }

    public bool Loop
    {
        get;
        set
        {
            field = value;
            Adjust();
        }
    }

    public float Volume
    {
        get;
        set
        {
            field = value;
            Adjust();
        }
    } = 1;

    /// <summary>Plays on unheard.</summary>
    public bool Mute
    {
        get;
        set
        {
            field = value;
            Adjust();
        }
    }

    public bool IsPlaying => playback is { IsOver: false, IsPaused: false };

    private float Heard => Mute ? 0 : Volume;

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip is not null && IsRunning) playback = Speaker.Play(this, Clip, Heard, Loop);
    }

    public void Pause() => playback?.IsPaused = true;

    public void Resume() => playback?.IsPaused = false;

    public void Stop()
    {
        playback?.Stop();
        playback = null;
    }

    protected override void OnEnable()
    {
        if (PlayOnEnable) Play();
    }

    protected override void OnDisable() => Stop();

    private void Adjust()
    {
        if (playback is { IsOver: false })
        {
            playback.Volume = Heard;
            playback.Loop = Loop;
        }
    }
}
