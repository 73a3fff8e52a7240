// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table BuffUp, and through its static members the table itself.</summary>
public sealed class ConfBuffUp : ConfTable<ConfBuffUp, int>, IKeyedRow<ConfBuffUp, int>
{
    public int sn;
    public int buffUpID;
    public int level;
    public int buff1;
    public int buff2;
    public int buff3;
    public int buff4;
    public int buff5;
    public int buff6;
    public int buff7;

    public ConfBuffUp()
    {
    }

    public ConfBuffUp(
        int sn, int buffUpID, int level, int buff1, int buff2, int buff3, int buff4, int buff5, int buff6, int buff7)
    {
        this.sn = sn;
        this.buffUpID = buffUpID;
        this.level = level;
        this.buff1 = buff1;
        this.buff2 = buff2;
        this.buff3 = buff3;
        this.buff4 = buff4;
        this.buff5 = buff5;
        this.buff6 = buff6;
        this.buff7 = buff7;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfBuffUp row) => row.sn;

    public static ConfBuffUp Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt());
}
