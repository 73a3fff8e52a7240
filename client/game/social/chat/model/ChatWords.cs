namespace Tessaroon.Client;

/// <summary>Turns the records of the chat into texts that may stand among our own mark-up.</summary>
public static class ChatWords
{
    /// <summary>Longer lines are cut. This is far more than players may write, and can still be laid out within a frame.</summary>
    private const int LongestLine = 1024;

    private static bool Masks => ApplicationModel.Instance.GetSwitch(SwitchConstants.CHAT_FILTER_SPECIAL_CONTROL) == "1";

    /// <summary>Line breaks and emoji keep their effect. All other mark-up is shown as it was typed.</summary>
    public static string Shown(string? content) => Markup.Fence(string.Concat(
        from part in ChatText.Split(CommonUtil.StringTruncat(content ?? "", LongestLine, "…"), ConfEmoji.array)
        select part.IsTag ? Enlarged(part.Text) : Markup.Escape(Masked(part.Text))));

    /// <summary>At the size of a letter the faces are too small to tell apart.</summary>
    public static string Enlarged(string tag) => tag == ChatText.LineBreak ? tag : $"<size=135%>{tag}</size>";

    public static string Masked(string words) => Masks ? CommonUtil.SentiWordsCheck(words) : words;

    /// <summary>The name of a player or of an alliance.</summary>
    public static string Name(string? name) => CommonUtil.AsPlayerName(ChatText.Rewrite(name ?? "", [], words => words));

    public static string Age(DZChatMessageInfo line) => TimeHelper.GetDateText3(TimeHelper.JavaLongTimeToDateTime((long)line.receivedTime));

    /// <summary>What stands behind the "#" of its id, such as "1_3".</summary>
    public static string KeyOf(DZChatRoomInfo room) => room.roomId?.Split('#').ElementAtOrDefault(1) ?? "";

    public static string NumberOf(DZChatRoomInfo room) => Markup.Escape(room.roomId?.Split('_').ElementAtOrDefault(1) ?? "");

    public static string NameOf(DZChatRoomInfo room) => GameText.Of(ConfChatRoom.Get((int)room.roomSubType)?.chatRoomName);

    public static string Language(int roomType) => GameText.Of(ConfChatRoomLanguage.Get(roomType)?.language ?? $"{roomType}");
}
