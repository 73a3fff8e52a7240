namespace Tessaroon.Client;

/// <summary>The few settings that live only on this device, and the events by which the sound follows them.</summary>
public sealed class ClientData : Singleton<ClientData>
{
    public const string PlayerKey_MusicVolume = "MusicVolume";
    public const string PlayerKey_SoundVolume = "SoundVolume";
    public const string PlayerKey_MusicIsMute = "MusicIsMute";
    public const string PlayerKey_SoundIsMute = "SoundIsMute";
    public const string PlayerFightA_LevelId = nameof(PlayerFightA_LevelId);
    public const string PlayerFightA_GuideId = nameof(PlayerFightA_GuideId);
    public const string PlayerFightA_FoodNum = nameof(PlayerFightA_FoodNum);
    public const string PlayerFightA_SteelNum = nameof(PlayerFightA_SteelNum);
    public const string IsOpenSurvy = nameof(IsOpenSurvy);
    public const string SummonFreeTime = nameof(SummonFreeTime);
    public const string SummonFreeTime2 = nameof(SummonFreeTime2);

    public event Action? OnMusicMuteChange;
    public event Action? OnSoundMuteChange;
    public event Action? OnMusicVolumeChange;
    public event Action? OnSoundVolumeChange;

    /// <summary>Silences the music or lets it play, whatever the player has chosen: for a pause or an advertisement.</summary>
    public event Action<bool>? SetMusicMuteEvent;

    public string ClientVersion => "v0.8.0";
    public bool MusicIsMute => !PlayerModel.Instance.MusicSetting;
    public bool SoundIsMute => !PlayerModel.Instance.SoundSetting;
    public float MusicVolume => Settings.GetFloat(PlayerKey_MusicVolume, 1);
    public float SoundVolume => Settings.GetFloat(PlayerKey_SoundVolume, 1);

    public void SetMusicVolume(float value)
    {
        Settings.Set(PlayerKey_MusicVolume, value);
        EventHelper.Do(OnMusicVolumeChange);
    }

    public void SetSoundVolume(float value)
    {
        Settings.Set(PlayerKey_SoundVolume, value);
        EventHelper.Do(OnSoundVolumeChange);
    }

    /// <summary>Only announces: the switch itself is the player's setting, which the caller has changed.</summary>
    public void SetMusicMute(bool value) => EventHelper.Do(OnMusicMuteChange);

    /// <inheritdoc cref="SetMusicMute"/>
    public void SetSoundMute(bool value) => EventHelper.Do(OnSoundMuteChange);

    public void NewSetMusicMute(bool mute) => EventHelper.Do(SetMusicMuteEvent, mute);

    public int GetFightALevelId() => Settings.GetInt(PlayerFightA_LevelId, 1);
    public int GetFightAGuideId() => Settings.GetInt(PlayerFightA_GuideId);
    public int GetFightAFoodNum() => Settings.GetInt(PlayerFightA_FoodNum);
    public int GetFightASteelNum() => Settings.GetInt(PlayerFightA_SteelNum);
    public int GetIsOpenSurvy() => Settings.GetInt(IsOpenSurvy);
    public int GetSummonFreeTime() => Settings.GetInt(SummonFreeTime);
    public int GetSummonFreeTime2() => Settings.GetInt(SummonFreeTime2);

    public void SetFightALevelId(int value) => Store(PlayerFightA_LevelId, value);
    public void SetFightAGuideId(int value) => Store(PlayerFightA_GuideId, value);
    public void SetFightAFoodNum(int value) => Store(PlayerFightA_FoodNum, value);
    public void SetFightASteelNum(int value) => Store(PlayerFightA_SteelNum, value);
    public void SetIsOpenSurvy(int value) => Store(IsOpenSurvy, value);
    public void SetSummonFreeTime(int value) => Store(SummonFreeTime, value);
    public void SetSummonFreeTime2(int value) => Store(SummonFreeTime2, value);

    private static void Store(string key, int value)
    {
        Settings.Set(key, value);
        Settings.Save();
    }
}
