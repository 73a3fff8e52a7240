namespace Tessaroon.Client;

/// <summary>Go on, music and sounds, leave. While it is open <see cref="Time.Scale"/> is 0, so that the film stands still too.</summary>
internal sealed class PausePanel
{
    [Child("Window")] private readonly Transform window = null!;
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/GoOn")] private readonly GameButton goOn = null!;
    [Child("Window/LeaveNote")] private readonly Text leaveNote = null!;
    [Child("Window/Leave")] private readonly GameButton leave = null!;
    [Child("Window/Music")] private readonly Toggle music = null!;
    [Child("Window/Sound")] private readonly Toggle sound = null!;

    private readonly SceneObject root;

    public PausePanel(SceneObject root, BattleType type, Action left)
    {
        this.root = root;
        root.Bind(this);
        close.Clicked += () => IsOpen = false;
        goOn.Clicked += () => IsOpen = false;
        leaveNote.SetI18N(type == BattleType.Titan ? "fight_leave_titan_note" : "fight_leave_note");
        leave.Clicked += left;
        music.SetSilently(!ClientData.Instance.MusicIsMute);
        sound.SetSilently(!ClientData.Instance.SoundIsMute);
        music.Changed += SetMusic;
        sound.Changed += SetSound;
    }

    public bool IsOpen
    {
        get => root.Active;
        set
        {
            root.Active = value;
            if (value) window.ScaleTo(1, 0.15f).From(new(0.8f)).Unscaled();
        }
    }

    private static void SetMusic(bool isOn)
    {
        PlayerModel.Instance.SetMusicSetting(isOn);
        if (isOn) SoundManager.Instance.PlayMusic((int)FightSound.Music);
        SettingsReport.Instance.Tell(new() { music = isOn });
    }

    private static void SetSound(bool isOn)
    {
        PlayerModel.Instance.SetSoundSetting(isOn);
        SettingsReport.Instance.Tell(new() { audio = isOn });
    }
}
