/*
 * Writes two rooms and two languages, and gives both languages both rooms through the two shared
 * room numbers.
 */
namespace Tessaroon.Rows;

/// <summary>The public chat rooms, the same two in each language.</summary>
internal sealed class ChatRoomRows : RowSet
{
    private const int Square = 1;
    private const int Inn = 2;

    protected override void Write()
    {
        Add(new ConfChatRoom { sn = Square, chatRoomName = Text("chatroom_1_name", "Market Square", "Marktplatz"), needLevel = 1 });
        Add(new ConfChatRoom { sn = Inn, chatRoomName = Text("chatroom_2_name", "Back Room", "Hinterzimmer"), needLevel = 10 });
        Language(101, "English", "en", "English");
        Language(102, "German", "de", "Deutsch");
    }

    /// <summary>
    /// The language's own name serves as both texts, so 102 reads Deutsch in the English game too,
    /// under the key chatroomlanguage_102_language.
    /// </summary>
    private void Language(int sn, string flag, string code, string ownName) => Add(new ConfChatRoomLanguage
    {
        sn = sn,
        language = Text($"chatroomlanguage_{sn}_language", ownName, ownName),
        flag = flag,
        localId = [code],
        serverId = [code],
        chatRoomId = [Square, Inn],
    });
}
