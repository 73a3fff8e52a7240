namespace Tessaroon.Client;

/// <summary>One source for the music, and as many for effects as ever sounded together. A source that is silent is free.</summary>
public sealed class AudioSourcePlayerScript : Component
{
    private const int FirstSources = 2;

    private readonly List<SoundSource> allAudioSource = [];

    public SoundSource musicPlayer { get; private set; } = null!;

    /// <summary>The sources that sound an effect now.</summary>
    public IEnumerable<SoundSource> Sounding => allAudioSource.Where(source => source.IsPlaying);

    public void Init()
    {
        musicPlayer = new SceneObject("Music", Transform).Add<SoundSource>();
        while (allAudioSource.Count < FirstSources) AddSource();
    }

    /// <summary>The piece that plays already is left to play on.</summary>
    public void PlayMusic(SoundClip clip, float volume, bool loop)
    {
        if (musicPlayer.Clip?.Name != clip.Name || !musicPlayer.IsPlaying) Start(musicPlayer, clip, volume, loop);
    }

    public void StopMusic() => Silence(musicPlayer);

    public bool PlaySound(SoundClip clip, float volume, SoundPlayType playType, bool loop)
    {
        if (playType == SoundPlayType.Skip && Copies(clip.Name).Any()) return false;
        if (playType == SoundPlayType.Rest) StopSound(clip.Name);
        Start(allAudioSource.Find(source => !source.IsPlaying) ?? AddSource(), clip, volume, loop);
        return true;
    }

    public void StopSound(string clipName)
    {
        foreach (var source in Copies(clipName)) Silence(source);
    }

    public void SetMusicVolume(float volume) => musicPlayer.Volume = volume;

    public void SetSoundVolume(float volume)
    {
        foreach (var source in allAudioSource) source.Volume = volume;
    }

    private static void Start(SoundSource source, SoundClip clip, float volume, bool loop)
    {
        source.Stop();
        source.Clip = clip;
        source.Volume = volume;
        source.Loop = loop;
        source.Play();
    }

    private static void Silence(SoundSource source)
    {
        source.Stop();
        source.Clip = null;
    }

    private IEnumerable<SoundSource> Copies(string clipName) =>
        Sounding.Where(source => clipName.Equals(source.Clip?.Name, StringComparison.OrdinalIgnoreCase));

    private SoundSource AddSource()
    {
        allAudioSource.Add(new SceneObject("Effect", Transform).Add<SoundSource>());
        return allAudioSource[^1];
    }
}
