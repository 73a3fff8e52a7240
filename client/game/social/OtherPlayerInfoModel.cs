namespace Tessaroon.Client;

/// <summary>The profile of another player.</summary>
public sealed class OtherPlayerInfoModel : Singleton<OtherPlayerInfoModel>
{
    [Placeholder] public void OnSCGetPlayerInfo(SCGetPlayerInfo message) { }
}
