// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HumanAttribute, and through its static members the table itself.</summary>
public sealed class ConfHumanAttribute : ConfTable<ConfHumanAttribute, int>, IKeyedRow<ConfHumanAttribute, int>
{
    public int sn;
    public string attribute = "";
    public int display;
    public int sort;
    public int p1;

    public ConfHumanAttribute()
    {
    }

    public ConfHumanAttribute(
        int sn, string attribute, int display, int sort, int p1)
    {
        this.sn = sn;
        this.attribute = attribute;
        this.display = display;
        this.sort = sort;
        this.p1 = p1;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfHumanAttribute row) => row.sn;

    public static ConfHumanAttribute Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
