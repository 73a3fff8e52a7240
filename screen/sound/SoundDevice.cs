using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>Makes what the <see cref="Speaker"/> lists audible. Without a device the game plays on in silence.</summary>
/// <remarks>Clips are decoded whole, off the main thread: loops are then seamless, and a slow frame never tears the music.</remarks>
internal sealed class SoundDevice : IOwner, IDisposable
{
    /// <summary>Decoded music is large, so it goes when it stops; effects stay as long as their clips.</summary>
    private const float LongestKeptSeconds = 10;

    private readonly ConditionalWeakTable<SoundClip, StrongBox<SoundEffect?>> decoded = [];
    private readonly Dictionary<Playback, SoundEffectInstance?> channels = [];

    public SoundDevice()
    {
        AlsaLog.Silence();
        try
        {
            SoundEffect.Initialize();
            SoundOutput.Watch();
        }
        catch (Exception exception) when (exception is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            EngineLog.Warning("There is no sound device, so the game is silent.");
            IsDestroyed = true;
        }
    }

    public bool IsDestroyed { get; private set; }

    /// <param name="isPaused">A minimised game plays on slowly, and is not heard.</param>
    public void Update(bool isPaused)
    {
        if (IsDestroyed) return;
        SoundOutput.Follow();
        SoundEffect.MasterVolume = isPaused ? 0 : 1;
        var playing = Speaker.Playing;
        for (var i = 0; i < playing.Count; i++) channels.TryAdd(playing[i], null);
        foreach (var (playback, channel) in channels)
        {
            // An effect that had to be decoded first runs a little behind its clock, and may play to its end. On a device that stands still
            // it never gets there, and MonoGame throws at the 257th.
            var isPlayingOut = channel?.State == SoundState.Playing && channels.Count <= Speaker.MostAtOnce;
            if (playback.IsStopped || (playback.IsOver && !isPlayingOut)) Close(playback, channel);
            else if (channel is null) Open(playback);
            else Follow(playback, channel);
        }
    }

    public void Dispose()
    {
        IsDestroyed = true;
        foreach (var channel in channels.Values) channel?.Dispose();
        foreach (var (_, sound) in decoded) sound.Value?.Dispose();
    }

    private void Open(Playback playback)
    {
        if (Decoded(playback.Clip) is not { } sound) return;
        var channel = sound.CreateInstance();
        CollectionsMarshal.GetValueRefOrNullRef(channels, playback) = channel;
        channel.Volume = playback.Volume;
        channel.IsLooped = playback.Loop;
        channel.Play();
    }

    private static void Follow(Playback playback, SoundEffectInstance channel)
    {
        if (channel.Volume != playback.Volume) channel.Volume = playback.Volume;
        if (channel.IsLooped != playback.Loop) channel.IsLooped = playback.Loop;

        // Only the loss of its device ends a loop.
        if (playback.Loop && channel.State == SoundState.Stopped) channel.Play();
    }

    private void Close(Playback playback, SoundEffectInstance? channel)
    {
        channel?.Dispose();
        channels.Remove(playback);
        if (playback.Clip.Length > LongestKeptSeconds) Forget(playback.Clip);
    }

    private void Forget(SoundClip clip)
    {
        if (channels.Keys.Any(other => other.Clip == clip) || !decoded.Remove(clip, out var sound)) return;
        sound.Value?.Dispose();
    }

    private SoundEffect? Decoded(SoundClip clip) => decoded.TryGetValue(clip, out var sound) ? sound.Value : StartDecoding(clip);

    private SoundEffect? StartDecoding(SoundClip clip)
    {
        var sound = new StrongBox<SoundEffect?>();
        decoded.Add(clip, sound);
        MainThread.Work(this, $"The sound {clip.Name}", clip.Decode, samples =>
        {
            if (samples is { Length: > 0 } && decoded.TryGetValue(clip, out var wanted) && wanted == sound)
                sound.Value = new SoundEffect(samples, clip.SampleRate, (AudioChannels)clip.Channels);
        });
        return null;
    }
}
