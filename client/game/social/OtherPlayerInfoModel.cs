namespace Tessaroon.Client;

/// <summary>The profile of another player.</summary>
public sealed class OtherPlayerInfoModel : Singleton<OtherPlayerInfoModel>
{
    public void OnSCGetPlayerInfo(SCGetPlayerInfo message) { }
}
