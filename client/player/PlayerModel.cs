namespace Tessaroon.Client;

/// <summary>The client's copy of the player who is logged in.</summary>
public sealed partial class PlayerModel : Singleton<PlayerModel>
{
    public bool MusicSetting { get; set; }
    public bool SoundSetting { get; set; }
}
