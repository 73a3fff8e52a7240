// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ToopsFormula, and through its static members the table itself.</summary>
public sealed class ConfToopsFormula : ConfTable<ConfToopsFormula, int>, IKeyedRow<ConfToopsFormula, int>
{
    public int sn;
    public int level;
    public int star1MaxLevel;
    public int star2MaxLevel;
    public int star3MaxLevel;
    public int star4MaxLevel;

    public ConfToopsFormula()
    {
    }

    public ConfToopsFormula(
        int sn, int level, int star1MaxLevel, int star2MaxLevel, int star3MaxLevel, int star4MaxLevel)
    {
        this.sn = sn;
        this.level = level;
        this.star1MaxLevel = star1MaxLevel;
        this.star2MaxLevel = star2MaxLevel;
        this.star3MaxLevel = star3MaxLevel;
        this.star4MaxLevel = star4MaxLevel;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfToopsFormula row) => row.sn;

    public static ConfToopsFormula Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
