namespace Tessaroon.Client;

/// <summary>The few settings that live only on this device, and the events by which the sound follows them.</summary>
public sealed partial class ClientData : Singleton<ClientData>
{
    public const string PlayerKey_MusicVolume = "MusicVolume";
    public const string PlayerKey_SoundVolume = "SoundVolume";
    public const string PlayerKey_MusicIsMute = "MusicIsMute";
    public const string PlayerKey_SoundIsMute = "SoundIsMute";

    public event Action? OnMusicMuteChange;
    public event Action? OnSoundMuteChange;
    public event Action? OnMusicVolumeChange;
    public event Action? OnSoundVolumeChange;

    /// <summary>Silences the music or lets it play, whatever the player has chosen: for a pause or an advertisement.</summary>
    public event Action<bool>? SetMusicMuteEvent;

    public bool MusicIsMute => !PlayerModel.Instance.MusicSetting;
    public bool SoundIsMute => !PlayerModel.Instance.SoundSetting;
    public float MusicVolume => Settings.GetFloat(PlayerKey_MusicVolume, 1);
    public float SoundVolume => Settings.GetFloat(PlayerKey_SoundVolume, 1);

    /// <summary>Only announces: the switch itself is the player's setting, which the caller has changed.</summary>
    public void SetMusicMute(bool value) => EventHelper.Do(OnMusicMuteChange);

    /// <inheritdoc cref="SetMusicMute"/>
    public void SetSoundMute(bool value) => EventHelper.Do(OnSoundMuteChange);

    public void NewSetMusicMute(bool mute) => EventHelper.Do(SetMusicMuteEvent, mute);
}
