// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ChatRoomLanguage, and through its static members the table itself.</summary>
public sealed class ConfChatRoomLanguage : ConfTable<ConfChatRoomLanguage, int>, IKeyedRow<ConfChatRoomLanguage, int>
{
    public int sn;
    [TextKey] public string language = "";
    public string flag = "";
    public string[] localId = [];
    public string[] serverId = [];
    public int[] chatRoomId = [];
    public string version = "";

    public ConfChatRoomLanguage()
    {
    }

    public ConfChatRoomLanguage(
        int sn, string language, string flag, string[] localId, string[] serverId, int[] chatRoomId, string version)
    {
        this.sn = sn;
        this.language = language;
        this.flag = flag;
        this.localId = localId;
        this.serverId = serverId;
        this.chatRoomId = chatRoomId;
        this.version = version;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfChatRoomLanguage row) => row.sn;

    public static ConfChatRoomLanguage Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadStringArray(), rs.ReadIntArray(), rs.ReadString());
}
