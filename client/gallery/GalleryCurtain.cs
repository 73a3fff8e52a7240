/*
 * Joins the music and sound switches to the player's settings and swaps two places behind a black
 * fade. Which music plays follows from which place is active, so PlayMusic is called after each
 * swap and each change of the music switch. Cue buttons play the sound whose id is their name.
 */
namespace Tessaroon.Client;

/// <summary>Music and sounds by their ids under the player's switches, and the black fade, behind which the music changes.</summary>
public sealed class GalleryCurtain
{
    private const int BattleMusic = 2030, FadeOrder = 9;

    [Child("Window/Stage/City")] private readonly SceneObject city = null!;
    [Child("Window/Stage/Battle")] private readonly SceneObject battle = null!;
    [Child("Window/Travel")] private readonly GameButton travel = null!;
    [Child("Window/Switches/Music")] private readonly Toggle music = null!;
    [Child("Window/Switches/Sounds")] private readonly Toggle sounds = null!;
    [Child("Window/Cues")] private readonly GameButton[] cues = null!;

    private GalleryCurtain(SceneContext scene)
    {
        scene.Boot();
        scene.Show("Gallery/Curtain").Bind(this);
        music.Changed += SwitchMusic;
        sounds.Changed += PlayerModel.Instance.SetSoundSetting;
        // The handlers are attached first, so that a switch turned on here reaches the settings
        // and starts the music.
        music.IsOn = sounds.IsOn = true;
        // A cue's name must be a whole number, or its click throws.
        foreach (var cue in cues) cue.Clicked += () => SoundManager.Instance.PlaySound(int.Parse(cue.Name));
        travel.Clicked += () => BlackTransitionsManager.Instance.ShowBlackAutoHide(ChangePlace, null, 0.3f, 0.2f, 0.4f, FadeOrder);
    }

    [Scene("gallery/curtain", Icon = "icons/Moon", Rank = 14)]
    public static void Show(SceneContext scene) => _ = new GalleryCurtain(scene);

    private void SwitchMusic(bool isOn)
    {
        // The setting is stored before music is asked for, so that the request meets the new
        // setting.
        PlayerModel.Instance.SetMusicSetting(isOn);
        PlayMusic();
    }

    /// <summary>
    /// Swaps the two active states, so one place shows as long as the page began with one. The
    /// music comes last because it is chosen by the city's state.
    /// </summary>
    private void ChangePlace()
    {
        (city.Active, battle.Active) = (battle.Active, city.Active);
        PlayMusic();
    }

    private void PlayMusic() => SoundManager.Instance.PlayMusic(city.Active ? SoundManager.BackgroundMusic : BattleMusic);
}
