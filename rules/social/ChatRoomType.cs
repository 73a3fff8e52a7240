namespace Tessaroon.Rules;

/// <summary>The <c>roomType</c> of a <see cref="DZChatRoomInfo"/>. That of a public room is a key of <see cref="ConfChatRoomLanguage"/>.</summary>
public enum ChatRoomType
{
    Alliance = 1000,
}
