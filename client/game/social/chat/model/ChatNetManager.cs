namespace Tessaroon.Client;

/// <summary>Sends the requests of the chat.</summary>
public sealed class ChatNetManager : Singleton<ChatNetManager>
{
    public void RequestChatMsg()
    {
        RequestGainChatMessage((uint)ChatType.ROOMCHAT);
        if (AllianceModel.Instance.HasLeague) RequestGainChatMessage((uint)ChatType.ALLIANCECHAT);
    }

    public void RequestGainChatMessage(uint type) => NewChatNet.Send(new CSZChatGainMessage { roomType = type }, false);

    public void RequestGainChatRoomList() => NewChatNet.Send(new CSZChatGainRoomListMessage(), false);

    public void RequestChangeChatRoom(string? roomId)
    {
        if (!string.IsNullOrEmpty(roomId)) NewChatNet.Send(new CSZChatChangeChatRoom { roomId = roomId }, false);
    }

    public void RequestGainBlackList() => NewChatNet.Send(new CSZChatGainBlackList(), false);

    /// <param name="modifyType">A <see cref="BlockListChange"/>.</param>
    public void RequestModifyBlackList(int modifyType, ulong uid) =>
        NewChatNet.Send(new CSZChatModifyBlackList { modifyType = modifyType, uid = uid }, false);

    public void RequestSendChatMessage(uint roomType, string? content)
    {
        if (!string.IsNullOrEmpty(content)) NewChatNet.Send(new CSZChatSendMessage { roomType = roomType, content = content }, true);
    }

    public void RequestChatLogin()
    {
        var player = PlayerModel.Instance;
        var about = new ChatLoginData(player.Name, player.ImageId, player.Level, player.MedalNum, PlayerAvatarModel.Instance.AvatarInfo);
        var login = new CSZChatLogin
        {
            token = player.loginToken,
            humanId = player.ID,
            locale = CommonUtil.GetLanguageFromSDK(),
            clientVersion = GlobalConstants.ClientVersion,
            extraInfo = about.ToJson(),
        };
        NewChatNet.Send(login, true);
        NewChatNetManager.Instance.SetHeartBeat();
    }
}
