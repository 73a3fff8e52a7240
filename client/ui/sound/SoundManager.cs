namespace Tessaroon.Client;

/// <summary>Plays the music and the sounds by their ids in the audio table, as far as the player's switches allow.</summary>
public sealed partial class SoundManager : Singleton<SoundManager>
{
    public const int BackgroundMusic = 2001;

    private readonly SceneObject root = new(nameof(SoundManager));
    private readonly AudioClipLoader loader = new();
    private float musicVolume, soundVolume;
    private float musicLoudness = 1;
    private string? wantedMusic;

    public SoundManager()
    {
        AudioSourcePool = root.Add<AudioSourcePlayerScript>();
        AudioSourcePool.Init();
        updateMusicVolume();
        updateSoundVolume();
        var data = ClientData.Instance;
        data.OnMusicMuteChange += updateMusicVolume;
        data.OnSoundMuteChange += updateSoundVolume;
        data.OnMusicVolumeChange += updateMusicVolume;
        data.OnSoundVolumeChange += updateSoundVolume;
        data.SetMusicMuteEvent += SetMusicMute;
    }

    public static bool InstanceNull => Existing is null;

    public AudioSourcePlayerScript AudioSourcePool { get; }

    public void PlayMusic(int id)
    {
        if (ConfAudio.Get(id) is { } row) PlayMusic(row.fileName, row.loop == 1, Loudness(row));
    }

    public void StopMusic()
    {
        wantedMusic = null;
        AudioSourcePool.StopMusic();
    }

    public void PlaySound(int id)
    {
        if (!ClientData.Instance.SoundIsMute && Row(id) is { } row) PlaySound(row, (SoundPlayType)row.addSelf, row.loop == 1);
    }

    /// <summary>Plays once, whatever the row says.</summary>
    public void PlaySound(int id, SoundPlayType type)
    {
        if (!ClientData.Instance.SoundIsMute && Row(id) is { } row) PlaySound(row, type, loop: false);
    }

    public void StopSound(int id)
    {
        if (Row(id) is not { } row) return;
        loader.Cancel(ResourcePath.GetSoundPath(row.fileName));
        AudioSourcePool.StopSound(row.fileName);
    }

    public void SetMusicVolume(float volume)
    {
        musicVolume = volume;
        AudioSourcePool.SetMusicVolume(volume * musicLoudness);
    }

    public void SetSoundVolume(float volume)
    {
        soundVolume = volume;
        AudioSourcePool.SetSoundVolume(volume);
    }

    /// <summary>For a pause or an advertisement. Afterwards the player's own switch holds again.</summary>
    public void SetMusicMute(bool mute) => SetMusicVolume(mute || ClientData.Instance.MusicIsMute ? 0 : ClientData.Instance.MusicVolume);

    public void updateMusicVolume() => SetMusicMute(false);

    public void updateSoundVolume() => SetSoundVolume(ClientData.Instance.SoundIsMute ? 0 : ClientData.Instance.SoundVolume);

    private static float Loudness(ConfAudio row) => row.soundValue / 100f;

    private static ConfAudio? Row(int id)
    {
        var row = ConfAudio.Get(id);
        if (row is null) Log.Warn($"无效的AudioID：{id}");
        return row;
    }

    private void PlayMusic(string name, bool loop, float loudness)
    {
        if (string.IsNullOrEmpty(name) || ClientData.Instance.MusicIsMute) return;
        wantedMusic = name;
        loader.AsyncLoadAudio(ResourcePath.GetMusicPath(name), clip =>
        {
            // A piece that loads slowly must not replace one that was asked for after it.
            if (wantedMusic != name) return;
            musicLoudness = loudness;
            AudioSourcePool.PlayMusic(clip, musicVolume * loudness, loop);
        });
    }

    private void PlaySound(ConfAudio row, SoundPlayType type, bool loop)
    {
        if (row.fileName == "") return;
        var path = ResourcePath.GetSoundPath(row.fileName);
        loader.AsyncLoadAudio(path, clip => AudioSourcePool.PlaySound(clip, soundVolume * Loudness(row), type, loop));
    }
}
