namespace Tessaroon.Client;

/// <summary>The client's copy of the player who is logged in.</summary>
public sealed partial class PlayerModel : Singleton<PlayerModel>
{
    public bool MusicSetting { get; set; }
    public bool SoundSetting { get; set; }
    public string? LanguageSetting { get; private set; }

    public void SetLanguageSetting(string serverId)
    {
        LanguageSetting = Array.Find([.. ConfGameLanguage.array], row => row.serverId == serverId)?.sn ?? "English";
        LanguageManager.Instance.SetLanguageType(serverId);
        NotificationManager.Instance.Notify(ApplicationCMD.SETTING_LANGUAGE_CHANGE);
    }

    public long ID { get; private set; }
    public string Uid { get; private set; } = "";

    // A login after a lost connection needs these, so they outlive the session.
    public string token { get; private set; } = "";
    public string lobbyToken { get; private set; } = "";
    public string loginToken { get; private set; } = "";
    public string deviceId { get; private set; } = "";
    public string channelId { get; private set; } = "";

    public void SetUserID(long id) => ID = id;

    public void SetUid(string uid) => Uid = uid;

    public void SetLobbyToken(string value) => lobbyToken = value;

    public void SetLoginToken(string value) => loginToken = value;

    public void SetUserEmail(string email) { }

    public void SetUserAccountAddress(string address) { }

    public void SetInviteCode(string code) { }

    public void SetSubAccount(bool value) { }

    public void SetStudio(bool value) { }
}
