// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Constants, and through its static members the table itself.</summary>
public sealed class ConfConstants : ConfTable<ConfConstants, string>, IKeyedRow<ConfConstants, string>
{
    public string sn = "";
    public string value = "";

    public ConfConstants()
    {
    }

    public ConfConstants(
        string sn, string value)
    {
        this.sn = sn;
        this.value = value;
    }

    public static int ColumnCount => 2;

    public static string KeyOf(ConfConstants row) => row.sn;

    public static ConfConstants Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString());
}
