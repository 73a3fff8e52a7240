// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceNotice, and through its static members the table itself.</summary>
public sealed class ConfAllianceNotice : ConfTable<ConfAllianceNotice, string>, IKeyedRow<ConfAllianceNotice, string>
{
    public string sn = "";
    [TextKey] public string notice = "";

    public ConfAllianceNotice()
    {
    }

    public ConfAllianceNotice(
        string sn, string notice)
    {
        this.sn = sn;
        this.notice = notice;
    }

    public static int ColumnCount => 2;

    public static string KeyOf(ConfAllianceNotice row) => row.sn;

    public static ConfAllianceNotice Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString());
}
