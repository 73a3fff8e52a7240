namespace Tessaroon.Client.Tests;

public class SoundTests : WidgetTest
{
    private const int Reward = 2003, Bird = 2026;

    public SoundTests() => PlayerModel.Instance.SetSoundSetting(true);

    private static SoundManager Sounds => SoundManager.Instance;
    private static SoundSource Music => Sounds.AudioSourcePool.musicPlayer;

    [Fact]
    public void Every_row_is_heard_under_its_file_name_and_can_be_stopped()
    {
        PlayerModel.Instance.SetMusicSetting(true);
        foreach (var row in ConfAudio.array)
        {
            if (row.type == "Music") Sounds.PlayMusic(row.sn);
            else Sounds.PlaySound(row.sn);
            Until(() => Sounding.Contains(row.fileName) || Music.Clip?.Name == row.fileName);
            Sounds.StopSound(row.sn);
            Assert.Empty(Sounding);
        }
    }

    [Fact]
    public void Every_sound_that_the_game_names_has_a_row() =>
        Assert.All(typeof(SoundType).GetFields(), field => Assert.NotNull(ConfAudio.Get((int)field.GetValue(null)!)));

    [Theory]
    [InlineData(SoundPlayType.Add, 3)]
    [InlineData(SoundPlayType.Rest, 1)]
    [InlineData(SoundPlayType.Skip, 1)]
    public void Requests_during_the_load_play_by_their_own_type(SoundPlayType type, int copies)
    {
        for (var i = 0; i < 3; i++) Sounds.PlaySound(Reward, type);

        Until(() => Sounding.Length > 0);

        Assert.Equal(copies, Sounding.Length);
    }

    [Fact]
    public void A_sound_first_asked_for_at_no_volume_is_heard_later()
    {
        ClientData.Instance.SetSoundVolume(0);
        Sounds.PlaySound(Reward);
        Until(() => Sounding.Length > 0);
        Sounds.StopSound(Reward);

        ClientData.Instance.SetSoundVolume(0.5f);
        Sounds.PlaySound(Reward);

        Assert.Equal(0.5f, Assert.Single(Sounds.AudioSourcePool.Sounding).Volume);
    }

    [Fact]
    public void Nothing_sounds_while_the_switch_is_off()
    {
        Sounds.PlaySound(Bird);
        Until(() => Sounding.Length > 0);
        Sounds.StopSound(Bird);

        PlayerModel.Instance.SetSoundSetting(false);
        Sounds.PlaySound(Bird);

        Assert.Empty(Sounding);
    }

    [Fact]
    public void Music_is_silent_during_a_pause_and_plays_on_afterwards()
    {
        PlayerModel.Instance.SetMusicSetting(true);
        Until(() => Music.IsPlaying);
        var playback = Assert.Single(Speaker.Playing);

        Host.SetPaused(true);
        Assert.Equal(0, playback.Volume);
        Host.SetPaused(false);
        Sounds.PlayMusic(SoundManager.BackgroundMusic);

        Assert.Equal((1, false), (playback.Volume, playback.IsOver));
    }
}
