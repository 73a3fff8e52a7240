// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table LoadData, and through its static members the table itself.</summary>
public sealed class ConfLoadData : ConfTable<ConfLoadData, int>, IKeyedRow<ConfLoadData, int>
{
    public int sn;
    public string type = "";
    public string key = "";
    public string des = "";

    public ConfLoadData()
    {
    }

    public ConfLoadData(
        int sn, string type, string key, string des)
    {
        this.sn = sn;
        this.type = type;
        this.key = key;
        this.des = des;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfLoadData row) => row.sn;

    public static ConfLoadData Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
