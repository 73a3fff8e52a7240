// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceLanguage, and through its static members the table itself.</summary>
public sealed class ConfAllianceLanguage : ConfTable<ConfAllianceLanguage, int>, IKeyedRow<ConfAllianceLanguage, int>
{
    public int sn;
    [TextKey] public string language = "";
    [Picture("countryicon")] public string flag = "";
    public string[] localId = [];

    public ConfAllianceLanguage()
    {
    }

    public ConfAllianceLanguage(
        int sn, string language, string flag, string[] localId)
    {
        this.sn = sn;
        this.language = language;
        this.flag = flag;
        this.localId = localId;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfAllianceLanguage row) => row.sn;

    public static ConfAllianceLanguage Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray());
}
