namespace Tessaroon.Rules;

/// <summary>The <c>roomType</c> of a room. That of a public one is a key of <see cref="ConfChatRoomLanguage"/>.</summary>
public enum ChatRoomType
{
    Alliance = 1000,
}
