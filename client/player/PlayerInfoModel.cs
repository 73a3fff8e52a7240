namespace Tessaroon.Client;

/// <summary>Fills the player's record at the login, and keeps the server's time.</summary>
public sealed partial class PlayerInfoModel : Singleton<PlayerInfoModel>
{
    public void InitFromLoginData(DHuman record) => PlayerModel.Instance.SetUserID(record.id);

    public void LoadServerTime(long milliseconds) { }
}
