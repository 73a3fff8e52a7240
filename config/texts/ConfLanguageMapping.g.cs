// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table LanguageMapping, and through its static members the table itself.</summary>
public sealed class ConfLanguageMapping : ConfTable<ConfLanguageMapping, string>, IKeyedRow<ConfLanguageMapping, string>
{
    public string sn = "";
    [RefersTo(typeof(ConfGameLanguage), "serverId")] public string serverId = "";

    public ConfLanguageMapping()
    {
    }

    public ConfLanguageMapping(
        string sn, string serverId)
    {
        this.sn = sn;
        this.serverId = serverId;
    }

    public static int ColumnCount => 2;

    public static string KeyOf(ConfLanguageMapping row) => row.sn;

    public static ConfLanguageMapping Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString());
}
