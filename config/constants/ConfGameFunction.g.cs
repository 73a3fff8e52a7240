// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GameFunction, and through its static members the table itself.</summary>
public sealed class ConfGameFunction : ConfTable<ConfGameFunction, string>, IKeyedRow<ConfGameFunction, string>
{
    public string sn = "";
    public int needLevel;

    public ConfGameFunction()
    {
    }

    public ConfGameFunction(
        string sn, int needLevel)
    {
        this.sn = sn;
        this.needLevel = needLevel;
    }

    public static int ColumnCount => 2;

    public static string KeyOf(ConfGameFunction row) => row.sn;

    public static ConfGameFunction Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadInt());
}
