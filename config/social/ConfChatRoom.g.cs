// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ChatRoom, and through its static members the table itself.</summary>
public sealed class ConfChatRoom : ConfTable<ConfChatRoom, int>, IKeyedRow<ConfChatRoom, int>
{
    public int sn;
    [TextKey] public string chatRoomName = "";
    public int needLevel;

    public ConfChatRoom()
    {
    }

    public ConfChatRoom(
        int sn, string chatRoomName, int needLevel)
    {
        this.sn = sn;
        this.chatRoomName = chatRoomName;
        this.needLevel = needLevel;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfChatRoom row) => row.sn;

    public static ConfChatRoom Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
