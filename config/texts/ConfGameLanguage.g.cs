// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GameLanguage, and through its static members the table itself.</summary>
public sealed class ConfGameLanguage : ConfTable<ConfGameLanguage, string>, IKeyedRow<ConfGameLanguage, string>
{
    public string sn = "";
    [TextKey] public string language = "";
    [Picture("countryicon")] public string flag = "";
    public string[] localId = [];
    public string serverId = "";
    public int isOpen;
    public int mapIndex;

    public ConfGameLanguage()
    {
    }

    public ConfGameLanguage(
        string sn, string language, string flag, string[] localId, string serverId, int isOpen, int mapIndex)
    {
        this.sn = sn;
        this.language = language;
        this.flag = flag;
        this.localId = localId;
        this.serverId = serverId;
        this.isOpen = isOpen;
        this.mapIndex = mapIndex;
    }

    public static int ColumnCount => 7;

    public static string KeyOf(ConfGameLanguage row) => row.sn;

    public static ConfGameLanguage Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadString(), rs.ReadInt(), rs.ReadInt());
}
