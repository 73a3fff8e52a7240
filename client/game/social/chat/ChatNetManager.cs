namespace Tessaroon.Client;

/// <summary>Sends the requests of the chat.</summary>
public sealed class ChatNetManager : Singleton<ChatNetManager>
{
    public void RequestChatLogin()
    {
        var player = PlayerModel.Instance;
        var login = new CSZChatLogin
        {
            token = player.loginToken,
            humanId = player.ID,
            locale = CommonUtil.GetLanguageFromSDK(),
            clientVersion = GlobalConstants.ClientVersion,
        };
        NewChatNet.Send(login, true);
        NewChatNetManager.Instance.SetHeartBeat();
    }
}
