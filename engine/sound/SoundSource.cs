/*
 * Starts its clip through Speaker and holds on to the Playback, so that it can stop or adjust it
 * later. Play ends the former playback first. Changes of Loop and Volume reach a running playback
 * through Adjust, but a new Clip waits for the next Play.
 */
namespace Tessaroon.Engine;

/// <summary>Plays one clip at a time, and falls silent when its object is switched off.</summary>
public sealed class SoundSource : Component
{
    private Playback? playback;

    public SoundClip? Clip { get; set; }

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

    public bool IsPlaying => playback is { IsOver: false };

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        Stop();
        // Without a clip, or while not running, nothing starts, yet the former playback has
        // already ended.
        if (Clip is not null && IsRunning) playback = Speaker.Play(this, Clip, Volume, Loop);
    }

    public void Stop()
    {
        playback?.Stop();
        playback = null;
    }

    protected override void OnDisable() => Stop();

    private void Adjust()
    {
        if (playback is { IsOver: false })
        {
            playback.Volume = Volume;
            playback.Loop = Loop;
        }
    }
}
