// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AtlasPath, and through its static members the table itself.</summary>
public sealed class ConfAtlasPath : ConfTable<ConfAtlasPath, string>, IKeyedRow<ConfAtlasPath, string>
{
    public string sn = "";
    public string path = "";

    public ConfAtlasPath()
    {
    }

    public ConfAtlasPath(
        string sn, string path)
    {
        this.sn = sn;
        this.path = path;
    }

    public static int ColumnCount => 2;

    public static string KeyOf(ConfAtlasPath row) => row.sn;

    public static ConfAtlasPath Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString());
}
