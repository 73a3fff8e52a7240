// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GameSupport, and through its static members the table itself.</summary>
public sealed class ConfGameSupport : ConfTable<ConfGameSupport, int>, IKeyedRow<ConfGameSupport, int>
{
    public int sn;
    public string btnName = "";
    public string link = "";

    public ConfGameSupport()
    {
    }

    public ConfGameSupport(
        int sn, string btnName, string link)
    {
        this.sn = sn;
        this.btnName = btnName;
        this.link = link;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfGameSupport row) => row.sn;

    public static ConfGameSupport Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString());
}
