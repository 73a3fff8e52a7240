// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ClientSetting, and through its static members the table itself.</summary>
public sealed class ConfClientSetting : ConfTable<ConfClientSetting, string>, IKeyedRow<ConfClientSetting, string>
{
    public string sn = "";
    public string value = "";

    public ConfClientSetting()
    {
    }

    public ConfClientSetting(
        string sn, string value)
    {
        this.sn = sn;
        this.value = value;
    }

    public static int ColumnCount => 2;

    public static string KeyOf(ConfClientSetting row) => row.sn;

    public static ConfClientSetting Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString());
}
