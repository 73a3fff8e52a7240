// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table OutpostsAdd, and through its static members the table itself.</summary>
public sealed class ConfOutpostsAdd : ConfTable<ConfOutpostsAdd, int>, IKeyedRow<ConfOutpostsAdd, int>
{
    public int sn;
    public int level;
    public int star1MaxLevel;

    public ConfOutpostsAdd()
    {
    }

    public ConfOutpostsAdd(
        int sn, int level, int star1MaxLevel)
    {
        this.sn = sn;
        this.level = level;
        this.star1MaxLevel = star1MaxLevel;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfOutpostsAdd row) => row.sn;

    public static ConfOutpostsAdd Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
