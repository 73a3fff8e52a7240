using static Tessaroon.Client.MadeUpChat;

namespace Tessaroon.Client;

/// <summary>The chat, its menus and its side windows, with made-up talk.</summary>
internal static class ChatScenes
{
    private static DZChatUserInfo Toastmaster => User(1, "Toastmaster", 3200, "Early Birds");

    private static DZChatUserInfo Thimble => User(2, "Thimble", 1100, "Early Birds");

    private static DZChatUserInfo Pompom => User(3, "Pompom", 120);

    private static DZChatMessageInfo Advert => Line(Pompom, "Slippers! <size=200><color=#FF0000>Cheap</color> slippers! {0} {1", 3);

    [Scene("social/chat")]
    private static void Town(SceneContext scene)
    {
        LogIn(scene);
        Fill(
            Square,
            Line(Toastmaster, "Morning. The titan is up, and it did not sleep well.", 130),
            Line(Thimble, "Who has a dart left? <sprite=chat/Hmm>", 124),
            Line(Me, "Two. I am saving them for the part with the teeth.", 40),
            Advert,
            Line(Me, "Worth it <sprite=chat/Smile>"));
        scene.ShowWindow(WindowType.Window_Chat);
    }

    [Scene("social/chat-alliance")]
    private static void AllianceRoom(SceneContext scene)
    {
        FillAllianceRoom(scene);
        NewChatModel.Instance.roomType = (int)ChatType.ALLIANCECHAT;
        scene.ShowWindow(WindowType.Window_Chat);
    }

    [Scene("social/chat-strip")]
    private static void Strip(SceneContext scene)
    {
        FillAllianceRoom(scene);
        scene.Show("Window_Chat/AllianceChatStrip");
    }

    [Scene("social/chat-emoji")]
    private static void Emoji(SceneContext scene)
    {
        LogIn(scene);
        Fill(Square);
        scene.ShowWindow(WindowType.Window_Chat);
        TipManager.Instance.ShowChatEmoji(default);
        NotificationManager.Instance.Notify(ApplicationCMD.CHAT_CLICK_EMOJI, 5);
    }

    [Scene("social/chat-menus")]
    private static void Menus(SceneContext scene)
    {
        Town(scene);
        TipManager.Instance.ShowChatTip(new(-2.2f, -0.5f), Advert);
        TipManager.Instance.ShowChatSetTip(new(2.3f, 1.5f));
        TipManager.Instance.ShowAllianceChatSetTip(new(2.3f, -3));
    }

    [Scene("social/chat-rooms")]
    private static void Rooms(SceneContext scene)
    {
        Town(scene);
        var list = new SCZChatGainRoomListMessage();
        list.roomInfos.AddRange(
            from language in ConfChatRoomLanguage.array
            from room in language.chatRoomId
            select new DZChatRoomInfo { roomId = $"{language.sn}#{room}_1", roomType = (uint)language.sn, roomSubType = (uint)room });
        NewChatModel.Instance.SCGainRoomListMessage(list);
        scene.ShowWindow(WindowType.Window_ChatRoomList);
    }

    [Scene("social/chat-blocked")]
    private static void Blocked(SceneContext scene)
    {
        Town(scene);
        NewChatModel.Instance.SCBlackList(new() { blackList = { Pompom, User(9, "Professor Nap") } });
        scene.ShowWindow(WindowType.Window_ChatBlockList);
    }

    [Scene("social/chat-report")]
    private static void Report(SceneContext scene)
    {
        Town(scene);
        scene.ShowWindow(WindowType.Window_ChatReport, Advert);
    }

    [Scene("social/chat-rules")]
    private static void Rules(SceneContext scene)
    {
        Town(scene);
        scene.ShowWindow(WindowType.Window_ChatRule);
    }

    private static void LogIn(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer().LogIn();
    }

    private static void FillAllianceRoom(SceneContext scene)
    {
        LogIn(scene);
        ConfAllianceNotice.Table.Fill([.. ConfAllianceNotice.array, new ConfAllianceNotice("Sample", "chat_player_title_001")]);
        Fill(
            Alliance,
            Line(Toastmaster, "Zzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzzz", 130),
            Line(Thimble, """{"type":"Sample","params":["Thimble","14 points for us"]}""", 40, contentType: 2),
            Line(Me, "Well done.<br>Next one.", 38),
            Line(Thimble, "She fixed my door. Then she shot it. <sprite=chat/Laugh>", 4));
    }
}
