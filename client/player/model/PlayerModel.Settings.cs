/*
 * Applies the player's choices of language, sound, music, push messages and colours, and passes
 * those that take effect at once to the managers concerned. The properties are marked Kept, so
 * they outlast a session. Only the language is written to Settings here.
 */
namespace Tessaroon.Client;

public sealed partial class PlayerModel
{
    public const string LanguageKey = "CurLan";

    /// <summary>The key of the language's row, such as "English"; null until one is chosen.</summary>
    [Kept] public string? LanguageSetting { get; private set; }

    [Kept] public bool MusicSetting { get; private set; }
    [Kept] public bool SoundSetting { get; private set; }
    [Kept] public bool PushSetting { get; private set; }
    [Kept] public bool ColorBlindnessSetting { get; private set; }

    public void SetPushSetting(bool on) => PushSetting = on;
    public void SetColorBlindness(bool on) => ColorBlindnessSetting = on;

    /// <param name="serverId">Such as "de". One that no language has means English.</param>
    public void SetLanguageSetting(string? serverId)
    {
        // Stores the row's key, not the id, and must precede the next line, which looks the id up
        // again by that key. An unknown id ends as "English" here and "en" in Settings.
        LanguageSetting = ConfGameLanguage.array.Find(row => row.serverId == serverId)?.sn is { Length: > 0 } name ? name : "English";
        Settings.Set(LanguageKey, ConfGameLanguage.Get(LanguageSetting)?.serverId is { Length: > 0 } matched ? matched : "en");
        LanguageManager.Instance.SetLanguageType(serverId ?? "");
        // Sent last, so that listeners find the new language in place.
        NotificationManager.Instance.Notify(ApplicationCMD.SETTING_LANGUAGE_CHANGE);
    }

    public void SetSoundSetting(bool on)
    {
        SoundSetting = on;
        // The argument is a mute, hence the reversal: on means false.
        ClientData.Instance.SetSoundMute(!on);
    }

    public void SetMusicSetting(bool on)
    {
        MusicSetting = on;
        ClientData.Instance.SetMusicMute(!on);
        // Switching on also starts the background music; switching off only mutes.
        if (on) SoundManager.Instance.PlayMusic(SoundManager.BackgroundMusic);
    }
}
